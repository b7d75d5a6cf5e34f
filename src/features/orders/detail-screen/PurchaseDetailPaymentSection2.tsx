/*
 * Shows how an order is paid, or that it has been. The first section carries the paid badge or the
 * name of the payment method, followed by the cash bill and the notice of an unconfirmed deposit
 * where they apply. The bank accounts come after it, with the sum already received, if
 * showsBankTransfer allows them. The rules come from Order, and this component picks the amounts
 * to go with them.
 */
import { StyleSheet, View } from 'react-native';
import { InfoView } from '@/components/feedback/InfoView';
import { Line } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { BRANCH_ONLINE_SALES } from '@/config/constants';
import {
  type CopyHandler,
  isPaid,
  type OrderDetail,
  showsBankTransfer,
  showsCodBill,
} from '@/features/orders/Order';
import { LockedDepositChip } from '@/features/orders/views/LockedDepositChip';
import { PaymentBankTransferSectionView } from '@/features/orders/views/PaymentBankTransferSectionView';
import { Label, Section, sectionStyles, ValueRow } from '@/features/orders/views/Section';
import { amountText } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { paymentMethodOf } from './detailRules';

interface Props {
  dataOrder: OrderDetail;
  onPressCopy: CopyHandler;
  onPressMenuDeposit: () => void;
}

export function PurchaseDetailPaymentSection2({ dataOrder: order, onPressCopy, onPressMenuDeposit }: Props) {
  const { deposit, bankTransfer, totalPayment } = order.paymentInformation ?? {};
  // Undefined without a transfer that has a unique code. The cash bill then falls back to the
  // order's total, while the transfer section gets the value as it is.
  const amountDue = bankTransfer?.uniqueCode?.total;
  // Empty in two cases: there is no deposit, or it has been confirmed and so is no longer locked.
  const lockedDeposit = deposit?.isConfirmed ? undefined : deposit;
  // A locked deposit counts as nothing received, even beside a totalPayment. A confirmed one with
  // a usage of 50,000 gives 50,000; with no deposit and a totalPayment of 20,000 it is 20,000. A
  // result of 0 hides the row.
  const amountReceived = lockedDeposit ? 0 : (deposit?.usage ?? totalPayment ?? 0);
  // The branch whose balance pays: a store's own also when it sends the goods.
  const branch = order.salesBranchName === BRANCH_ONLINE_SALES ? 'Online' : order.salesBranchName;

  return (
    <View>
      <Section title="Pembayaran">
        {isPaid(order) ? (
          <PaidRow amount={totalPayment || order.total} />
        ) : (
          <AppText font="base14SemiBold">{paymentMethodOf(order)}</AppText>
        )}
        {showsCodBill(order) && <CodBill amount={amountDue ?? order.total} />}
        {order.state?.isNeedPaymentConfirmation && lockedDeposit && (
          <UnconfirmedDeposit amount={lockedDeposit.usage} branch={branch} onPressMenu={onPressMenuDeposit} />
        )}
      </Section>
      {showsBankTransfer(order) && (
        <>
          <Line />
          <PaymentBankTransferSectionView
            testID="viewPaymentBankTransfer"
            withUniqueCode
            hideConfirmText
            total={amountDue}
            limitTime={order.waitingPaymentExpiredAt}
            bankList={bankTransfer?.bankAccounts}
            onCopyPress={onPressCopy}
          />
          {amountReceived > 0 && <AmountReceived amount={amountReceived} />}
        </>
      )}
    </View>
  );
}

/**
 * The caller has already replaced a totalPayment of null or 0 by the order's total.
 */
function PaidRow({ amount }: { amount: number | null }) {
  return (
    <View style={[sectionStyles.spread, styles.level]}>
      <View style={styles.paidBadge}>
        <AppText font="base12SemiBold" color={Colors.green500}>
          Lunas
        </AppText>
      </View>
      <AppText font="base14Bold">{amountText(amount)}</AppText>
    </View>
  );
}

/**
 * Never stands beside the paid badge, since showsCodBill requires an unpaid order.
 */
function CodBill({ amount }: { amount: number | null }) {
  return (
    <>
      <ValueRow label="Total Tagihan">
        <AppText font="base14Bold" color={Colors.orange500}>
          {amountText(amount)}
        </AppText>
      </ValueRow>
      <InfoView showInfoIcon disableFlex data={[{ message: translate('bank_transfer.cod_information') }]} />
    </>
  );
}

/**
 * Tells the customer that a deposit has yet to be confirmed, and under which branch's balance to
 * look for it.
 */
function UnconfirmedDeposit({
  amount,
  branch,
  onPressMenu,
}: {
  amount: number | null;
  branch: string;
  onPressMenu: () => void;
}) {
  // Nested spans instead of one string, so that "Menu Deposit" can be pressed within the sentence.
  // With the branch "Online" the text ends in ", saldo Online"; an empty branch drops that part.
  const message = (
    <Span>
      {'Mohon melakukan konfirmasi pembayaran pada\n'}
      <Span role="link" face="OpenSansBold" color={Colors.blue500} onPress={() => onPressMenu()}>
        Menu Deposit
      </Span>
      {branch && `, saldo ${branch}`}
    </Span>
  );
  return (
    <>
      <View style={[sectionStyles.spread, styles.level]}>
        <View>
          <Label text={translate('payment.deposit')} />
          <AppText font="base12SemiBold">{branch}</AppText>
        </View>
        <LockedDepositChip amount={amount} />
      </View>
      <InfoView showInfoIcon disableFlex data={[{ message }]} />
    </>
  );
}

/**
 * Drawn beneath the bank accounts only, so a sum received does not show once the order counts as
 * paid.
 */
function AmountReceived({ amount }: { amount: number }) {
  return (
    <>
      <Line />
      <Section style={sectionStyles.stack}>
        <Label text={translate('payment.amount_paid')} />
        <AppText font="base14Bold">{amountText(amount)}</AppText>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  level: { alignItems: 'center' },
  paidBadge: {
    paddingVertical: theme.space.xxs,
    paddingHorizontal: theme.space.medium,
    borderRadius: theme.radius.medium,
    backgroundColor: Colors.green50v2,
  },
});
