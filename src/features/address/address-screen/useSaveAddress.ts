import { useRef } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { FeatureFlags } from '@/config/FeatureFlags';
import type { AppError } from '@/core/errors/AppError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useAddAddress, useUpdateAddress } from '@/features/address/addressViewModels';
import { translate } from '@/i18n/translator';
import type { LegacyMemberAddress, MemberAddress } from '@/navigation/params/address';
import { AddressActions } from '@/state/member/address';
import { type CheckedForm, toRequestBody, toRestBody } from './formRecords';
import { useFindStored } from './useFindStored';

interface Listener {
  onSuccess: () => void;
  onError: (error: AppError | null) => void;
}

/** Of the REST API, only a code that blames the request says that nothing was done. */
export const isRefusal = (error: AppError | null) => Number(error?.code) >= 400 && Number(error?.code) < 500;

/**
 * Stores the form as a new address, or over the one given. Only a failed save may be followed by another. After a
 * new address whose answer was lost, that one first looks for it in the book, and then changes what it finds.
 */
export function useSaveAddress(listener: Listener) {
  const dispatch = useAppDispatch();
  const slice = useAppSelector((state) => state.address);
  const isSent = useRef(false);
  const unconfirmed = useRef<CheckedForm>(undefined);
  const found = useRef<LegacyMemberAddress | MemberAddress>(undefined);
  const [findStored, isSearching] = useFindStored();

  function fail(error: AppError | null) {
    isSent.current = false;
    listener.onError(error);
  }
  function onError(error: AppError | null, isUnanswered = error?.isUnanswered) {
    if (!isUnanswered) unconfirmed.current = undefined;
    fail(unconfirmed.current ? { message: translate('address.unknown') } : error);
  }
  const [add, adding] = useAddAddress({ ...listener, onError });
  const [update, updating] = useUpdateAddress({ ...listener, onError });

  useFlagFell(slice.isFetching, () => {
    // The slice also carries the address book's own requests.
    if (!isSent.current) return;
    // A sign-out has emptied it.
    if (!slice.data) isSent.current = false;
    else if (slice.isFailure) onError(slice.error, !isRefusal(slice.error));
    else listener.onSuccess();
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

  async function save(form: CheckedForm, edited?: LegacyMemberAddress | MemberAddress) {
    if (isSent.current) return;
    isSent.current = true;
    if (unconfirmed.current) {
      const { stored, error } = await findStored(unconfirmed.current);
      if (error) return fail(error);
      found.current = stored;
    }
    const target = edited ?? found.current;
    unconfirmed.current = target ? undefined : form;
    if (FeatureFlags.pin_point_address) savePinPoint(form, target);
    else saveLegacy(form, target);
  }

  const isSaving = isSearching || adding.loading || updating.loading || slice.isFetching;
  return [save, Boolean(isSaving)] as const;
}
