import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { DateSelector } from '@/platform/DateSelector';
import { dateDialog } from '@/platform/dateDialog';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { type DateBox, fromDay } from './dateChoice';

interface Props {
  days: Record<DateBox, string>;
  onSelect: (box: DateBox, date: Date) => void;
}

/** The two ends of a range that is chosen by hand. */
export function DateBoxes({ days, onSelect }: Props) {
  const Box = device.os === 'ios' ? SelectorBox : DialogBox;
  return (
    <View style={styles.boxes}>
      <Box name="Tanggal Awal" day={days.firstDate} onSelect={(date) => onSelect('firstDate', date)} />
      <Box name="Tanggal Akhir" day={days.endDate} onSelect={(date) => onSelect('endDate', date)} />
    </View>
  );
}

interface BoxProps {
  name: string;
  day: string;
  onSelect: (date: Date) => void;
}

function SelectorBox({ name, day, onSelect }: BoxProps) {
  return (
    <View aria-label={name} style={styles.box}>
      <DateSelector
        value={fromDay(day)}
        maximumDate={new Date()}
        onChange={onSelect}
        style={styles.selector}
      />
    </View>
  );
}

function DialogBox({ name, day, onSelect }: BoxProps) {
  async function openDialog() {
    const today = new Date();
    const date = await dateDialog.open({ value: today, maximumDate: today }).catch(() => null);
    if (date) onSelect(date);
  }
  return (
    <TouchableOsResponsive role="button" accessibilityHint={name} onPress={openDialog} style={styles.box}>
      <AppText color={day ? Colors.black700 : Colors.black300}>{day || name}</AppText>
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: theme.space.medium, marginBottom: theme.space.medium },
  box: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.black100,
    borderRadius: theme.radius.medium,
  },
  selector: { width: 120, height: 37 },
});
