import { useRef } from 'react';
import type { AppError } from '@/core/errors/AppError';
import { useDeleteMemberAddress, useUpdatePrimaryAddress } from '@/features/address/addressViewModels';
import type { MemberAddress } from '@/navigation/params/address';
import type { AddressSheetHandle } from './useSheetAddress';

interface Options {
  /** Their owner's list. The sheets stay busy while it is read again. */
  list: { data?: readonly MemberAddress[]; loading?: boolean };
  /** An address was made primary or deleted. */
  onSuccess?: () => void;
  onError: (error: AppError) => void;
}

/** Drives `AddressOptionsBottomSheet` and `DeleteAddressBottomSheet`. The owner settles them after a read of its list. */
export function useAddressSheets({ list, onSuccess, onError }: Options) {
  const options = useRef<AddressSheetHandle>(null);
  const deletion = useRef<AddressSheetHandle>(null);
  /** The address as it was before a write that has not been reported as done. */
  const attempted = useRef<MemberAddress>(undefined);
  const listener = {
    onSuccess() {
      attempted.current = undefined;
      onSuccess?.();
    },
    onError,
  };
  const [makePrimary, { loading: isMakingPrimary }] = useUpdatePrimaryAddress(listener);
  const [remove, { loading: isDeleting }] = useDeleteMemberAddress(listener);

  return {
    isBusy: Boolean(isMakingPrimary || isDeleting),
    showOptions: (address: MemberAddress) => options.current?.show(address),
    /** Closes the sheets, unless a write has failed and the list shows it: the customer may try again. */
    settle() {
      const before = attempted.current;
      if (
        before &&
        list.data?.some(({ id, isPrimary }) => id === before.id && isPrimary === before.isPrimary)
      )
        return;
      options.current?.close();
      deletion.current?.close();
    },
    optionsSheet: {
      ref: options,
      loading: isMakingPrimary || list.loading,
      onSetPrimary(address: MemberAddress) {
        attempted.current = address;
        if (address.id) makePrimary({ updatePrimaryMemberAddressId: address.id });
      },
      onDelete(address: MemberAddress) {
        options.current?.close();
        deletion.current?.show(address);
      },
    },
    deleteSheet: {
      ref: deletion,
      loading: isDeleting || list.loading,
      onDelete(address: MemberAddress) {
        attempted.current = address;
        if (address.id) remove({ deleteMemberAddressId: address.id });
      },
    },
  };
}
