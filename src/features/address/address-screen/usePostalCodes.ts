import { useEffect, useMemo, useState } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { FeatureFlags } from '@/config/FeatureFlags';
import type { AppError } from '@/core/errors/AppError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useGetPostalCodes } from '@/features/address/addressViewModels';
import type { AddressRegion } from '@/navigation/params/address';
import { PostalCodeActions } from '@/state/location/postalCode';
import { MANUAL_POSTAL_CODE } from './addressForm';

/** The entries to choose from. They are never those of an earlier region. */
export function usePostalCodes(
  region: AddressRegion | undefined,
  onError: (error: AppError | null) => void,
): readonly string[] {
  const dispatch = useAppDispatch();
  const slice = useAppSelector((state) => state.postalCode);
  const [answer, setAnswer] = useState<{ regionId?: string; codes: readonly string[] }>();
  const { id, legacyId } = region ?? {};

  const accept = (codes?: readonly string[] | null) => setAnswer({ regionId: id, codes: codes ?? [] });
  const fail = (error: AppError | null) => {
    accept([]);
    onError(error);
  };
  const [getPostalCodes] = useGetPostalCodes({ onSuccess: accept, onError: fail });
  useFlagFell(slice.isFetching, () => (slice.isFailure ? fail(slice.error) : accept(slice.payload)));

  useEffect(() => {
    if (FeatureFlags.pin_point_address && id) getPostalCodes({ regionId: id });
    else if (legacyId) dispatch(PostalCodeActions.postalCodeRequest(legacyId));
  }, [id, legacyId, getPostalCodes, dispatch]);

  return useMemo(() => {
    if (!id) return [];
    if (answer?.regionId === id) return [...answer.codes, MANUAL_POSTAL_CODE];
    return FeatureFlags.pin_point_address ? [] : [MANUAL_POSTAL_CODE];
  }, [id, answer]);
}
