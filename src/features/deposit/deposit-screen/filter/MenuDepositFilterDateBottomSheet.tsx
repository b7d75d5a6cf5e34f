import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoView } from '@/components/feedback/InfoView';
import { Dash } from '@/components/layout/separators';
import { CalendarModal } from '@/components/pickers/CalendarModal';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { Touchable } from '@/components/touchables/Touchable';
import { ApplyButton } from '@/features/orders/filters/ApplyButton';
import { FilterOption } from '@/features/orders/filters/FilterOption';
import { StatusInvoiceFilterModalStyles } from '@/features/orders/filters/StatusInvoiceFilterModalStyles';
import { dateFromResponseToWithSpaceFormat, toDay } from '@/i18n/dates';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import {
  type DateRange,
  isTooLong,
  LAST_SEVEN_DAYS,
  lastSevenDays,
  selectableDays,
  withDay,
} from './historyFilter';

interface Props {
  /** Absent for the last seven days. */
  applied?: DateRange;
  onPressApply: (range: DateRange | undefined) => void;
  showToast: (message: string) => void;
  onClose: () => void;
}

const FIELDS = [
  { end: 'startDate', testID: 'manualDateLeft', name: 'firts_date' },
  { end: 'endDate', testID: 'manualDateRight', name: 'end_date' },
] as const;

const NOTE = [
  {
    message: <Span face="OpenSansBold">Catatan</Span>,
    item: ['Periode tanggal yang dapat dipilih 7 hari.', 'Transaksi deposit maksimum 90 hari yang lalu.'],
  },
];

export function MenuDepositFilterDateBottomSheet({ applied, onPressApply, showToast, onClose }: Props) {
  const [range, setRange] = useState(applied);
  const [calendarFor, setCalendarFor] = useState<keyof DateRange>();
  const bounds = selectableDays();

  function chooseDay(time: number) {
    const changed = range && calendarFor && withDay(range, calendarFor, toDay(time));
    if (!changed) return;
    setRange(changed);
    setCalendarFor(undefined);
    if (isTooLong(changed)) showToast(translate('deposit.filter_date_invalid'));
  }

  return (
    <BottomSheet
      title={translate('deposit.filter_by_date')}
      onClose={onClose}
      fitToScreen
      footerComponent={
        <ApplyButton
          testID="buttonApply"
          disabled={range && isTooLong(range)}
          onPress={() => onPressApply(range)}
        />
      }
    >
      <View style={StatusInvoiceFilterModalStyles.itemContainer}>
        <FilterOption
          testID="contaienrOption1"
          label={LAST_SEVEN_DAYS}
          isMarked={!range}
          onPress={() => setRange(undefined)}
        />
        <Dash />
        <FilterOption
          testID="contaienrOption2"
          label="Pilih Tanggal"
          isMarked={range !== undefined}
          onPress={() => setRange(lastSevenDays())}
        />
        {range && (
          <View style={styles.fields}>
            {FIELDS.map(({ end, testID, name }) => {
              const day = dateFromResponseToWithSpaceFormat(range[end]);
              return (
                <Touchable
                  key={end}
                  testID={testID}
                  accessibilityLabel={`${translate(name)}: ${day}`}
                  onPress={() => setCalendarFor(end)}
                  style={styles.field}
                >
                  <AppText>{day}</AppText>
                </Touchable>
              );
            })}
          </View>
        )}
        <Dash />
        {range && (
          <InfoView
            testID="dateInfo"
            image={Images.additionalInformationNew}
            data={NOTE}
            disableFlex
            style={styles.note}
          />
        )}
      </View>
      {range && calendarFor && (
        <CalendarModal
          isVisible
          currentDate={range[calendarFor]}
          minDate={bounds.startDate}
          maxDate={bounds.endDate}
          onPressDate={chooseDay}
          onPressClose={() => setCalendarFor(undefined)}
        />
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  fields: {
    flexDirection: 'row',
    gap: theme.space.medium,
    marginBottom: theme.space.large,
  },
  field: {
    flex: 1,
    padding: theme.space.medium,
    borderWidth: 1,
    borderColor: Colors.black100,
    borderRadius: theme.radius.large,
  },
  note: { marginTop: theme.space.large },
});
