/*
 * Joins the order's costs, the deposit offer and the placing of the order into what the payment
 * screen draws. The route's params and the insurance go through costsOf to give the rows and the
 * amount to pay, while useDepositOffer tells whether a balance may pay. A tap runs through
 * payAsShown into pay, which takes one of three ways: the flash sale event, the PIN screen or the
 * plain order. The first and the last share one listener, which opens the placed order or ends the
 * screen by way of isOver.
 */
import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnMount } from '@/components/hooks/useOnMount';
import { OrderGenerateInvoiceSentry } from '@/core/reporting/transactions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  type PlacedOrderListener,
  useCheckoutEventViewModel,
} from '@/features/orders/placing/orderViewModels';
import { unknownResult } from '@/features/orders/placing/unknownResult';
import { useOrderCheck } from '@/features/orders/placing/useOrderCheck';
import { usePlaceOrder } from '@/features/orders/placing/usePlaceOrder';
import { usePurchaseExits } from '@/features/orders/placing/usePurchaseExits';
import { translate } from '@/i18n/translator';
import { Feature } from '@/navigation/params/deposit';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useHoldRoute } from '@/navigation/useHoldRoute';
import { NavigationParamsActions } from '@/state/checkout/navigationParams';
import { INSURANCE_UNKNOWN } from '../LoadFailure';
import { useInvoiceInformation } from '../useInvoiceInformation';
import { costsOf } from './paymentAmounts';
import { useDepositOffer } from './useDepositOffer';

const ROUTE = 'CheckoutPaymentScreen';

export function usePaymentScreen() {
  const params = useRouteParams(ROUTE);
  const { input, shown, shippingMethod, branchId } = params;
  const isFlashSale = 'eventLegacyId' in input;
  const navigation = useAppNavigation();
  const exits = usePurchaseExits();
  const dispatch = useAppDispatch();
  const dialog = useRef<MessageDialogHandle>(null);
  const toast = useRef<AlertMessageHandle>(null);
  /** The order was refused, or its result is unknown, and the only way leads out. */
  const [isOver, setOver] = useState(false);

  const email = useAppSelector((state) => state.profile.payload?.data?.user?.email);
  const invoice = useInvoiceInformation(branchId, shippingMethod.invoice_type, params.total);
  useOnMount(() => {
    // Loads only when the information is neither there nor on its way, so a screen that opens with
    // it sends no second request.
    if (!invoice.information && !invoice.isLoading) invoice.load();
  });
  // Both are undefined until the information has arrived, so the amounts are worked out anew on
  // every render.
  const { insurance_information: insurance, kordavi_data: partner } = invoice.information ?? {};
  const { rows, amountToPay } = costsOf(params, insurance);
  const deposit = useDepositOffer(branchId, (message) => {
    // It would take the place of the alert that leads out of here.
    if (!isOver) dialog.current?.showAlert({ message });
  });
  const { useDeposit, balance } = deposit;
  // Each gap has its own retry, so the deposit and the insurance can be asked for separately.
  // disableButton does not look at this list.
  const gaps = [
    ...(deposit.hasFailed ? [{ message: translate('payment.deposit_unknown'), onRetry: deposit.load }] : []),
    ...(invoice.lacksInsurance ? [{ message: INSURANCE_UNKNOWN, onRetry: invoice.load }] : []),
  ];

  // A flash sale, told by eventLegacyId in the input, drops the stored params and calls the goBack
  // it was given before it leaves. Any other order returns to the cart.
  function leaveCheckout() {
    if (!isFlashSale) return exits.returnToCart();
    dispatch(NavigationParamsActions.removeParams());
    params.goBack?.();
    navigation.goBack();
  }

  function showUnknown() {
    // Nothing here sets it back to false, so pay stays shut even after the alert is gone.
    setOver(true);
    dialog.current?.showAlert(unknownResult('order', leaveCheckout));
  }

  const listener: PlacedOrderListener = {
    // An answer without an order code is treated as unknown, because showOrder needs the code.
    onSuccess: (placed) => (placed?.order?.code ? exits.showOrder(placed.order.code) : showUnknown()),
    onError({ message, isUnanswered }) {
      // Without a message no alert comes and isOver stays false, so another tap may pay.
      if (message === undefined) return;
      if (isUnanswered) return showUnknown();
      setOver(true);
      dialog.current?.showAlert({ message, positiveButton: { name: 'OK', onClick: leaveCheckout } });
    },
  };
  const checkOrder = useOrderCheck(shown);
  const [placeOrder, { isPlacingOrder }] = usePlaceOrder(checkOrder, listener);
  const [checkoutEvent, event] = useCheckoutEventViewModel(checkOrder, listener);
  // Either way of ordering counts, so a running one shuts out the other.
  const isOrdering = isPlacingOrder || Boolean(event.loading);
  const { hold } = useHoldRoute(isOrdering);

  // A tap is delivered late: by then an earlier one may have had its answer, or the screen may be closing.
  const pay = useLatestCallback((byDeposit: boolean) => {
    // isFocused also turns away a second tap once the PIN screen lies on top.
    if (isOrdering || isOver || !navigation.isFocused()) return;
    const invoiceType = shippingMethod.invoice_type;
    OrderGenerateInvoiceSentry.createTransaction(ROUTE);
    if (isFlashSale) {
      checkoutEvent({ input });
      hold();
    } else if (byDeposit) {
      // The input travels on to the PIN screen. In this branch the hook neither places the order
      // nor holds the route.
      navigation.push('DepositPinInputScreen', {
        depositActivityType: 'SHOPPING',
        invoiceType,
        orderData: input,
        shown,
      });
    } else if (placeOrder(invoiceType, input)) hold();
    OrderGenerateInvoiceSentry.finishPrepareProcessSpan();
  });
  // The deposit may come while the question about the insurance is open.
  const payAsShown = useLatestCallback(() => pay(useDeposit));

  const askBeforePaying = () =>
    dialog.current?.showAlert({
      message: INSURANCE_UNKNOWN,
      negativeButton: { name: 'Tetap Bayar', onClick: payAsShown },
      positiveButton: { name: translate('try_again'), onClick: invoice.load },
    });

  const setUpPin = () =>
    navigation.navigate('DepositPinSetupScreen', {
      feature: Feature.NEW_PIN,
      onSuccessListener: (message) => toast.current?.showAlert({ message, imageType: 'Success' }),
    });

  // The payment method is hidden when the deposit more than covers the order: with a balance of
  // 100000 and 80000 to pay it goes, with 120000 to pay it stays. In payBar, useDeposit and total
  // are undefined while their answers are awaited, which keeps "not known yet" apart from "off"
  // and 0.
  return {
    dialog,
    toast,
    isOrdering,
    gaps,
    showsDepositPlaceholder: deposit.isLoading,
    depositSwitch: deposit.offer && {
      ...deposit.offer,
      email,
      value: useDeposit,
      onChange: deposit.setUseDeposit,
      onPressSendCode: setUpPin,
    },
    showsMethod: !deposit.isLoading && !(useDeposit && amountToPay < balance),
    detail: {
      ...rows,
      useDeposit,
      isDealer: partner?.is_kordavi,
      kordaviLogo: partner?.logo,
    },
    payBar: {
      useDeposit: deposit.isLoading ? undefined : useDeposit,
      total: invoice.awaitsInsurance ? undefined : amountToPay,
      currentDepositAmount: balance,
      disableButton: deposit.isLoading || invoice.awaitsInsurance || isOrdering || isOver,
      onPressPay: invoice.lacksInsurance ? askBeforePaying : payAsShown,
    },
  };
}
