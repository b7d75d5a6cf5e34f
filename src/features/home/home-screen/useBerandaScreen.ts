/*
 * Gathers what the home screen does beside drawing its list: messages, links, notifications, the
 * update prompt and keeping the cart fresh. It creates the refs for the alert and the toast,
 * reports errors and results through them, and returns them for the screen to attach to its
 * dialogs. The cart is read after the first paint, on sign-in and on changes of focus or login.
 */
import { useRef } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useAfterPaint } from '@/components/hooks/useAfterPaint';
import { useCheckAppStatus } from '@/components/hooks/useCheckAppStatus';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { useOnChange } from '@/components/hooks/useOnChange';
import { LoginSelectors } from '@/core/session/login';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useCurrentCart } from '@/features/cart/useCurrentCart';
import { useOpenPendingLink } from '@/features/links/useOpenPendingLink';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { TodaysDealActions } from '@/state/home/todaysDeal';
import { useHomeAlerts } from '../messages/useHomeAlerts';
import { usePushNotification } from '../messages/usePushNotification';
import { useResultMessages } from '../messages/useResultMessages';
import { useHomeActions } from '../useHomeActions';
import { useHomeLoading } from '../useHomeLoading';
import { useHomeNavigation } from './useHomeNavigation';

/** Fills the tab bar's cart badge, and the cart screen's recommendations. */
function useCartPreload(isFocused: boolean) {
  const dispatch = useAppDispatch();
  const login = useAppSelector((state) => state.login);
  const isSignedIn = useAppSelector(LoginSelectors.isSignedIn);
  const [readCart] = useCurrentCart();

  const loadDeals = () => void dispatch(TodaysDealActions.todaysDealRequest());
  useHomeLoading(loadDeals);
  useOnChange(isSignedIn, (isMember) => {
    // Signing out changes the value too, but loads nothing.
    if (!isMember) return;
    // The slice has started anew with the sign-in.
    loadDeals();
    // The screen that asked for the sign-in may show the badge too.
    readCart();
  });
  // The badge is not worth holding up the home's first drawing.
  useOnChange(useAfterPaint(true, false), () => void readCart());
  // The value is false without focus and the login state otherwise, so both a return to the screen
  // and a change of login while it is shown read the cart again.
  useOnChange(isFocused && login, (shown) => {
    if (shown) readCart();
  });
}

export function useBerandaScreen() {
  const navigation = useAppNavigation();
  const alert = useRef<AlertDialogHandle>(null);
  const toast = useRef<AlertMessageHandle>(null);
  const isFocused = useIsFocus();
  const [, showUpdate, openStore] = useCheckAppStatus();
  // The ref is looked up when an error comes, as it is still empty during the first render.
  const actions = useHomeActions((message) => alert.current?.showAlert(message, 'error'));
  const results = useResultMessages(toast);

  useHomeAlerts({ isFocused, showError: actions.showError });
  useHomeNavigation();
  useCartPreload(isFocused);
  useOpenPendingLink();
  usePushNotification((url) => navigation.push('WebViewScreen', { url }));

  // The results come last, so a name they shared with one listed before them would win.
  return { alert, toast, isFocused, actions, showUpdate, openStore, ...results };
}
