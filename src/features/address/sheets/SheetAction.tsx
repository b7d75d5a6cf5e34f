/*
 * Draws one pressable row of a bottom sheet, with an optional spinner before its label.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  label: string;
  disabled?: boolean;
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

/**
 * `isBusy` shows the spinner but does not block presses, so a caller passes `disabled` as well;
 * that and `onPress` reach the touchable through the rest props.
 */
export function SheetAction({ label, isBusy, style, labelStyle, ...touchable }: Props) {
  return (
    <TouchableOsResponsive {...touchable} role="button" style={[styles.row, style]}>
      {isBusy && <ActivityIndicator size={16} color={Colors.blue500} />}
      <AppText font="base12Regular" color={Colors.black900} style={labelStyle}>
        {label}
      </AppText>
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    marginHorizontal: theme.space.large,
  },
});
