import { View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { Line } from '@/components/layout/separators';
import { sectionStyles } from '@/features/orders/views/Section';
import { ShippingDetailSectionPlaceholderView } from '@/features/orders/views/ShippingDetailSectionPlaceholderView';
import { BarRow, Bars } from '@/features/orders/views/SkeletonBars';
import { ITEM_PICTURE_SIZE, itemBoxStyles } from './OrderItemBox';

/** The page of an order that has not arrived. */
export function OrderPlaceholders() {
  return (
    <>
      <PurchaseHistoryDetailSectionStatusPlaceHolder />
      <PurchaseDetailPaymentSectionPlaceholder />
      <PurchaseDetailProductSectionPlaceholder />
      <ShippingDetailSectionPlaceholderView />
      <PurchaseDetailPickupHistoryPlaceholder />
      <PaymentDetailSectionPlaceholderView />
    </>
  );
}

function PurchaseHistoryDetailSectionStatusPlaceHolder() {
  return (
    <ShimmerPlaceholder style={sectionStyles.section}>
      <View style={sectionStyles.spread}>
        <View style={sectionStyles.stack}>
          <ShimmerView width={80} height={15} />
          <ShimmerView width={80} height={20} />
        </View>
        <ShimmerView width={100} height={20} />
      </View>
      <BarRow left={[80]} right={[80]} />
      <BarRow left={[60]} right={[120]} />
      <BarRow left={[100]} right={[80]} />
      <View style={sectionStyles.centred}>
        <ShimmerView width={80} height={15} />
        <ShimmerView width={100} height={24} />
      </View>
    </ShimmerPlaceholder>
  );
}

export function PurchaseDetailPaymentSectionPlaceholder() {
  return (
    <ShimmerPlaceholder style={sectionStyles.section}>
      <View style={sectionStyles.spread}>
        <ShimmerView width={120} height={20} />
        <ShimmerView width={60} height={40} />
      </View>
      <BarRow left={[80, 80, 80]} right={[80]} height={15} />
      <BarRow left={[80, 80]} right={[80]} height={15} />
      <Bars widths={[120]} height={15} style={sectionStyles.centred} />
    </ShimmerPlaceholder>
  );
}

function PurchaseDetailProductSectionPlaceholder() {
  return (
    <ShimmerPlaceholder style={sectionStyles.section}>
      <ShimmerView width={120} height={20} />
      <View style={itemBoxStyles.box}>
        <ShimmerView width={ITEM_PICTURE_SIZE} height={ITEM_PICTURE_SIZE} />
        <View style={itemBoxStyles.texts}>
          <Bars widths={[120, 150, 120]} />
          <BarRow left={[80]} right={[100, 120]} />
        </View>
      </View>
    </ShimmerPlaceholder>
  );
}

export function PurchaseDetailPickupHistoryPlaceholder() {
  return (
    <ShimmerPlaceholder style={sectionStyles.section}>
      <ShimmerView width={150} height={20} />
      <Bars widths={[120, 120]} />
    </ShimmerPlaceholder>
  );
}

function PaymentDetailSectionPlaceholderView() {
  return (
    <ShimmerPlaceholder style={sectionStyles.section}>
      <ShimmerView width={140} height={25} />
      <BarRow left={[125, 75, 100, 110]} right={[75, 45, 60, 50]} />
      <Line />
      <BarRow left={[100]} right={[80]} />
    </ShimmerPlaceholder>
  );
}
