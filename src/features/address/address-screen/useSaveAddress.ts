import { useRef } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { FeatureFlags } from '@/config/FeatureFlags';
import type { AppError } from '@/core/errors/AppError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useAddAddress, useUpdateAddress } from '@/features/address/addressViewModels';
import type { LegacyMemberAddress, MemberAddress } from '@/navigation/params/address';
import { AddressActions } from '@/state/member/address';
import { type CheckedForm, toRequestBody, toRestBody } from './formRecords';

interface Listener {
  onSuccess: () => void;
  onError: (error: AppError | null) => void;
}

/** Stores the form as a new address, or over the one given. Only a failed save may be followed by another. */
export function useSaveAddress(listener: Listener) {
  const dispatch = useAppDispatch();
  const slice = useAppSelector((state) => state.address);
  const isSent = useRef(false);

  const onError = (error: AppError | null) => {
    isSent.current = false;
    listener.onError(error);
  };
  const [add, adding] = useAddAddress({ ...listener, onError });
  const [update, updating] = useUpdateAddress({ ...listener, onError });

  useFlagFell(slice.isFetching, () => {
    // The slice also carries the address book's own requests.
    if (!isSent.current) return;
    if (slice.isFailure) return onError(slice.error);
    listener.onSuccess();
  });

  function saveLegacy(form: CheckedForm, edited?: LegacyMemberAddress | MemberAddress) {
    const data = toRestBody(form);
    if (edited) dispatch(AddressActions.editAddressRequest({ id_address: edited.id, data }));
    else dispatch(AddressActions.addressRequest(data));
  }

  function savePinPoint(form: CheckedForm, edited?: LegacyMemberAddress | MemberAddress) {
    const requestBody = toRequestBody(form);
    if (!edited) return add({ requestBody });
    update({ updateMemberAddressId: 'encodedId' in edited ? edited.encodedId : edited.id, requestBody });
  }

  function save(form: CheckedForm, edited?: LegacyMemberAddress | MemberAddress) {
    if (isSent.current) return;
    isSent.current = true;
    if (FeatureFlags.pin_point_address) savePinPoint(form, edited);
    else saveLegacy(form, edited);
  }

  return [save, Boolean(adding.loading || updating.loading || slice.isFetching)] as const;
}
