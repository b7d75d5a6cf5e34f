import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useBranchesForStock } from '@/core/branch/useBranchViewModel';
import type { AppError } from '@/core/errors/AppError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useCurrentAuthenticatedMemberViewModel } from '@/features/member/useCurrentAuthenticatedMemberViewModel';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { PaymentActions } from '@/state/checkout/payment';
import { useInvoiceInformation } from '../useInvoiceInformation';
import { useCheckoutAddress } from './address/useCheckoutAddress';
import { useValidateCheckoutSSDViewModel } from './checkoutViewModels';
import { useDelivery } from './delivery/useDelivery';
import { toPurchase } from './purchase';
import { useKeptChoices } from './useKeptChoices';
import { usePay } from './usePay';
import { useSectionScroll } from './useSectionScroll';
import { usePhoneVerification } from './voucher/usePhoneVerification';
import { useVoucher } from './voucher/useVoucher';

export function useCheckoutScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const route = useRouteParams('CheckoutScreen');
  const cart = useAppSelector((state) => state.cart.payload);
  // No store option names a self request's goods, and what reaches the cart later was not chosen for it.
  const [cartAtOpening] = useState(cart);
  // Every "Beli Sekarang" stores its item, also a refused one that a link opened in the middle of another purchase.
  const storedSale = useAppSelector((state) => state.navigationParams.params);
  const [flashSale] = useState(route.availableItems || route.qrData ? null : storedSale);
  const dialog = useRef<MessageDialogHandle>(null);
  const toast = useRef<AlertMessageHandle>(null);
  const scroll = useSectionScroll();

  // An error without a message is a lost session, which has its own alert.
  const showError = ({ message }: AppError) => message && dialog.current?.showAlert({ message });
  const toastError = ({ message }: AppError) =>
    message && toast.current?.showAlert({ message, imageType: 'Error' });

  const [loadMember, member] = useCurrentAuthenticatedMemberViewModel(true);
  const [loadBranches] = useBranchesForStock({ onError: toastError });
  const [checkToken, counter] = useValidateCheckoutSSDViewModel({
    onError({ message }) {
      const positiveButton = { name: translate('ok'), onClick: navigation.goBack };
      if (message) dialog.current?.showAlert({ message, positiveButton });
    },
  });

  useOnMount(() => {
    if (route.qrData) checkToken({ requestBody: { token: route.qrData.token } });
    // These two are for the screens that follow.
    loadBranches();
    dispatch(PaymentActions.paymentRequest());
    loadMember();
  });

  const purchase = toPurchase(route, route.qrData ? cartAtOpening : cart, flashSale, member.data?.memberType);
  const invoice = useInvoiceInformation(
    purchase.route.cityChosenMethod?.IDBranch,
    purchase.invoiceType,
    purchase.total,
  );
  useOnMount(invoice.load);
  const choices = useKeptChoices(purchase);
  const addresses = useCheckoutAddress(purchase, choices, toastError);
  const delivery = useDelivery(purchase, addresses.current, {
    onCourierChange: (courier): void => voucher.checkAgain(courier),
    onError: showError,
  });
  const voucher = useVoucher(purchase, delivery, choices, showError);
  const verification = usePhoneVerification(member.data, voucher, (_code, message) => showError({ message }));
  const { pay, isOrdering } = usePay({
    purchase,
    address: addresses.current,
    courier: delivery.courier,
    voucher,
    shippingCost: delivery.cost,
    discount: voucher.discount,
    toast,
    scrollTo: scroll.scrollTo,
    dialog,
  });

  // No store option has priced a self-service request, and a dealer's prices are not the retail ones.
  const knowsPriceList = !route.qrData || Boolean(member.data?.memberType);
  const hasPrices = knowsPriceList && purchase.total !== undefined;
  function failureOfTotal() {
    if (!knowsPriceList && member.loading === false)
      return { message: member.error?.message, onRetry: () => loadMember() };
    // The goods bring their prices from the screens below, so a missing one can only be asked for there.
    if (knowsPriceList && !hasPrices) return { onRetry: navigation.goBack };
    // Without an address the shop may well refuse, and the pay button asks for one.
    return addresses.current && delivery.codFailure;
  }
  const totalFailure = failureOfTotal();
  // The total is not final while the fee of cash on delivery, the insurance or a voucher's discount is on its way.
  const isTotalOpen =
    !hasPrices || invoice.awaitsInsurance || (purchase.method.cod ? delivery.isLoading : voucher.isChecking);

  return {
    purchase,
    invoice,
    addresses,
    delivery,
    voucher,
    verification,
    isCheckingToken: Boolean(route.qrData) && counter.loading !== false,
    counterName: counter.data?.name ?? '',
    hasPrices,
    isTotalOpen,
    totalFailure,
    isPayDisabled: isTotalOpen || voucher.forbidsPaying || Boolean(totalFailure || addresses.failure),
    pay,
    isOrdering,
    scroll,
    dialog,
    toast,
  };
}
