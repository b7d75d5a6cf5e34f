/*
 * Turns a press of the pay button into an order or into the payment screen. `pay` turns away stale
 * or repeated presses, `checkout` asks for a missing address or courier, and `checkoutCall` builds
 * the input whose kind decides the way. Orders placed here report back through the success and
 * error handlers, which leave the screen or show a dialog. The order as shown is worked out on
 * each render and goes both to the order check and to the payment screen.
 */
import { type RefObject, useEffect, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { AppError } from '@/core/errors/AppError';
import { OrderGenerateInvoiceSentry } from '@/core/reporting/transactions';
import { goesByCourier, needsAddress } from '@/features/orders/placing/invoiceTypes';
import { destinationOf } from '@/features/orders/placing/orderRules';
import { useCheckoutCodViewModel, useCheckoutSsdViewModel } from '@/features/orders/placing/orderViewModels';
import { unknownResult } from '@/features/orders/placing/unknownResult';
import { NOT_AS_SHOWN, useOrderCheck } from '@/features/orders/placing/useOrderCheck';
import { usePurchaseExits } from '@/features/orders/placing/usePurchaseExits';
import { type TranslationKey, translate } from '@/i18n/translator';
import type { CheckoutPaymentParams } from '@/navigation/params/checkout';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useHoldRoute } from '@/navigation/useHoldRoute';
import { type Choices, checkoutCall, shownOrder } from './checkoutInputs';
import type { Purchase } from './purchase';
import type { Section } from './useSectionScroll';

interface Options extends Choices {
  purchase: Purchase;
  voucher: Choices['voucher'] & { forbidsPaying: boolean };
  shippingCost?: number;
  discount: number;
  toast: RefObject<AlertMessageHandle | null>;
  scrollTo: (section: Section) => void;
  dialog: RefObject<MessageDialogHandle | null>;
}

/** The pay press: it orders cash on delivery and self-service itself, and hands the rest to the payment step. */
export function usePay({ purchase, shippingCost, discount, toast, scrollTo, dialog, ...choices }: Options) {
  const navigation = useAppNavigation();
  const exits = usePurchaseExits();
  // Nothing here sets it back: once a result is unknown the order may exist, and another press
  // could place it twice.
  const [isUnknown, setUnknown] = useState(false);
  // An abandoned checkout must not count towards the next order's time.
  useEffect(() => OrderGenerateInvoiceSentry.cancelTrannsaction, []);

  const showFailure = (message = translate('error.undefined')) => dialog.current?.showAlert({ message });

  function showUnknown() {
    setUnknown(true);
    dialog.current?.showAlert(unknownResult('order', exits.returnToCart));
  }

  // An undefined message stays silent, while an empty one becomes the general text. A missing
  // answer is tested before the code, because it says nothing about whether the order was placed.
  function onError({ code, message, isUnanswered }: AppError) {
    if (message === undefined) return;
    if (isUnanswered) showUnknown();
    else if (code !== NOT_AS_SHOWN) showFailure(message || undefined);
    else {
      const positiveButton = { name: translate('ok'), onClick: exits.returnToCart };
      dialog.current?.showAlert({ message, positiveButton });
    }
  }

  const shown = shownOrder(purchase, choices, discount);
  const checkOrder = useOrderCheck(shown);
  // A success without an order code is treated as unknown, not as failed.
  const [checkoutCod, cod] = useCheckoutCodViewModel(checkOrder, {
    onSuccess: (answer) => (answer?.order?.code ? exits.showOrder(answer.order.code) : showUnknown()),
    onError,
  });
  const [checkoutSsd, ssd] = useCheckoutSsdViewModel(checkOrder, {
    // Only an explicit false is a failure; an answer that lacks `isSuccess` leaves the result
    // unknown.
    onSuccess(answer) {
      if (answer?.isSuccess) exits.showSelfRequest();
      else if (answer?.isSuccess === false) showFailure();
      else showUnknown();
    },
    onError,
  });
  const isOrdering = Boolean(cod.loading || ssd.loading);
  const { hold } = useHoldRoute(isOrdering);

  // Returns false so that `checkout` can pass it on as its own result.
  function askFor(section: Section, message: TranslationKey): false {
    const label = { name: translate('see'), onClick: () => scrollTo(section) };
    toast.current?.showAlert({ message: translate(message), imageType: 'Error', label });
    return false;
  }

  function showPaymentScreen(input: CheckoutPaymentParams['input']) {
    navigation.navigate('CheckoutPaymentScreen', {
      shippingMethod: purchase.method,
      total: purchase.total ?? 0,
      totalBiayaPengiriman: shippingCost ?? 0,
      branchId: purchase.route.cityChosenMethod?.IDBranch,
      input,
      shown,
      goBack: navigation.goBack,
    });
  }

  /** @returns whether the order went ahead */
  function checkout(): boolean {
    // The address comes first: with both missing, only the address is asked for, and the courier
    // waits for the next press.
    if (needsAddress(purchase.invoiceType) && !choices.address)
      return askFor('address', 'checkout.no_address');
    if (goesByCourier(purchase.invoiceType) && !choices.courier)
      return askFor('delivery', 'checkout.shipment_empty');

    const call = checkoutCall(purchase, choices);
    if (!call) return false;
    // `isOrdering` turns true only with a later render, so the hold is taken before the request
    // goes out.
    if (call.kind === 'cod' || call.kind === 'selfRequest') hold();
    if (call.kind === 'cod') checkoutCod({ input: call.input });
    else if (call.kind === 'selfRequest') checkoutSsd({ input: call.input });
    else if (!choices.voucher.forbidsPaying) showPaymentScreen(call.input);
    return true;
  }

  // A tap is delivered late: by then an earlier one may have had its answer, or the screen may be closing.
  const pay = useLatestCallback((seen: Choices['address']) => {
    // These checks come before the transaction is created, so a press that is turned away leaves
    // no timing behind.
    if (isOrdering || isUnknown || !navigation.isFocused()) return;
    // It agreed to the address of its own render. The customer sees the other one by now, and can press again.
    if (destinationOf(seen) !== destinationOf(choices.address)) return;
    // Opened before `checkout` so that its checks and input building are timed; a press that ends
    // without going ahead cancels it again.
    OrderGenerateInvoiceSentry.createTransaction('CheckoutScreen');
    OrderGenerateInvoiceSentry.createPrepareProcessSpan();
    if (checkout()) OrderGenerateInvoiceSentry.finishPrepareProcessSpan();
    else OrderGenerateInvoiceSentry.cancelTrannsaction();
  });

  // The address is bound at render, while `pay` runs with the latest values. A tap on a button
  // drawn for address A that arrives after a change to B brings A along, fails the comparison and
  // orders nothing.
  return { pay: () => pay(choices.address), isOrdering };
}
