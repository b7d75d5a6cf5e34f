/*
 * Draws one colour as a choice pill, with a swatch before the name and, where needed, a small red
 * mark after it. Selection, test id and press handling pass straight through to ChoicePill.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/components/media/Gradient';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { ChoicePill, type ChoicePillProps } from './chips';

interface Props extends Pick<ChoicePillProps, 'isActive' | 'testID' | 'onPress'> {
  color1?: string;
  color2?: string | null;
  colorName?: string;
  isSoldOut: boolean;
  productActive: boolean;
}

export function ColorItemView({ color1, color2, colorName, isSoldOut, productActive, ...pill }: Props) {
  // The doubled stop at 0.5 gives the two colours a hard diagonal edge instead of a blend. Without
  // both colours a plain swatch is drawn, outlined so that a pale one stays visible on the white
  // pill.
  const swatch =
    color1 && color2 ? (
      <Gradient
        colors={[color1, color1, color2, color2]}
        locations={[0, 0.5, 0.5, 1]}
        angle={135}
        style={styles.swatch}
      />
    ) : (
      <View style={[styles.swatch, styles.outlined, { backgroundColor: color1 }]} />
    );
  // An inactive product outranks a sold-out one: when both hold, the mark says inactive.
  const mark = (isSoldOut || !productActive) && (
    <AppText font="base9SemiBold" color={Colors.red500} lineHeight={15} style={styles.mark}>
      {productActive ? 'Habis' : translate('inactive')}
    </AppText>
  );
  return <ChoicePill {...pill} text={colorName} before={swatch} after={mark} />;
}

const styles = StyleSheet.create({
  swatch: { width: 18, height: 18, borderRadius: theme.radius.medium },
  outlined: { borderWidth: 1, borderColor: Colors.black100 },
  mark: {
    overflow: 'hidden',
    paddingHorizontal: theme.space.xxs,
    borderRadius: theme.radius.medium,
    backgroundColor: Colors.red100,
  },
});
