/*
 * Styles for a sectioned screen: a root that fills its parent, a gap below a section, and a
 * centred row with a thin top border.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';

export const ListSectionStyles = StyleSheet.create({
  rootContainer: { flex: 1, backgroundColor: Colors.black20v2 },
  sectionView: { marginBottom: Metrics.margin.medium },
  bottomContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: Colors.gray30,
    backgroundColor: Colors.white,
  },
});
