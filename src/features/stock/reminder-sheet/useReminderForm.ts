/*
 * Keeps what the customer did in the reminder form and derives the rest from the current stocks on
 * each render. Ticks, the chosen group and the typed address are stored; the ids to send, the open
 * group and the error are computed, so refreshed stocks take effect at once. `send` hands the
 * request to `useAddRemindMe`, whose callbacks end in a result text or in the dialog.
 */
import { useRef, useState } from 'react';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { withoutBlanks } from '@/components/inputs/typedText';
import { validate } from '@/components/inputs/validate';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { useAddRemindMe } from '@/features/product/useAddRemindMe';
import type { CheckoutStockInfo, StockInfoItem } from '@/features/product/useProductStock';
import { translate } from '@/i18n/translator';
import { reminderGroupsOf } from '../stockRules';

export interface ReminderRequest {
  skuId: string;
  /** The member's address. With it the field cannot be edited. */
  email?: string | null;
  dataStocks?: readonly CheckoutStockInfo[];
  /** A branch to open and tick at once. */
  selectedLocationId?: string | number | null;
  onRemindMeSuccess?: () => void;
}

function emailErrorOf(email: string) {
  if (!email) return translate('validation.email_empty');
  return validate('email', email) ? undefined : translate('validation.email_format');
}

export function useReminderForm({ skuId, dataStocks = [], selectedLocationId, ...request }: ReminderRequest) {
  const dialog = useRef<MessageDialogHandle>(null);
  const [typedEmail, setTypedEmail] = useState('');
  const [isEmailChecked, setIsEmailChecked] = useState(false);
  // Undefined means untouched, which differs from an empty list: until the first toggle the
  // preselected branch counts as ticked, while unticking it stores [] and so keeps it from coming
  // back.
  const [ticked, setTicked] = useState<string[]>();
  const [chosenGroup, setChosenGroup] = useState<number>();
  const [result, setResult] = useState<string>();

  const [addRemindMe, { isLoadingAddRemindMe }] = useAddRemindMe({
    onSuccess(confirmation) {
      setResult(confirmation);
      request.onRemindMeSuccess?.();
    },
    onError(code, message) {
      // This validation error ends the form with a result text, as a success does, but without
      // calling `onRemindMeSuccess`. After other errors the form stays as it was and can be sent
      // again.
      if (code === GraphQLErrorCode.ValidationError && message.includes('terdaftar'))
        setResult(translate('detail_product.remindme_already_reminded'));
      else dialog.current?.showAlert({ message });
    },
  });

  const groups = reminderGroupsOf(dataStocks);
  const items = groups.flatMap((group) => group.items);
  const isPreselected = ({ stockBranchId }: StockInfoItem) =>
    String(stockBranchId) === String(selectedLocationId);
  // Gives -1 when no group holds the branch, which `Math.max` below turns into group 0. Ids are
  // compared as strings, so a `selectedLocationId` of 12 finds the branch '12'.
  const preselectedGroup = groups.findLastIndex((group) => group.items.some(isPreselected));
  // Refreshed stocks may show that a ticked branch has the product again, or has its reminder already.
  const branchIds = (ticked ?? [items.find(isPreselected)?.stockBranchId ?? '']).filter((id) =>
    items.some((item) => item.stockBranchId === id && !item.isReminded),
  );
  const email = request.email || typedEmail;
  const emailError = emailErrorOf(email);

  return {
    dialog,
    result,
    groups,
    openIndex: chosenGroup ?? Math.max(0, preselectedGroup),
    openGroup: setChosenGroup,
    branchIds,
    // Starts from the filtered `branchIds` and not from `ticked`, so an id that has dropped out of
    // the stocks is forgotten at the next toggle.
    toggleBranch: (id: string) =>
      setTicked(branchIds.includes(id) ? branchIds.filter((other) => other !== id) : [...branchIds, id]),
    email,
    isEmailEditable: !request.email,
    emailError: isEmailChecked ? emailError : undefined,
    changeEmail(text: string) {
      setTypedEmail(withoutBlanks(text));
      setIsEmailChecked(true);
    },
    isSending: isLoadingAddRemindMe,
    // An untouched field shows no error, so the check is switched on here to let an empty address
    // show its message when nothing is sent.
    send() {
      setIsEmailChecked(true);
      if (branchIds.length > 0 && !emailError) addRemindMe({ id: skuId, email, branchIds });
    },
  };
}

export type ReminderForm = ReturnType<typeof useReminderForm>;
