import { type RefObject, useRef } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useDebounce } from '@/components/hooks/useDebounce';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useValidateCheckoutEvent } from '@/features/product/useValidateCheckoutEvent';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { type FlashSaleCheckoutParams, NavigationParamsActions } from '@/state/checkout/navigationParams';
import { FlashSaleShippingMethod } from './FlashSaleShippingMethod';

export interface FlashSaleOffer {
  /** The id that the check before buying asks about. */
  eventId: string;
  /** What the checkout draws and orders. */
  newData: NonNullable<FlashSaleCheckoutParams['item']['newData']>;
}

interface Options {
  toast: RefObject<AlertMessageHandle | null>;
  dialog: RefObject<MessageDialogHandle | null>;
  /** Takes the place of the dialog when the sale's stock is gone. */
  onSoldOut?: () => void;
}

const REFUSAL_DELAY_MS = 500;
// The check answers only yes or no.
const REFUSAL = 'Produk flash sale ini tidak dapat dibeli saat ini.';

/** Buys one flash-sale item past the cart: checks the offer, then opens the checkout. */
export function useFlashSaleBuy({ toast, dialog, onSoldOut }: Options) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ login }) => Boolean(checkIsUserLogin(login)));

  const showRefusal = useDebounce(
    () => toast.current?.showAlert({ imageType: 'InfoError', message: REFUSAL }),
    REFUSAL_DELAY_MS,
  );

  // The last one that was asked about, and so the one that the answer is about.
  const wanted = useRef<FlashSaleOffer['newData']>(undefined);
  const [check, { loading }] = useValidateCheckoutEvent({
    onSuccess(answer) {
      if (!answer?.isValid) return showRefusal();
      dispatch(NavigationParamsActions.saveParams({ flashSale: true, item: { newData: wanted.current } }));
      navigation.navigate('CheckoutScreen', FlashSaleShippingMethod);
    },
    onError({ code, message }) {
      if (code === 'SPECIAL_EVENT_STOCK_EMPTY' && onSoldOut) onSoldOut();
      else if (message) dialog.current?.showAlert({ message });
    },
  });

  const buyNow = useLatestCallback(({ eventId, newData }: FlashSaleOffer) => {
    if (!isSignedIn) return navigation.navigate('LoginScreen', { quickLogin: true });
    wanted.current = newData;
    check({ requestBody: { eventId } });
  });

  return { buyNow, isChecking: Boolean(loading) };
}
