import { useCallback } from 'react';
import { getToken } from '@/core/push/pushMessaging';
import { useAppDispatch } from '@/core/store/hooks';
import { SavedCartActions } from '@/state/cart/savedCart';
import { DeviceIdActions } from '@/state/member/deviceId';
import { ProfileActions } from '@/state/member/profile';
import { MyReviewActions } from '@/state/product/myReview';

/** Gives the function that loads everything that hangs on a member who has just signed in. */
export function useLoadAllProfile() {
  const dispatch = useAppDispatch();
  return useCallback(() => {
    dispatch(ProfileActions.getProfileRequest());
    dispatch(SavedCartActions.savedCartRequest({ page: 1 }));
    dispatch(MyReviewActions.myReviewRequest({ page: 1 }));
    void getToken((token) => dispatch(DeviceIdActions.deviceIdRequest({ device_id: token })));
  }, [dispatch]);
}
