import { StyleSheet } from 'react-native';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

export const categoryStyles = StyleSheet.create({
  card: {
    width: 85,
    height: 91,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    marginBottom: 15,
    borderWidth: 1,
    borderColor: Colors.black40v2,
    borderRadius: Metrics.radius.medium,
  },
  /** The panel itself has no margin at its end, so that its strips run to the screen's edge. */
  inset: { marginRight: theme.space.large },
  strip: { gap: theme.space.xs, paddingRight: theme.space.large },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: theme.space.medium,
  },
});
