/*
 * Offers to make an address the primary one or to delete it, for the address passed to `show`.
 * Neither action closes the sheet here; the owner does that through the ref.
 */
import { Line, Spacer } from '@/components/layout/separators';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { translate } from '@/i18n/translator';
import type { MemberAddress } from '@/navigation/params/address';
import { theme } from '@/theme/theme';
import { SheetAction } from './SheetAction';
import { type AddressSheetProps, useSheetAddress } from './useSheetAddress';

interface Props extends AddressSheetProps {
  onSetPrimary: (address: MemberAddress) => void;
}

export function AddressOptionsBottomSheet({ ref, loading, onSetPrimary, onDelete }: Props) {
  const { address, close } = useSheetAddress(ref);
  // Must come after the hook: the handle has to exist while the sheet is closed, or it could not
  // be opened.
  if (!address) return null;
  return (
    <BottomSheet title={translate('address.another_option')} onClose={close}>
      <SheetAction
        label={translate('address.make_primary_address')}
        disabled={loading}
        isBusy={loading}
        onPress={() => onSetPrimary(address)}
      />
      <Line padding={theme.space.large} />
      <SheetAction label={translate('hapus')} disabled={loading} onPress={() => onDelete(address)} />
      <Spacer />
    </BottomSheet>
  );
}
