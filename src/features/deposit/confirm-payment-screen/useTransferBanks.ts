import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { PaymentActions } from '@/state/checkout/payment';
import { transferBanksOf } from './confirmationRules';

/** Start-up loads the payment methods only for a member who was signed in already, so they may be missing. */
export function useTransferBanks(onError: (message: string | undefined) => void) {
  const dispatch = useAppDispatch();
  const { isFetching, payload, error } = useAppSelector((state) => state.payment);
  const rules = payload?.data?.payment_method ?? undefined;

  function loadIfMissing() {
    if (!rules && !isFetching) dispatch(PaymentActions.paymentRequest());
  }
  useOnMount(loadIfMissing);
  useFlagFell(isFetching, () => !rules && error && onError(error.message));

  return { banks: transferBanksOf(rules), loadIfMissing };
}
