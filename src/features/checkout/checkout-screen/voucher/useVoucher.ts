import { useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { FeatureFlags } from '@/config/FeatureFlags';
import type { AppError } from '@/core/errors/AppError';
import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import { isPickup, takesVouchers } from '@/features/orders/placing/invoiceTypes';
import { isVoucherVerdict } from '@/features/orders/placing/orderRules';
import { ValidateCheckoutVoucherDocument } from '@/graphql/generated/operations';
import type { CheckoutVoucher } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { keyboard } from '@/platform/keyboard';
import type { Courier } from '../delivery/couriers';
import type { Delivery } from '../delivery/useDelivery';
import type { Purchase } from '../purchase';
import type { KeptChoices } from '../useKeptChoices';
import { courierFor, refusesTheWay, voucherDiscount, voucherRequest } from './voucherRules';

const useValidateVoucher = (listener: ViewModelListener<CheckoutVoucher>) =>
  createGraphqlViewModel({ service: ValidateCheckoutVoucherDocument, listener });

export function useVoucher(
  purchase: Purchase,
  delivery: Delivery,
  { kept, keep }: KeptChoices,
  onRefused: (error: AppError) => void,
) {
  const { invoiceType, total } = purchase;
  /** The code in use: the one last submitted, whatever the shop said of it. */
  const [code, setCode] = useState((takesVouchers(invoiceType) && kept.voucherCode) || '');
  /** The last one that the shop has accepted. It counts again when another, tried after it, is refused. */
  const [accepted, setAccepted] = useState(kept.acceptedVoucher ?? '');
  const fallback = accepted === code ? '' : accepted;
  const [typed, setTyped] = useState(code);
  const [sheet, setSheet] = useState<'closed' | 'open' | 'submitted'>('closed');
  const isInputOpen = sheet !== 'closed';

  const [validate, { data, error, loading }] = useValidateVoucher({
    onSuccess(voucher) {
      accept(code);
      // The customer may be typing another one by now, or may have opened the sheet to do so.
      if (isTypedInUse && sheet === 'submitted') setSheet('closed');
      if (code && !delivery.courier) delivery.preselect((couriers) => courierFor(voucher, couriers));
    },
    onError(error) {
      keyboard.dismiss();
      const mayFitAnotherCourier = !isPickup(invoiceType) && refusesTheWay(error, invoiceType);
      if (!code || !isVoucherVerdict(error) || (mayFitAnotherCourier && !fallback)) return;
      if (isInputOpen) return accept(fallback);
      // It suited the purchase as it was before, and nothing else would say why its discount is gone.
      dropRefused();
      onRefused(error);
    },
  });

  function accept(voucherCode: string) {
    setAccepted(voucherCode);
    keep({ voucherCode, acceptedVoucher: voucherCode });
  }

  function removeCode() {
    setCode('');
    accept('');
  }

  function check(voucherCode: string, deliveryTypeCode: string | undefined) {
    if (!voucherCode) return;
    setCode(voucherCode);
    keep({ voucherCode });
    validate({ requestBody: voucherRequest(purchase, voucherCode, deliveryTypeCode) });
  }

  function dropRefused() {
    // The field still holds the code, to be corrected.
    if (!fallback) return removeCode();
    setTyped(fallback);
    check(fallback, delivery.courier?.code ?? '');
  }

  const checkAgain = (courier: Courier | undefined) =>
    check(code, courier?.code ?? (FeatureFlags.pin_point_address ? '' : undefined));
  const isTypedInUse = typed !== '' && typed === code;
  // The shop might honour a code that it could not check, and charge another total than the one shown.
  const isUnchecked = code !== '' && error !== undefined && !isVoucherVerdict(error);
  const retry = () => checkAgain(delivery.courier);
  useOnReturn(isUnchecked ? retry : undefined);
  useOnMount(retry);

  function closeInput() {
    setSheet('closed');
    if (typed === '') removeCode();
    else if (error && isVoucherVerdict(error) && (fallback || !refusesTheWay(error, invoiceType)))
      dropRefused();
    else if (code) setTyped(code);
  }

  function showAndSubmit(voucherCode: string) {
    setSheet('submitted');
    setTyped(voucherCode);
    check(voucherCode, delivery.courier?.code ?? '');
  }

  return {
    code: isUnchecked ? '' : code,
    failure: isUnchecked
      ? {
          message: translate('shipment.voucher_unchecked', { voucher: code }),
          onRetry: retry,
        }
      : undefined,
    discount: code && data ? voucherDiscount(data, { invoiceType, total, shippingCost: delivery.cost }) : 0,
    isChecking: code !== '' && Boolean(loading),
    isRefused: Boolean(error),
    forbidsPaying: code !== '' && refusesTheWay(error, invoiceType),
    isApplied: isTypedInUse && Boolean(data),
    checkAgain,
    clear() {
      setTyped('');
      removeCode();
    },

    isInputOpen,
    showInput: () => setSheet('open'),
    closeInput,
    showAndSubmit,
    input: {
      value: typed,
      loading,
      error: isTypedInUse && error?.message ? error : undefined,
      onChange: setTyped,
      onSubmit: () => showAndSubmit(typed),
      onClose: closeInput,
    },
  };
}

export type Voucher = ReturnType<typeof useVoucher>;
