/*
 * A month calendar in a picker dialog, for choosing one day between optional limits. Loading the
 * module also registers Indonesian month and day names and makes them the default, for every
 * calendar that this library draws in the app. The component keeps no state: the owner passes the
 * chosen date and decides when the dialog shows.
 */
import dayjs from 'dayjs';
import { Calendar, type CalendarProps, LocaleConfig } from 'react-native-calendars';
import { Icon } from '@/components/media/Icon';
import { arrDays, arrMonths, arrTexDays, arrTexTMonths, toDay } from '@/i18n/dates';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { PickerModal } from './PickerModal';

LocaleConfig.locales.id = {
  monthNames: arrTexTMonths,
  monthNamesShort: arrMonths,
  dayNames: arrTexDays,
  dayNamesShort: arrDays,
  today: 'Hari ini',
};
LocaleConfig.defaultLocale = 'id';

const THEME: CalendarProps['theme'] = {
  dayTextColor: Colors.black,
  monthTextColor: Colors.black,
  todayTextColor: Colors.blue500,
  textSectionTitleColor: Colors.black,
  textSectionTitleDisabledColor: Colors.gray50,
  textDayFontFamily: Fonts.type.OpenSansRegular,
  textDayHeaderFontFamily: Fonts.type.OpenSansRegular,
  textMonthFontFamily: Fonts.type.OpenSansSemiBold,
};

const CHOSEN = { selected: true, selectedColor: Colors.blue500, selectedTextColor: Colors.white };

interface Props {
  isVisible: boolean;
  /** "YYYY-MM-DD": the month shown first, and the day marked as chosen. */
  currentDate: string;
  /**
   * Without a limit, that side of the calendar stays open.
   */
  minDate?: string;
  maxDate?: string;
  /** Receives the start of the pressed day in local time, as milliseconds. */
  onPressDate: (time: number) => void;
  onPressClose: () => void;
}

/**
 * Defined once, outside the component, so the calendar gets the same function at every render.
 */
const renderArrow = (direction: 'left' | 'right') => (
  <Icon name={`chevron-${direction}`} color={Colors.black700} />
);

/**
 * Pressing a day only reports it. The dialog stays until the owner sets `isVisible` to false.
 */
export function CalendarModal({
  isVisible,
  currentDate,
  minDate,
  maxDate,
  onPressDate,
  onPressClose,
}: Props) {
  // Unmounts the calendar while hidden, so each opening starts at the month of `currentDate` and
  // not where the user last swiped.
  if (!isVisible) return null;
  return (
    <PickerModal onClose={onPressClose}>
      <Calendar
        testID="calendar"
        initialDate={currentDate}
        minDate={minDate ? toDay(minDate) : undefined}
        maxDate={maxDate ? toDay(maxDate) : undefined}
        markedDates={{ [currentDate]: CHOSEN }}
        // The calendar's own timestamp is midnight in UTC, which west of Greenwich is the day before.
        onDayPress={({ dateString }) => onPressDate(dayjs(dateString).valueOf())}
        renderArrow={renderArrow}
        enableSwipeMonths
        hideExtraDays
        disableAllTouchEventsForDisabledDays
        theme={THEME}
      />
    </PickerModal>
  );
}
