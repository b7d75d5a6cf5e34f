import { useEffect, useMemo, useRef, useState } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { FeatureFlags } from '@/config/FeatureFlags';
import type { AppError } from '@/core/errors/AppError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { useGetPostalCodes } from '@/features/address/addressViewModels';
import type { AddressRegion } from '@/navigation/params/address';
import { PostalCodeActions } from '@/state/location/postalCode';
import { MANUAL_POSTAL_CODE } from './addressForm';

/** The `list` to choose from, never that of another region. `loadMissing` asks again for one that has not come. */
export function usePostalCodes(region: AddressRegion | undefined, onError: (error: AppError | null) => void) {
  const isPinPoint = FeatureFlags.pin_point_address;
  const dispatch = useAppDispatch();
  const slice = useAppSelector((state) => state.postalCode);
  const [answer, setAnswer] = useState<{ regionId?: string; codes: readonly string[] }>();
  const [askedId, setAskedId] = useState<string>();
  const { id, legacyId } = region ?? {};

  const accept = (codes?: readonly string[] | null) => setAnswer({ regionId: askedId, codes: codes ?? [] });
  const [getPostalCodes, { loading }] = useGetPostalCodes({ onSuccess: accept, onError });
  // Another form that is still open may have asked for its own region.
  const isOwn = slice.data === legacyId;
  // The customer has been told of the failure after which it is asked for again by itself.
  const isSilent = useRef(false);
  useFlagFell(slice.isFetching, () => {
    if (!isOwn) return;
    if (!slice.isFailure) accept(slice.payload);
    else if (!isSilent.current) onError(slice.error);
  });

  const load = useLatestCallback((isRepeated: boolean) => {
    isSilent.current = isRepeated;
    setAskedId(id);
    if (isPinPoint && id) getPostalCodes({ regionId: id });
    else if (legacyId) dispatch(PostalCodeActions.postalCodeRequest(legacyId));
  });
  useEffect(() => load(false), [load, id, legacyId]);

  const isMissing = id !== undefined && answer?.regionId !== id;
  const isLoading = isMissing && Boolean(isPinPoint ? loading : isOwn && slice.isFetching);
  const loadMissing = () => {
    if (isMissing && !isLoading) load(false);
  };
  // The view model sees to its own failures.
  const hasFailed = isMissing && !isLoading && askedId === id && !isPinPoint;
  useOnReturn(hasFailed ? () => load(true) : undefined);

  const list = useMemo(() => {
    const codes = answer?.regionId === id ? answer?.codes : undefined;
    const isEmpty = !id || (isPinPoint && isLoading);
    return { data: isEmpty ? [] : [...(codes ?? []), MANUAL_POSTAL_CODE], isLoading };
  }, [id, answer, isPinPoint, isLoading]);

  return { list, loadMissing };
}
