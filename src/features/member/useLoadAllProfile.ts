import { useCallback } from 'react';
import { getToken } from '@/core/push/pushMessaging';
import { watchSession } from '@/core/session/sessionWatch';
import { useAppDispatch } from '@/core/store/hooks';
import { store } from '@/core/store/storeHandle';
import { SavedCartActions } from '@/state/cart/savedCart';
import { DeviceIdActions } from '@/state/member/deviceId';
import { ProfileActions } from '@/state/member/profile';
import { MyReviewActions } from '@/state/product/myReview';

/** Has the signed-in member's pushes sent to this phone. */
export function registerDevice(): void {
  const hasEnded = watchSession();
  void getToken((device_id) => hasEnded() || store.dispatch(DeviceIdActions.deviceIdRequest({ device_id })));
}

/** Gives the function that loads everything that hangs on a member who has just signed in. */
export function useLoadAllProfile() {
  const dispatch = useAppDispatch();
  return useCallback(() => {
    dispatch(ProfileActions.getProfileRequest());
    dispatch(SavedCartActions.savedCartRequest({ page: 1 }));
    dispatch(MyReviewActions.myReviewRequest({ page: 1 }));
    registerDevice();
  }, [dispatch]);
}
