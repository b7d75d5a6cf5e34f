import { useRef } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/i18n/translator';
import { PaymentActions } from '@/state/checkout/payment';
import { transferBanksOf } from './confirmationRules';

/** Start-up loads the payment methods only for a member who was signed in already, so they may be missing. */
export function useTransferBanks(onError: (message: string | undefined) => void) {
  const dispatch = useAppDispatch();
  const { isFetching, payload, error } = useAppSelector((state) => state.payment);
  const banks = transferBanksOf(payload.data?.payment_method);

  // The app also asks by itself now and then, and the customer need not hear how that ends.
  const isAsked = useRef(false);

  function loadIfMissing() {
    if (banks.length > 0) return;
    isAsked.current = true;
    if (!isFetching) dispatch(PaymentActions.paymentRequest());
  }
  useOnMount(loadIfMissing);
  useFlagFell(isFetching, () => {
    if (isAsked.current && banks.length === 0) onError(error?.message ?? translate('error.undefined'));
    isAsked.current = false;
  });

  return { banks, loadIfMissing };
}
