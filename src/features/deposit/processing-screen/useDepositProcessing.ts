import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useTimeout } from '@/components/hooks/useTimeout';
import { useDepositActivityProcessing } from '@/features/deposit/depositQueries';
import type { ProcessingDepositByIdQuery } from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';

const QUERY_LIMIT = 3;
const FINISH_DELAY_MS = 1000;

type Activity = ProcessingDepositByIdQuery['processingDepositById'] | undefined;

const isWithdrawn = (activity: Activity) => activity?.status === 'ACCEPTED' && activity.type === 'WITHDRAWAL';

const paidOrderCode = (activity: Activity) =>
  activity?.status === 'ACCEPTED' && activity.type === 'SHOPPING' ? activity.order?.code : undefined;

export function useDepositProcessing() {
  const { id, depositActivityType, onFailListener } = useRouteParams('DepositProcessingScreen');
  const navigation = useAppNavigation();
  const toast = useRef<AlertMessageHandle>(null);
  const [queriesSent, setQueriesSent] = useState(0);
  const isWithdrawal = depositActivityType === 'WITHDRAWAL';
  const isLastQuery = queriesSent >= QUERY_LIMIT;

  function giveUp() {
    onFailListener?.(
      `Percobaan ${isWithdrawal ? 'penarikan saldo' : 'pembayaran'} gagal, silahkan coba lagi`,
    );
    navigation.goBack();
  }

  const [send, { isLoadingProcessingDepositActivity: isAsking, processingDepositActivity: activity }] =
    useDepositActivityProcessing({
      onSuccess(answer) {
        if (isWithdrawn(answer)) {
          navigation.navigate('DepositScreen', { successMessage: translate('deposit.withdraw_success') });
        } else if (isLastQuery && !paidOrderCode(answer)) giveUp();
      },
      onError(_code, message) {
        if (isLastQuery) giveUp();
        else toast.current?.showAlert({ message, imageType: 'Error' });
      },
    });

  function ask() {
    if (!id || isAsking) return;
    setQueriesSent(queriesSent + 1);
    send(id);
  }
  useOnMount(ask);

  const code = paidOrderCode(activity);
  useTimeout(
    () => code && navigation.navigate('CheckoutFinishScreen', { code }),
    code ? FINISH_DELAY_MS : null,
  );

  const isRunning = Boolean(id) && (queriesSent === 0 || isAsking || isWithdrawn(activity) || Boolean(code));
  return { toast, isWithdrawal, isRunning, retry: ask };
}
