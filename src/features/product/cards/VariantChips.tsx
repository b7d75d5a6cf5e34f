/*
 * Draws up to three variant texts as chips in one row, in a fixed order: first, second, colour.
 */
import { StyleSheet, View } from 'react-native';
import { AppText, type FontPreset } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

type Text = string | null;

interface Props {
  variants?: { variant1?: Text; variant2?: Text; variantColor?: Text } | null;
  font?: FontPreset;
}

export function VariantChips({ variants, font = 'base10SemiBold' }: Props) {
  // Null, undefined and an empty text all give no chip. The row itself is drawn even when empty,
  // so its top margin stays.
  const chip = (text: Text | undefined) =>
    text ? (
      <AppText font={font} color={Colors.black400} lineHeight={14} numberOfLines={1} style={styles.chip}>
        {text}
      </AppText>
    ) : null;
  return (
    <View style={styles.row}>
      {chip(variants?.variant1)}
      {chip(variants?.variant2)}
      {chip(variants?.variantColor)}
    </View>
  );
}

/**
 * Chips shrink and cut their text to stay on one line, but not below 16 wide; what still does not
 * fit is clipped by the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.xxs, marginTop: theme.space.xxs, overflow: 'hidden' },
  chip: {
    flexShrink: 1,
    minWidth: 16,
    overflow: 'hidden',
    paddingHorizontal: theme.space.xxs,
    paddingVertical: theme.space.xxxs,
    borderRadius: 3,
    backgroundColor: Colors.gray140,
  },
});
