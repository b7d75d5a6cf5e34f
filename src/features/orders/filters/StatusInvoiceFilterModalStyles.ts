import { StyleSheet } from 'react-native';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { theme } from '@/theme/theme';

/** The look of every filter sheet. */
export const StatusInvoiceFilterModalStyles = StyleSheet.create({
  itemContainer: { marginHorizontal: theme.space.large },
  footerListButton: {
    height: 40,
    marginHorizontal: theme.space.large,
    marginTop: theme.space.small,
  },
  footerListButtonText: Fonts.style.base14PoppinsSemiBold,
  containerChild: { flexDirection: 'row', marginLeft: 15, paddingVertical: 10 },
  childText: { ...Fonts.style.base14Regular, color: Colors.black500 },
  containerParent: { flexDirection: 'row', alignItems: 'center', paddingVertical: 14 },
  parentContent: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: theme.space.medium },
  parentText: { ...Fonts.style.base14SemiBold, color: Colors.black700 },
});
