import { StyleSheet } from 'react-native';
import { theme } from '@/theme/theme';

export const rowStyles = StyleSheet.create({
  chooser: { paddingHorizontal: theme.space.large },
  card: {
    gap: theme.space.small,
    padding: theme.space.medium,
    borderRadius: theme.radius.xl,
    backgroundColor: theme.colors.white,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.space.small,
  },
  wide: { flex: 1, gap: theme.space.xxxs },
});
