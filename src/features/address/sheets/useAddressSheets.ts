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
  /** The write that the open sheet has asked for, with its address as it was before. */
  const write = useRef<{ before: MemberAddress; isDone?: boolean }>(undefined);
  const listener = {
    onSuccess() {
      if (write.current) write.current.isDone = true;
      onSuccess?.();
    },
    onError,
  };
  const [makePrimary, { loading: isMakingPrimary }] = useUpdatePrimaryAddress(listener);
  const [remove, { loading: isDeleting }] = useDeleteMemberAddress(listener);

  const isBusy = Boolean(isMakingPrimary || isDeleting);
  // Also a write that another address's sheet has asked for: its answer would be taken for that of the open one.
  const loading = isBusy || list.loading;

  return {
    isBusy,
    showOptions(address: MemberAddress) {
      write.current = undefined;
      options.current?.show(address);
    },
    /** Closes the sheets after a write, unless that has failed and the list shows it: the customer may try again. */
    settle() {
      if (!write.current) return;
      const { before, isDone } = write.current;
      const isUnchanged = list.data?.some(
        ({ id, isPrimary }) => id === before.id && isPrimary === before.isPrimary,
      );
      if (!isDone && isUnchanged) return;
      options.current?.close();
      deletion.current?.close();
    },
    optionsSheet: {
      ref: options,
      loading,
      onSetPrimary(address: MemberAddress) {
        write.current = { before: address };
        if (address.id) makePrimary({ updatePrimaryMemberAddressId: address.id });
      },
      onDelete(address: MemberAddress) {
        options.current?.close();
        deletion.current?.show(address);
      },
    },
    deleteSheet: {
      ref: deletion,
      loading,
      onDelete(address: MemberAddress) {
        write.current = { before: address };
        if (address.id) remove({ deleteMemberAddressId: address.id });
      },
    },
  };
}
