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

  function loadIfMissing() {
    if (banks.length === 0 && !isFetching) dispatch(PaymentActions.paymentRequest());
  }
  useOnMount(loadIfMissing);
  useFlagFell(
    isFetching,
    () => banks.length === 0 && onError(error?.message ?? translate('error.undefined')),
  );

  return { banks, loadIfMissing };
}
