import { useRef } from 'react';
import { useOperation } from '@/core/view-model/useOperation';
import type { ResultListener } from '@/features/member/ResultListener';
import { AddPinDocument, CurrentAuthenticatedMemberPinDocument } from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import { toMemberPinStatus, useHavePin } from './MemberPinStatus';

/** Sets the PIN. `isChange` only chooses the text that `onSuccess` receives. */
export function usePinAdd(listener?: ResultListener & { onUnanswered?: () => void }) {
  const [, setStatus] = useHavePin();
  const wasChange = useRef(false);

  const [send, { loading, data }] = useOperation(AddPinDocument, {
    outdates: [CurrentAuthenticatedMemberPinDocument],
    afterWrite: (answer) =>
      setStatus(answer?.addPIN.status ? toMemberPinStatus(answer.addPIN.status) : undefined),
    ignoreWhileLoading: true,
    onSuccess({ addPIN }) {
      if (!addPIN.id) return listener?.onUnanswered?.();
      listener?.onSuccess?.(
        translate(
          wasChange.current ? 'deposit_pin.setup_update_success' : 'deposit_pin.setup_create_success',
        ),
      );
    },
    onUnanswered: listener?.onUnanswered,
    onError: listener?.onError,
  });

  function pinAdd(pin: string, token: string, isChange: boolean) {
    wasChange.current = isChange;
    void send({ requestBody: { pin, token } });
  }

  return [pinAdd, { isLoadingPinAdd: loading, pinAdd: data?.addPIN }] as const;
}
