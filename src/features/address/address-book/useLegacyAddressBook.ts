import { useRef } from 'react';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { isRecord } from '@/core/errors/isRecord';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { isRefusal } from '@/features/address/address-screen/useSaveAddress';
import { useUserAddressViewModel } from '@/features/address/addressViewModels';
import { useErrorToast } from '@/features/address/useErrorToast';
import { CurrentAuthenticatedMemberAddressDocument } from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import type { LegacyMemberAddress } from '@/navigation/params/address';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AddressActions, type AddressBody } from '@/state/member/address';
import { useAddressBook } from './useAddressBook';

/** The REST API has no call for it, so the whole address is sent again. */
const asPrimary = ({ region, top, mid, bottom, ...address }: LegacyMemberAddress): AddressBody => ({
  region_id: region?.legacyId ?? 0,
  address: { top, mid, bottom },
  full_name: address.receiver,
  phone: address.telephone,
  postal_code: address.postal,
  primary: true,
});

const isAddition = (data: unknown) => isRecord(data) && 'region_id' in data;

export function useLegacyAddressBook() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const slice = useAppSelector((state) => state.address);
  const dialog = useRef<MessageDialogHandle>(null);
  const { toast, showError } = useErrorToast();

  const [request, list] = useUserAddressViewModel({
    // Without cards, the page itself shows the message.
    onError: (error): void => void (list.data?.length && showError(error)),
  });
  const reload = () => request();
  const { whenCurrent, ...book } = useAddressBook({
    query: CurrentAuthenticatedMemberAddressDocument,
    list,
    reload,
    toast,
    isBusy: slice.isFetching || slice.isFetchingDelete,
  });

  useFlagFell(slice.isFetching, () => {
    // The form on top reports its own failures.
    if (!slice.isFailure || !navigation.isFocused()) return;
    // The form was left, and the next one would know nothing of an address that the shop may have stored.
    const mayBeStored = isAddition(slice.data) && !isRefusal(slice.error);
    showError(mayBeStored ? { message: translate('address.unknown_addition') } : slice.error);
  });
  useFlagFell(slice.isFetchingDelete, () => {
    if (slice.isFailureDelete) return dialog.current?.showAlert({ message: slice.errorDelete?.message });
    if (slice.payloadDelete?.data?.id) dialog.current?.showAlert({ message: translate('address.deleted') });
  });

  const onPressEdit = useLatestCallback((address: LegacyMemberAddress) =>
    whenCurrent(() => navigation.navigate('AddressScreen', { type: 'edit', address })),
  );
  const onPressSetMain = useLatestCallback((address: LegacyMemberAddress) =>
    whenCurrent(() =>
      dispatch(AddressActions.editAddressRequest({ id_address: address.id, data: asPrimary(address) })),
    ),
  );
  const onPressDelete = useLatestCallback((id: LegacyMemberAddress['id']) =>
    dialog.current?.showAlert({
      message: translate('address.delete_confirm'),
      positiveButton: {
        name: translate('ok'),
        onClick: () => dispatch(AddressActions.deleteAddressRequest(id)),
      },
      negativeButton: { name: translate('batal') },
    }),
  );

  return {
    ...book,
    addresses: list.data ?? [],
    isLoading: list.loading !== false && !list.data,
    cardActions: { onPressEdit, onPressSetMain, onPressDelete },
    dialog,
    toast,
  };
}
