/*
 * Asks what became of a deposit payment or withdrawal and turns the answer into the progress the
 * screen shows. The first query goes out on mount, and retry sends more. Code, verdict and
 * progress are derived anew on each render from the latest activity, so only the query count is
 * kept as state here. A paid or withdrawn result leaves the screen, while a last query without
 * success ends in giveUp.
 */
import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useHardwareBackPress } from '@/components/hooks/useHardwareBackPress';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useTimeout } from '@/components/hooks/useTimeout';
import { useDepositActivityProcessing } from '@/features/deposit/depositQueries';
import { unknownResult } from '@/features/orders/placing/unknownResult';
import { usePurchaseExits } from '@/features/orders/placing/usePurchaseExits';
import type { ProcessingDepositByIdQuery } from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useHoldRoute } from '@/navigation/useHoldRoute';

const QUERY_LIMIT = 3;
const FINISH_DELAY_MS = 1000;

type Activity = ProcessingDepositByIdQuery['processingDepositById'] | undefined;

/** "failed" is the shop's own word. Without one, the money may well have moved. */
function verdictOf(activity: Activity, code: string | undefined) {
  if (activity?.status === 'PENDING' || activity?.status === 'CANCELED') return 'failed';
  // An activity that has not arrived lands here too, since undefined has no status.
  if (activity?.status !== 'ACCEPTED') return 'unknown';
  if (activity.type === 'WITHDRAWAL') return 'withdrawn';
  return code ? 'paid' : 'unknown';
}

export function useDepositProcessing() {
  const { id, depositActivityType, orderCode, onFailListener } = useRouteParams('DepositProcessingScreen');
  const navigation = useAppNavigation();
  const exits = usePurchaseExits();
  const toast = useRef<AlertMessageHandle>(null);
  const dialog = useRef<MessageDialogHandle>(null);
  const [queriesSent, setQueriesSent] = useState(0);
  const isWithdrawal = depositActivityType === 'WITHDRAWAL';
  // The query on mount makes the count 1 and two retries make it 3, so it is the third query that
  // ends in giveUp if it brings no success.
  const isLastQuery = queriesSent >= QUERY_LIMIT;

  const [send, { isLoadingProcessingDepositActivity: isAsking, processingDepositActivity: activity }] =
    useDepositActivityProcessing({
      onSuccess(): void {
        if (verdict === 'withdrawn') leave(translate('deposit.withdraw_success'));
        else if (isLastQuery && verdict !== 'paid') giveUp();
      },
      onError(_code, message): void {
        if (isLastQuery) giveUp();
        else toast.current?.showAlert({ message, imageType: 'Error' });
      },
    });
  const code = activity?.order?.code || orderCode;
  // Without an id there is nothing to ask about: ask returns at once, and the verdict is failed
  // from the first render.
  const verdict = id ? verdictOf(activity, code) : 'failed';
  // A count of 0 covers the first render, before the mount has sent anything; otherwise the screen
  // would open on unknown.
  const isWaiting = Boolean(id) && (queriesSent === 0 || isAsking);
  const progress = isWaiting || verdict === 'withdrawn' || verdict === 'paid' ? 'running' : verdict;
  const { release } = useHoldRoute(progress === 'running');

  function leave(successMessage?: string) {
    // The hold is released first, as it is still on while a paid or withdrawn result counts as
    // running.
    release();
    if (code) exits.showOrder(code);
    else navigation.navigate('DepositScreen', { successMessage });
  }

  function giveUp() {
    if (verdict === 'unknown') return dialog.current?.showAlert(unknownResult('deposit', () => leave()));
    onFailListener?.(
      `Percobaan ${isWithdrawal ? 'penarikan saldo' : 'pembayaran'} gagal, silahkan coba lagi`,
    );
    navigation.goBack();
  }

  function ask() {
    if (!id || isAsking) return;
    setQueriesSent(queriesSent + 1);
    send(id);
  }
  useOnMount(ask);
  useTimeout(() => leave(), verdict === 'paid' ? FINISH_DELAY_MS : null);

  // The money may have moved, and the PIN prompt below would read as an invitation to pay again.
  useHardwareBackPress(() => {
    if (progress === 'failed' || !navigation.isFocused()) return false;
    leave();
    return true;
  });

  return { toast, dialog, isWithdrawal, progress, retry: ask } as const;
}
