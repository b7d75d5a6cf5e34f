import DateTimePicker from '@react-native-community/datetimepicker';
import type { StyleProp, ViewStyle } from 'react-native';

export interface DateSelectorProps {
  value: Date;
  maximumDate: Date;
  onChange(date: Date): void;
  display?: 'compact' | 'spinner';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** For iOS only: on Android, mounting it opens a dialog. Use `dateDialog` there. */
export function DateSelector({ onChange, display = 'compact', ...props }: DateSelectorProps) {
  return (
    <DateTimePicker {...props} mode="date" display={display} onValueChange={(_, date) => onChange(date)} />
  );
}
