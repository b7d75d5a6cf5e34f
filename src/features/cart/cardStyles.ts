import { StyleSheet } from 'react-native';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const;

/** The white card with a row of actions below it, on the grey ground of the saved carts and the older watchlist. */
export const cardStyles = StyleSheet.create({
  ground: { backgroundColor: Colors.gray10 },
  card: { marginTop: theme.space.small, backgroundColor: Colors.white },
  body: { padding: theme.space.large, gap: theme.space.small },
  row: { ...row, gap: theme.space.medium },
  wide: { flex: 1 },
  footer: {
    ...row,
    height: 48,
    paddingHorizontal: theme.space.large,
    borderTopWidth: theme.borderWidths.small,
    borderTopColor: theme.colors.border.primary,
  },
  action: { ...row, alignSelf: 'stretch', gap: theme.space.small },
});
