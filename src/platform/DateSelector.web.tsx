/*
 * Uses the browser's own date input as the date picker. Dates become field text on the way in, and
 * each change is read back into a date.
 */
import { View } from 'react-native';
import type { DateSelectorProps } from './DateSelector';
import { readField, toFieldValue } from './virtual-device/dateInput';

export function DateSelector({ value, maximumDate, onChange, style, testID }: DateSelectorProps) {
  return (
    <View style={style}>
      <input
        type="date"
        data-testid={testID}
        value={toFieldValue(value)}
        max={toFieldValue(maximumDate)}
        onChange={({ currentTarget }) => {
          const date = readField(currentTarget);
          // When the field yields no date, the caller hears nothing and its `value` stays as it
          // was.
          if (date) onChange(date);
        }}
        style={{
          flex: 1,
          padding: 6,
          border: 0,
          borderRadius: 6,
          background: '#efeff0',
          font: '13px system-ui',
        }}
      />
    </View>
  );
}
