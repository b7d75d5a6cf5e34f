/*
 * Lays out the body of the order detail screen, from the status at the top to the cancel button at
 * the bottom. The rules from Order and detailRules choose the sections for the order at hand, and
 * each section gets its data and its handlers from here. Nothing is fetched or kept in this
 * component, so a changed order is enough to change the sections.
 */
import {
  awaitsCodConfirmation,
  isPickupOrder,
  type OrderDetail,
  showsPayment,
} from '@/features/orders/Order';
import { PickupCodeDetailSectionView } from '@/features/orders/views/PickupCodeDetailSectionView';
import { PickupInStoreDetailSectionView } from '@/features/orders/views/PickupInStoreDetailSectionView';
import { PurchaseDetailConfirmOrderCod } from '@/features/orders/views/PurchaseDetailConfirmOrderCod';
import { canCancel } from './detailRules';
import { PaymentDetailSectionView } from './PaymentDetailSectionView';
import { PurchaseDetailCancelOrder } from './PurchaseDetailCancelOrder';
import { PurchaseDetailPaymentSection2 } from './PurchaseDetailPaymentSection2';
import { PurchaseDetailPickupHistory } from './PurchaseDetailPickupHistory';
import { PurchaseDetailProductSection } from './PurchaseDetailProductSection';
import { PurchaseHistoryDetailSectionStatus } from './PurchaseHistoryDetailSectionStatus';
import {
  PurchaseDetailPaymentSectionPlaceholder,
  PurchaseDetailPickupHistoryPlaceholder,
} from './placeholders';
import { ShippingDetailSectionView } from './ShippingDetailSectionView';
import type { OrderActions } from './usePurchaseDetailScreen';

interface Props {
  order: OrderDetail;
  /**
   * While true, placeholders stand in for the payment section and the pickup history. The other
   * sections go on showing the order as it was last given.
   */
  isReloading: boolean;
  /**
   * Turns the cancel button into a spinner. Whether the button is there at all is up to canCancel.
   */
  isCancelling: boolean;
  /**
   * The handlers are passed on as bare functions, detached from this object, so none of them may
   * rely on "this".
   */
  actions: OrderActions;
}

export function OrderSections({ order, isReloading, isCancelling, actions }: Props) {
  // May be missing, hence the fallbacks below: the shipping section takes the online part, or else
  // the cash-on-delivery part, and an absent box count becomes 0.
  const { detail } = order;
  // Splits the screen in two: a pickup order gets the store and code sections, any other the
  // shipping section. The store section and the history also wait for their own data, while the
  // code section is drawn even without detail.
  const isPickup = isPickupOrder(order);
  return (
    <>
      <PurchaseHistoryDetailSectionStatus
        data={order}
        status={order.status}
        onPressDetail={actions.showTimeline}
        onPressClipBoard={actions.copy}
      />
      {isReloading && <PurchaseDetailPaymentSectionPlaceholder />}
      {!isReloading && showsPayment(order) && (
        <PurchaseDetailPaymentSection2
          dataOrder={order}
          onPressCopy={actions.copy}
          onPressMenuDeposit={actions.showDeposit}
        />
      )}
      <PurchaseDetailProductSection
        data={order}
        onPressItem={actions.showProduct}
        onPressDownload={actions.downloadWarranty}
      />
      {!isPickup && (
        <ShippingDetailSectionView
          data={detail?.online ?? detail?.cod}
          orderTye={order.type}
          onAwbCopyPress={actions.copy}
        />
      )}
      {awaitsCodConfirmation(order) && <PurchaseDetailConfirmOrderCod />}
      {isPickup && detail?.pickupInformation && (
        <PickupInStoreDetailSectionView
          data={detail.pickupInformation}
          onAddressCopyPress={actions.copy}
          onStoreLocationPress={actions.showStore}
        />
      )}
      {isPickup && (
        <PickupCodeDetailSectionView
          data={detail}
          onCodeCopyPress={actions.copy}
          onPressShowQr={actions.showQr}
        />
      )}
      {isReloading && <PurchaseDetailPickupHistoryPlaceholder />}
      {!isReloading && isPickup && detail?.pickupOnlineHistory && (
        <PurchaseDetailPickupHistory pickupHistory={detail.pickupOnlineHistory} />
      )}
      <PaymentDetailSectionView
        totalInformation={detail?.totalInformation}
        paymentInformation={order.paymentInformation}
        totalBox={detail?.totalBox ?? 0}
        items={order.items ?? []}
        totalAmount={order.total}
        orderType={order.type}
      />
      {canCancel(order) && (
        <PurchaseDetailCancelOrder isLoading={isCancelling} onPress={actions.askToCancel} />
      )}
    </>
  );
}
