/*
 * Draws a row of coloured branch chips and an underlined text line, either of which may be
 * missing. Both sit in one touchable, so a tap on a chip does the same as a tap on the line. The
 * caller chooses each chip's tone and the line's wording; no stock is worked out here.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { Touchable } from '@/components/touchables/Touchable';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/**
 * The keys are the allowed values of `StockChip.tone`, so a tone added here is at once open to
 * callers.
 */
const TONES = {
  inStock: { color: Colors.blue500, backgroundColor: Colors.blue50v2 },
  fewLeft: { color: Colors.orange500, backgroundColor: Colors.orange50v2 },
  soldOut: { color: Colors.gray50, backgroundColor: Colors.gray10 },
};

export interface StockChip {
  /**
   * Has to be unique within the row, as React tells the chips apart by it. `initial` may repeat.
   */
  key: string | number;
  initial: string;
  tone: keyof typeof TONES;
}

interface Props {
  chips: readonly StockChip[];
  /**
   * 'remindMe' puts a plain sentence before the underlined words; 'showStock' has the underlined
   * words alone.
   */
  line?: 'showStock' | 'remindMe';
  onPress: () => void;
}

/** A card's branch chips, and the line that leads to the stock sheet. */
export function StockArea({ chips, line, onPress }: Props) {
  // Without this an empty touchable would still take its top margin and answer taps.
  if (chips.length === 0 && !line) return null;
  return (
    <Touchable role="button" onPress={onPress} style={styles.area}>
      {chips.length > 0 && (
        <View testID="branchContainer" style={styles.chips}>
          {chips.map(({ key, initial, tone }) => (
            <View
              key={key}
              testID={`branchBg${initial}`}
              style={[styles.chip, { backgroundColor: TONES[tone].backgroundColor }]}
            >
              <AppText testID={`branch${initial}`} font="base9SemiBold" color={TONES[tone].color}>
                {initial}
              </AppText>
            </View>
          ))}
        </View>
      )}
      {line && (
        <View testID="btnRemindMeItem" style={styles.line}>
          <Picture source={Images.informationCircle} size={10} />
          <AppText font="base10Regular" color={Colors.black500} style={styles.lineText}>
            {line === 'remindMe' && `${translate('detail_product.sold3')} `}
            <Span style={styles.underlined}>
              {translate(line === 'remindMe' ? 'detail_product.remind_me' : 'detail_product.show_stock')}
            </Span>
          </AppText>
        </View>
      )}
    </Touchable>
  );
}

/**
 * `lineText` may shrink, so that a long sentence wraps beside the icon instead of running out of
 * the card.
 */
const styles = StyleSheet.create({
  area: { gap: theme.space.xs, marginTop: theme.space.xs },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.xxs },
  chip: { paddingHorizontal: theme.space.xxs, paddingVertical: theme.space.xxxs, borderRadius: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xxs },
  lineText: { flexShrink: 1 },
  underlined: { textDecorationLine: 'underline' },
});
