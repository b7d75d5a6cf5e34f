/*
 * Lays out one branch of a stock list as three pieces: a boxed initial, the name and the stock
 * wording. The caller supplies both the row and the colours, so the same line can serve
 * differently styled lists.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import type { StockInfoItem } from '@/features/product/useProductStock';
import { theme } from '@/theme/theme';

export interface BranchLineColors {
  initial: string;
  initialBox: string;
  name: string;
  text: string;
}

/** A branch's initial, name and stock wording, filling the rest of the caller's row. */
export function BranchLine({ item, colors }: { item: StockInfoItem; colors: BranchLineColors }) {
  // A fragment, so the pieces become direct children of the caller's view, which has to lay them
  // out in a row.
  return (
    <>
      <View style={[styles.initial, { backgroundColor: colors.initialBox }]}>
        <AppText font="base10SemiBold" color={colors.initial} numberOfLines={1}>
          {item.initial}
        </AppText>
      </View>
      <AppText font="base12Regular" color={colors.name} numberOfLines={1} style={styles.name}>
        {item.name}
      </AppText>
      <AppText font="base12SemiBold" color={colors.text}>
        {item.text}
      </AppText>
    </>
  );
}

/**
 * The name takes the free width and is cut to one line, which keeps the stock wording at the row's
 * end.
 */
const styles = StyleSheet.create({
  initial: {
    minWidth: 40,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius.medium,
  },
  name: { flex: 1 },
});
