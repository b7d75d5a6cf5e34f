import { useRef, useState } from 'react';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useOnMount } from '@/components/hooks/useOnMount';
import { withoutBlanks } from '@/components/inputs/typedText';
import { ConfirmPaymentSentry } from '@/core/reporting/transactions';
import { useAppSelector } from '@/core/store/hooks';
import { datePickerIosToWithSlashFormat, timeStampToWithSpaceFormat, toDay } from '@/i18n/dates';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { emailErrorOf, type TransferBank } from './confirmationRules';
import { useAmountField } from './useAmountField';
import { useConfirmPayment } from './useConfirmPayment';
import { useTransferBanks } from './useTransferBanks';

const ROUTE = 'ConfirmPaymentScreen';

type Picker = 'bank' | 'date';

export function useConfirmPaymentScreen() {
  const { code, createdAt = 0, addListener } = useRouteParams(ROUTE);
  const navigation = useAppNavigation();
  const storedCode = useAppSelector((state) => state.navigationParams.invoiceCode);
  const profileEmail = useAppSelector((state) => state.profile.payload?.data?.user?.email);
  const dialog = useRef<MessageDialogHandle>(null);
  useOnMount(() => addListener);

  const [typedEmail, setTypedEmail] = useState('');
  const [bank, setBank] = useState<TransferBank>();
  const [transferredAt, setTransferredAt] = useState(Date.now);
  const [note, setNote] = useState('');
  const [picker, setPicker] = useState<Picker>();
  const [wasPressed, setPressed] = useState(false);
  const [isConfirmed, setConfirmed] = useState(false);
  const amount = useAmountField(wasPressed);

  const orderCode = code ?? storedCode ?? '';
  const email = profileEmail || typedEmail;
  const emailError = wasPressed ? emailErrorOf(email) : undefined;
  const bankError = wasPressed && !bank ? translate('confirm_payment.bank_transfer_error') : undefined;
  const closePicker = () => setPicker(undefined);

  function showError(message: string | undefined) {
    closePicker();
    dialog.current?.showAlert({ message });
  }

  const { banks, loadIfMissing } = useTransferBanks(showError);
  const [confirmPayment, { isLoadingConfirmPayment }] = useConfirmPayment({
    onSuccess() {
      closePicker();
      setConfirmed(true);
      ConfirmPaymentSentry.finishTransaction(ROUTE);
    },
    onError: (_code, message) => showError(message),
  });

  function confirm() {
    setPressed(true);
    const digits = amount.check();
    if (!digits || !bank || emailErrorOf(email)) return;
    ConfirmPaymentSentry.createTransaction(ROUTE);
    confirmPayment({
      invoice_code: orderCode,
      email,
      bank_id: bank.Id,
      total_payment: digits,
      transaction_date: datePickerIosToWithSlashFormat(transferredAt),
      note,
    });
  }

  function openPicker(which: Picker) {
    if (which === 'bank') loadIfMissing();
    setPicker(which);
  }

  return {
    dialog,
    isConfirmed,
    goHome: () => navigation.navigate('BERANDA'),
    form: {
      orderCode,
      email: {
        value: email,
        editable: !profileEmail,
        error: emailError,
        onChangeText: (text: string) => setTypedEmail(withoutBlanks(text)),
      },
      bankName: bank?.Name,
      bankError,
      amount,
      shownDate: timeStampToWithSpaceFormat(transferredAt / 1000),
      note: { value: note, onChangeText: setNote },
      isSending: isLoadingConfirmPayment,
      showsError: Boolean(emailError || bankError || amount.input.error),
      openPicker,
      confirm,
    },
    bankPicker: {
      data: banks,
      visible: picker === 'bank',
      onToggle: closePicker,
      onSelect(chosen: TransferBank) {
        setBank(chosen);
        closePicker();
      },
    },
    calendar: {
      isVisible: picker === 'date',
      currentDate: toDay(transferredAt),
      minDate: toDay(createdAt * 1000),
      maxDate: toDay(),
      onPressClose: closePicker,
      onPressDate(time: number) {
        setTransferredAt(time);
        closePicker();
      },
    },
  };
}

export type ConfirmationFormState = ReturnType<typeof useConfirmPaymentScreen>['form'];
