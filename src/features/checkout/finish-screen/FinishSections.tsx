import {
  awaitsCodConfirmation,
  type OrderDetail,
  showsBankTransfer,
  showsCodBill,
  showsPayment,
} from '@/features/orders/Order';
import { PaymentBankTransferSectionView } from '@/features/orders/views/PaymentBankTransferSectionView';
import { PickupCodeDetailSectionView } from '@/features/orders/views/PickupCodeDetailSectionView';
import { PickupInStoreDetailSectionView } from '@/features/orders/views/PickupInStoreDetailSectionView';
import { PurchaseDetailConfirmOrderCod } from '@/features/orders/views/PurchaseDetailConfirmOrderCod';
import { LoadFailure } from '../LoadFailure';
import { PaymentCodSectionView, PaymentDepositSectionView } from './amountSections';
import { CheckoutFinishPaymentMethod } from './CheckoutFinishPaymentMethod';
import { CheckoutFinishStatusOrder } from './CheckoutFinishStatusOrder';
import { PaymentDepositSectionPlaceholderView } from './placeholders';
import type { FinishActions } from './useFinishScreen';

interface Props {
  code: string;
  /** Absent when it could not be loaded. */
  order?: OrderDetail;
  isReloading: boolean;
  actions: FinishActions;
}

export function FinishSections({ code, order, isReloading, actions }: Props) {
  const { bankTransfer, deposit } = order?.paymentInformation ?? {};
  const pickup = order?.detail?.pickupInformation;
  return (
    <>
      <CheckoutFinishStatusOrder testID="viewOrderStatus" code={code} data={order} />
      <CheckoutFinishPaymentMethod testID="viewPaymentMethod" data={order} />
      {order && showsBankTransfer(order) && (
        <PaymentBankTransferSectionView
          testID="viewPaymentBankTransfer"
          total={bankTransfer?.uniqueCode?.total}
          limitTime={order.waitingPaymentExpiredAt}
          bankList={bankTransfer?.bankAccounts}
          onCopyPress={actions.copy}
          onConfirmationPress={actions.confirmPayment}
        />
      )}
      {!order && <LoadFailure onRetry={actions.reload} />}
      {isReloading && <PaymentDepositSectionPlaceholderView />}
      {!isReloading && order && showsPayment(order) && deposit?.value ? (
        <PaymentDepositSectionView nominal={deposit.value} />
      ) : null}
      {pickup && (
        <>
          <PickupInStoreDetailSectionView
            testID="viewPickupInStore"
            data={pickup}
            onAddressCopyPress={actions.copy}
            onStoreLocationPress={actions.showStore}
          />
          <PickupCodeDetailSectionView testID="viewPickupCode" />
        </>
      )}
      {order && showsCodBill(order) && <PaymentCodSectionView total={order.total} />}
      {order && awaitsCodConfirmation(order) && <PurchaseDetailConfirmOrderCod />}
    </>
  );
}
