import { translate } from '@/i18n/translator';
import { AlertBottomSheet } from './AlertBottomSheet';
import { MenuDepositFilterDateBottomSheet } from './filter/MenuDepositFilterDateBottomSheet';
import { MenuDepositFilterTransaction } from './filter/MenuDepositFilterTransaction';
import type { DepositMenu } from './useDepositScreen';
import { WithdrawDepositBottomSheet } from './withdrawal/WithdrawDepositBottomSheet';

const CANCEL_WITHDRAWAL = {
  testID: 'modalWithdrawalCancel',
  title: translate('deposit.cancel_withdrawal_title'),
  message: translate('deposit.cancel_withdrawal_message'),
};

const CANCEL_SHOPPING = {
  testID: 'modalShoppingCancel',
  title: translate('deposit.cancel_shopping_title'),
  message: translate('deposit.cancel_shopping_message'),
  additionalMessage: translate('deposit.cancel_shopping_message_additional'),
};

export function MenuSheets({ menu }: { menu: DepositMenu }) {
  const { sheet, closeSheet, filter, changeFilter } = menu;
  switch (sheet?.kind) {
    case 'cancel':
      return (
        <AlertBottomSheet
          {...(sheet.type === 'WITHDRAWAL' ? CANCEL_WITHDRAWAL : CANCEL_SHOPPING)}
          positiveButton={{ name: translate('yes'), onPress: () => menu.cancelDeposit(sheet.id) }}
          positiveButtonLoading={menu.isCancelling}
          negativeButton={{ name: translate('no') }}
          onClosePress={closeSheet}
        />
      );
    case 'withdraw':
      return (
        <WithdrawDepositBottomSheet
          onPressConfirm={(account) => menu.withdraw(sheet.branchId, account)}
          onClose={closeSheet}
        />
      );
    case 'dateFilter':
      return (
        <MenuDepositFilterDateBottomSheet
          applied={filter.range}
          onPressApply={(range) => changeFilter({ range })}
          showToast={menu.showToast}
          onClose={closeSheet}
        />
      );
    case 'typeFilter':
      return (
        <MenuDepositFilterTransaction
          applied={filter.type}
          onPressApply={(type) => changeFilter({ type })}
          onClose={closeSheet}
        />
      );
    default:
      return null;
  }
}
