import { StyleSheet } from 'react-native';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';

export const bannerLooks = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    gap: Metrics.margin.small,
    paddingHorizontal: Metrics.padding.medium,
    borderRadius: 5,
    borderWidth: 1,
  },
  // Not `flex: 1`, which would flatten the banner inside a column of no fixed height.
  stretch: { flexGrow: 1, flexShrink: 1 },
  blue: { backgroundColor: Colors.blue50v2, borderColor: Colors.blue200 },
  red: { backgroundColor: Colors.red50v2, borderColor: Colors.red200 },
  yellow: { backgroundColor: Colors.yellow200, borderColor: '#FFE9A1' },
});
