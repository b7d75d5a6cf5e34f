/*
 * Renders the outlined counterpart of `SkyButton`, with the same path through `reportingPress`
 * from the press to the caller's `onPress`.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';
import { reportingPress } from './reportingPress';
import type { SkyButtonProps } from './SkyButton';

/**
 * The props for loading, disabled and visible are left out, so an owner that wants no press must
 * not render the button.
 */
type Props = Pick<SkyButtonProps, 'children' | 'style' | 'styleText' | 'testID' | 'onPress'>;

export function SkyButtonLight({ children, style, styleText, testID, onPress }: Props) {
  // The caller's `style` comes last here, so it can replace the height and even the border.
  return (
    <TouchableOsResponsive
      testID={testID}
      role="button"
      onPress={reportingPress(children, onPress)}
      style={[styles.button, style]}
    >
      <AppText font="base14Bold" color={Colors.blue50} align="center" style={[styles.label, styleText]}>
        {children}
      </AppText>
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  button: {
    height: Metrics.heightButtonLight,
    borderRadius: Metrics.borderRadiusButtonLight,
    borderWidth: Metrics.borderWidthButtonLight,
    borderColor: Colors.blue50,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { marginHorizontal: 10 },
});
