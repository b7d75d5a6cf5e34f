/*
 * Lays a half-clear sheet over its parent, with optional children and a boxed label in the middle.
 * One look sets the sheet, box, ink and font together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText, type FontPreset } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

/**
 * `satisfies` checks the fonts and still keeps the exact keys, from which `look` takes its type.
 * The last two hex digits are the opacity: 80 is 128 of 255, about half, and 66 is 102 of 255, or
 * 40%.
 */
const LOOKS = {
  light: { veil: '#FFFFFF80', box: '#1A1A1A80', ink: Colors.gray05, font: 'base12PoppinsMedium' },
  dark: { veil: theme.colors.overlay[500], box: Colors.black70, ink: Colors.gray05, font: 'base14Regular' },
  inactive: { veil: '#FFFFFF80', box: Colors.black70, ink: Colors.white, font: 'base14Regular' },
  flashSale: { veil: '#FFFFFF85', box: '#1A1A1AB3', ink: Colors.white, font: 'base12PoppinsMedium' },
  deal: { veil: '#FFFFFF66', box: '#1A1A1AB3', ink: Colors.white, font: 'base12PoppinsMedium' },
} satisfies Record<string, { veil: string; box: string; ink: string; font: FontPreset }>;

interface Props {
  look: keyof typeof LOOKS;
  label?: string;
  testID?: string;
  children?: ReactNode;
}

/** Covers a card's picture. */
export function Veil({ look, label, testID, children }: Props) {
  const { veil, box, ink, font } = LOOKS[look];
  return (
    <View testID={testID} style={[StyleSheet.absoluteFill, styles.centred, { backgroundColor: veil }]}>
      {children}
      {label ? (
        <View style={[styles.box, { backgroundColor: box }]}>
          <AppText font={font} color={ink} align="center">
            {label}
          </AppText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  box: { paddingHorizontal: theme.space.small, paddingVertical: theme.space.xxs, borderRadius: 5 },
});
