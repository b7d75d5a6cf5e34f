import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { InfoView } from '@/components/feedback/InfoView';
import { type BankOption, PilihBankModal } from '@/components/pickers/PilihBankModal';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { Field } from '@/features/deposit/Field';
import { PickerField } from '@/features/deposit/PickerField';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';
import { type BankAccount, useWithdrawalForm } from './useWithdrawalForm';

const BANKS: BankOption[] = [
  { Id: 1, Name: 'BCA' },
  { Id: 2, Name: 'Mandiri' },
];

interface Props {
  onPressConfirm: (account: BankAccount) => void;
  onClose: () => void;
}

export function WithdrawDepositBottomSheet({ onPressConfirm, onClose }: Props) {
  const form = useWithdrawalForm((account) => {
    onPressConfirm(account);
    onClose();
  });

  return (
    <BottomSheet
      testID="bottomSheetWithdraw"
      title={translate('deposit.withdraw_title')}
      onClose={onClose}
      fitToScreen
    >
      <View style={styles.form}>
        <InfoView
          showInfoIcon
          disableFlex
          data={[{ message: translate('deposit.withdraw_info') }]}
          style={styles.notice}
        />
        <View testID="viewBankAccountOwner">
          <Field
            {...form.owner}
            testID="inputBankAccountOwner"
            label={translate('deposit.withdraw_account_name')}
            hint={translate('deposit.withdraw_account_name_info')}
            autoCapitalize="words"
            autoCorrect={false}
          />
        </View>
        <PickerField
          testID="btnSelectBank"
          fieldTestID="inputBankList"
          label={translate('deposit.withdraw_choose_bank')}
          value={form.bank?.Name}
          prompt={translate('deposit.withdraw_choose_bank_placeholder')}
          error={form.bankError}
          onOpen={form.openBankList}
        />
        <View testID="viewBankAccountNumber">
          <Field
            {...form.number}
            testID="inputBankAccountNumber"
            label={translate('deposit.withdraw_account_number')}
            keyboardType="numeric"
          />
        </View>
        <Button
          testID="btnConfirmWithdraw"
          text={translate('deposit.withdraw_confirm_title')}
          disabled={form.showsError}
          onPress={form.confirm}
        />
      </View>
      <PilihBankModal
        data={BANKS}
        visible={form.isBankListOpen}
        onSelect={form.chooseBank}
        onToggle={form.closeBankList}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: theme.space.large, paddingVertical: theme.space.small },
  notice: { marginBottom: theme.space.large },
});
