import { useRef } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useOnMount } from '@/components/hooks/useOnMount';
import { FeatureFlags } from '@/config/FeatureFlags';
import { OrderGenerateInvoiceSentry } from '@/core/reporting/transactions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  type PlacedOrderListener,
  useCheckoutEventViewModel,
} from '@/features/orders/placing/orderViewModels';
import { usePlaceOrder } from '@/features/orders/placing/usePlaceOrder';
import { translate } from '@/i18n/translator';
import { Feature } from '@/navigation/params/deposit';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { NavigationParamsActions } from '@/state/checkout/navigationParams';
import { INSURANCE_UNKNOWN } from '../LoadFailure';
import { useInvoiceInformation } from '../useInvoiceInformation';
import { costsOf } from './paymentAmounts';
import { useDepositOffer } from './useDepositOffer';

const ROUTE = 'CheckoutPaymentScreen';

export function usePaymentScreen() {
  const params = useRouteParams(ROUTE);
  const { input, shippingMethod, branchId } = params;
  const isFlashSale = 'eventLegacyId' in input;
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const dialog = useRef<MessageDialogHandle>(null);
  const toast = useRef<AlertMessageHandle>(null);

  const email = useAppSelector((state) => state.profile.payload?.data?.user?.email);
  const hasPushedCart = useAppSelector(({ nav }) =>
    nav.routes.some(({ routeName }) => routeName === 'SecondaryCartScreen'),
  );
  const invoice = useInvoiceInformation(branchId, shippingMethod.invoice_type, params.total);
  useOnMount(() => {
    if (!invoice.information && !invoice.isLoading) invoice.load();
  });
  const { insurance_information: insurance, kordavi_data: partner } = invoice.information ?? {};
  const { rows, amountToPay } = costsOf(params, insurance);
  const deposit = useDepositOffer(branchId, (message) => dialog.current?.showAlert({ message }));
  const { useDeposit, balance } = deposit;

  function leaveCheckout() {
    if (!isFlashSale) return navigation.navigate(hasPushedCart ? 'SecondaryCartScreen' : 'TabBarScreen');
    dispatch(NavigationParamsActions.removeParams());
    params.goBack?.();
    navigation.goBack();
  }

  const showRefusal = (message: string) =>
    dialog.current?.showAlert({ message, positiveButton: { name: 'OK', onClick: leaveCheckout } });

  const listener: PlacedOrderListener = {
    onSuccess(placed) {
      if (placed?.order) navigation.replace('CheckoutFinishScreen', { code: placed.order.code });
      else showRefusal(translate('error.undefined'));
    },
    onError: ({ message }) => message !== undefined && showRefusal(message),
  };
  const [placeOrder, { isPlacingOrder }] = usePlaceOrder(listener);
  const [checkoutEvent, event] = useCheckoutEventViewModel(listener);
  const isOrdering = isPlacingOrder || Boolean(event.loading);

  function pay() {
    const invoiceType = shippingMethod.invoice_type;
    OrderGenerateInvoiceSentry.createTransaction(ROUTE);
    if (isFlashSale) checkoutEvent({ input });
    else if (!useDeposit) placeOrder(invoiceType, input);
    else
      navigation.push('DepositPinInputScreen', {
        depositActivityType: 'SHOPPING',
        invoiceType,
        orderData: input,
      });
    OrderGenerateInvoiceSentry.finishPrepareProcessSpan();
  }

  const askBeforePaying = () =>
    dialog.current?.showAlert({
      message: INSURANCE_UNKNOWN,
      negativeButton: { name: 'Tetap Bayar', onClick: pay },
      positiveButton: { name: translate('try_again'), onClick: invoice.load },
    });

  const setUpPin = () =>
    navigation.navigate('DepositPinSetupScreen', {
      feature: Feature.NEW_PIN,
      onSuccessListener: (message) => toast.current?.showAlert({ message, imageType: 'Success' }),
    });

  return {
    dialog,
    toast,
    isOrdering,
    invoice,
    showsDepositPlaceholder: FeatureFlags.deposit_payment && deposit.isLoading,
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
      useDeposit,
      total: amountToPay,
      currentDepositAmount: balance,
      // Until the invoice information is in, the amount shown lacks the insurance that the shop will charge.
      disableButton: deposit.isLoadingBalance || invoice.isLoading || isOrdering,
      onPressPay: invoice.lacksInsurance ? askBeforePaying : pay,
    },
  };
}
