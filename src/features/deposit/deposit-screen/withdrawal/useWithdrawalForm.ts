import { useState } from 'react';
import { withStraightApostrophes } from '@/components/inputs/typedText';
import type { BankOption } from '@/components/pickers/PilihBankModal';
import type { DepositActivityAddDepositActivityWithdrawalInput } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { keyboard } from '@/platform/keyboard';
import { accountNumberError, FILLER, ownerError } from './withdrawalRules';

export type BankAccount = Omit<DepositActivityAddDepositActivityWithdrawalInput, 'branchId' | 'pinToken'>;

function useAccountField(errorOf: (text: string) => string, isValidating: boolean) {
  const [text, setText] = useState('');
  // From the focus until the first change, the field shows no message.
  const [isHushed, setIsHushed] = useState(false);

  function leave() {
    setIsHushed(false);
    if (text === '') setText(FILLER);
  }

  return {
    value: text,
    error: isValidating && !isHushed ? errorOf(text) : '',
    onChangeText(typed: string) {
      setIsHushed(false);
      setText(withStraightApostrophes(typed));
    },
    onFocus() {
      setIsHushed(true);
      if (text === FILLER) setText('');
    },
    onBlur: leave,
  };
}

export function useWithdrawalForm(onConfirm: (account: BankAccount) => void) {
  const [isValidating, setIsValidating] = useState(false);
  const [bank, setBank] = useState<BankOption>();
  const [isBankListOpen, setIsBankListOpen] = useState(false);
  const owner = useAccountField(ownerError, isValidating);
  const number = useAccountField(accountNumberError, isValidating);
  const bankError = isValidating && !bank ? translate('deposit.withdraw_choose_bank_error') : '';

  function confirm() {
    keyboard.dismiss();
    setIsValidating(true);
    owner.onBlur();
    number.onBlur();
    if (!bank || ownerError(owner.value) || accountNumberError(number.value)) return;
    onConfirm({
      bank: bank.Name.toUpperCase(),
      bankAccountNumber: number.value,
      bankAccountOwner: owner.value,
    });
  }

  return {
    owner,
    number,
    bank,
    bankError,
    isBankListOpen,
    openBankList: () => setIsBankListOpen(true),
    closeBankList: () => setIsBankListOpen(false),
    chooseBank(chosen: BankOption) {
      setBank(chosen);
      setIsBankListOpen(false);
    },
    showsError: Boolean(owner.error || bankError || number.error),
    confirm,
  };
}
