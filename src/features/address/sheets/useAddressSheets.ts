import { useRef } from 'react';
import type { AppError } from '@/core/errors/AppError';
import { useDeleteMemberAddress, useUpdatePrimaryAddress } from '@/features/address/addressViewModels';
import type { MemberAddress } from '@/navigation/params/address';
import type { AddressSheetHandle } from './useSheetAddress';

interface Options {
  /** The sheets stay busy while their owner reloads its list. */
  isListLoading?: boolean;
  /** An address was made primary or deleted. */
  onSuccess: () => void;
  onError: (error: AppError) => void;
}

/** Drives `AddressOptionsBottomSheet` and `DeleteAddressBottomSheet`. The owner decides when they close. */
export function useAddressSheets({ isListLoading, ...listener }: Options) {
  const options = useRef<AddressSheetHandle>(null);
  const deletion = useRef<AddressSheetHandle>(null);
  const [makePrimary, { loading: isMakingPrimary }] = useUpdatePrimaryAddress(listener);
  const [remove, { loading: isDeleting }] = useDeleteMemberAddress(listener);

  return {
    isBusy: Boolean(isMakingPrimary || isDeleting),
    showOptions: (address: MemberAddress) => options.current?.show(address),
    close() {
      options.current?.close();
      deletion.current?.close();
    },
    optionsSheet: {
      ref: options,
      loading: isMakingPrimary || isListLoading,
      onSetPrimary({ id }: MemberAddress) {
        if (id) makePrimary({ updatePrimaryMemberAddressId: id });
      },
      onDelete(address: MemberAddress) {
        options.current?.close();
        deletion.current?.show(address);
      },
    },
    deleteSheet: {
      ref: deletion,
      loading: isDeleting || isListLoading,
      onDelete({ id }: MemberAddress) {
        if (id) remove({ deleteMemberAddressId: id });
      },
    },
  };
}
