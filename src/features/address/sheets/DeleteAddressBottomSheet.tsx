/*
 * Asks for confirmation before an address is deleted, with a cancel button above the delete
 * button. The address comes from `show` on the ref, and without one nothing is drawn. Confirming
 * just calls `onDelete`; the sheet stays up, with a spinner while `loading` is set, until its
 * owner closes it.
 */
import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { theme } from '@/theme/theme';
import { SheetAction } from './SheetAction';
import { type AddressSheetProps, useSheetAddress } from './useSheetAddress';

export function DeleteAddressBottomSheet({ ref, loading, onDelete }: AddressSheetProps) {
  // Cancelling and the ref's `close` share this function, which clears the address and so removes
  // the sheet.
  const { address, close } = useSheetAddress(ref);
  if (!address) return null;
  return (
    <BottomSheet
      title={translate('address.delete_address')}
      subTitle={translate('address.delete_address_confirm')}
      onClose={close}
    >
      <SheetAction
        label={translate('batal')}
        disabled={loading}
        onPress={close}
        style={[styles.button, styles.filled]}
        labelStyle={styles.cancelLabel}
      />
      <SheetAction
        label={translate('hapus')}
        disabled={loading}
        isBusy={loading}
        onPress={() => onDelete(address)}
        style={styles.button}
        labelStyle={styles.deleteLabel}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  button: { height: 37, justifyContent: 'center', marginBottom: theme.space.small },
  filled: { marginTop: theme.space.medium, borderRadius: 5, backgroundColor: Colors.blue500 },
  cancelLabel: { ...Fonts.style.base14PoppinsMedium, color: Colors.white },
  deleteLabel: { ...Fonts.style.base14PoppinsMedium, color: Colors.blue500 },
});
