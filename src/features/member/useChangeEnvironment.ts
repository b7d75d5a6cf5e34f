import { type RefObject, useRef } from 'react';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { AppConfigActions, selectIsProduction } from '@/core/store/appConfig';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useDeleteLocalData } from './useDeleteLocalData';
import { useLogout } from './useLogout';

const TAPS_TO_HINT = 5;
const TAPS_TO_SWITCH = 10;

/** Gives the tap handler of the hidden switch between the production and the development back ends. */
export function useChangeEnvironment(alertRef?: RefObject<MessageDialogHandle | null>) {
  const dispatch = useAppDispatch();
  const isProduction = useAppSelector(selectIsProduction);
  const logout = useLogout(useDeleteLocalData());
  const taps = useRef(0);

  return useLatestCallback(() => {
    taps.current += 1;
    if (taps.current === TAPS_TO_HINT) alertRef?.current?.showAlert({ message: 'Ouch' });
    if (taps.current < TAPS_TO_SWITCH) return;

    taps.current = 0;
    logout();
    dispatch(AppConfigActions.setProduction(!isProduction));
    alertRef?.current?.showAlert({ message: 'Silahkan restart (force close) aplikasi anda' });
  });
}
