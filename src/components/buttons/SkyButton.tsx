/*
 * Renders a filled button whose press goes through `reportingPress`, so a plain string label is
 * logged as a breadcrumb before `onPress` runs. Loading swaps the label for a spinner and blocks
 * presses just as `disabled` does, but only `disabled` turns the background grey.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { reportingPress } from './reportingPress';

export interface SkyButtonProps {
  /** The label. */
  children?: ReactNode;
  visible?: boolean;
  disabled?: boolean;
  loading?: boolean;
  backgroundColor?: string;
  fontColor?: string;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  testID?: string;
  onPress?: () => void;
}

export function SkyButton({
  children,
  visible = true,
  disabled = false,
  loading = false,
  backgroundColor = Colors.blue50,
  fontColor = Colors.white,
  style,
  styleText,
  testID,
  onPress,
}: SkyButtonProps) {
  if (!visible) return null;
  // The computed colours come after `style` and `styleText`, so a `backgroundColor` or text
  // `color` passed there has no effect; use the props. Other values, such as a height in place of
  // 36, do get through.
  return (
    <TouchableOsResponsive
      testID={testID}
      role="button"
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={reportingPress(children, onPress)}
      style={[styles.button, style, { backgroundColor: disabled ? Colors.gray30 : backgroundColor }]}
    >
      {loading ? (
        <ActivityIndicator color={Colors.white} />
      ) : (
        <AppText
          testID="text"
          font="base14Bold"
          align="center"
          style={[styleText, { color: disabled ? Colors.white : fontColor }]}
        >
          {children}
        </AppText>
      )}
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  button: { height: 36, borderRadius: 5, alignItems: 'center', justifyContent: 'center' },
});
