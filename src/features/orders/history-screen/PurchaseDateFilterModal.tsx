import { useState } from 'react';
import { View } from 'react-native';
import { Dash } from '@/components/layout/separators';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { ApplyButton } from '@/features/orders/filters/ApplyButton';
import { FilterOption } from '@/features/orders/filters/FilterOption';
import { StatusInvoiceFilterModalStyles as styles } from '@/features/orders/filters/StatusInvoiceFilterModalStyles';
import { toDay } from '@/i18n/dates';
import { DateBoxes } from './DateBoxes';
import { DatePickerModalIos } from './DatePickerModalIos';
import {
  BY_HAND,
  canApply,
  chooseOption,
  DATE_OPTIONS,
  type DateBox,
  labelOfDateChoice,
  NO_DATES,
} from './dateChoice';
import { type FilterSheetProps, useSheetChoice } from './useSheetChoice';

interface Props extends FilterSheetProps {
  onPressApply: (startDate: string, endDate: string, label: string) => void;
}

export function PurchaseDateFilterModal({ isVisible, resetState, toggleModal, onPressApply }: Props) {
  const [choice, setChoice] = useSheetChoice(NO_DATES, resetState);
  // Nothing opens the modal picker at present: on iOS each box holds a selector of its own.
  const [pickerBox, setPickerBox] = useState<DateBox>();
  if (!isVisible) return null;

  const selectDate = (box: DateBox, date: Date) => setChoice((held) => ({ ...held, [box]: toDay(date) }));
  const apply = () => onPressApply(choice.firstDate, choice.endDate, labelOfDateChoice(choice));
  const closePicker = (result: Date | 'close') => {
    if (pickerBox && result !== 'close') selectDate(pickerBox, result);
    setPickerBox(undefined);
  };

  return (
    <BottomSheet
      title="Tanggal Terbuat"
      onClose={toggleModal}
      footerComponent={<ApplyButton disabled={!canApply(choice)} onPress={apply} />}
    >
      {DATE_OPTIONS.map((option) => (
        <View key={option.id} style={styles.itemContainer}>
          <FilterOption
            label={option.name}
            isMarked={option === choice.option}
            onPress={() => setChoice(chooseOption(option))}
          />
          {option === BY_HAND && option === choice.option && (
            <DateBoxes days={choice} onSelect={selectDate} />
          )}
          <Dash />
        </View>
      ))}
      <DatePickerModalIos isVisible={pickerBox !== undefined} selectButton={closePicker} />
    </BottomSheet>
  );
}
