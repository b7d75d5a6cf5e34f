/*
 * Searches regions by keyword in one of two ways, chosen by a feature flag: a view-model request,
 * or a throttled action whose answer arrives in the store's region slice. Both ways end in the
 * same two handlers, which fill the list or show an alert. A chosen region goes to the route's
 * callback before the screen closes.
 */
import { useRef, useState } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useThrottle } from '@/components/hooks/useThrottle';
import { FeatureFlags } from '@/config/FeatureFlags';
import type { AppError } from '@/core/errors/AppError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { useGetRegions } from '@/features/address/addressViewModels';
import type { FoundRegion } from '@/navigation/params/address';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { RegionActions } from '@/state/location/region';

const THROTTLE_MS = 500;

export function useRegionSearch() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { onAddSelectedRegion } = useRouteParams('SearchRegionScreen');
  const slice = useAppSelector((state) => state.region);
  const alert = useRef<AlertDialogHandle>(null);
  const [keyword, setKeyword] = useState('');
  // The last list that arrived stays through later keywords and failures.
  const [regions, setRegions] = useState<readonly FoundRegion[]>([]);

  const onSuccess = (found?: readonly FoundRegion[] | null) => setRegions(found ?? []);
  // Without a message, a search has only been repeated on a return, or the session is gone and has its own alert.
  const onError = (error: AppError | null) => {
    if (error?.message) alert.current?.showAlert(error.message, 'error');
  };
  const [getRegions] = useGetRegions({ onSuccess, onError });
  const [asked, setAsked] = useState<string>();
  const searchLegacy = useThrottle((text: string) => {
    // Recorded inside the throttled function, so that it names the text really dispatched and not
    // a keystroke that the throttle skipped. `isOwn` depends on that.
    setAsked(text);
    dispatch(RegionActions.regionRequest(text));
  }, THROTTLE_MS);
  // An earlier visit's search may still be under way.
  const isOwn = slice.data === asked;
  useFlagFell(slice.isFetching, () => {
    if (isOwn) slice.isFailure ? onError(slice.error) : onSuccess(slice.payload);
  });
  // Repeats the search with the keyword now in the field, which may be newer than the one that
  // failed.
  useOnReturn(isOwn && slice.isFailure ? () => changeKeyword(keyword) : undefined);

  function changeKeyword(text: string) {
    setKeyword(text);
    // An empty keyword asks for nothing and leaves the regions in place.
    if (!text) return;
    if (FeatureFlags.pin_point_address) getRegions({ keyword: text });
    else searchLegacy(text);
  }

  const choose = useLatestCallback((region: FoundRegion) => {
    onAddSelectedRegion?.(region);
    navigation.goBack();
  });

  return { alert, keyword, regions, changeKeyword, choose };
}
