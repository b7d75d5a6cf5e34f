/*
 * Lays out shimmering bars in the shape of an order's sections, to hold their place until the real
 * ones can be drawn. FinishPlaceholders stacks five such sections in a fragment, so the spacing
 * between them is left to the parent. The sections built here take no props and hold no state;
 * their bar sizes are fixed.
 */
import { ShimmerPlaceholder } from '@/components/feedback/Shimmer';
import { Dash, Line } from '@/components/layout/separators';
import { BankCard } from '@/features/orders/views/BankCard';
import { sectionStyles } from '@/features/orders/views/Section';
import { ShippingDetailSectionPlaceholderView } from '@/features/orders/views/ShippingDetailSectionPlaceholderView';
import { BarRow, Bars } from '@/features/orders/views/SkeletonBars';

export function FinishPlaceholders() {
  return (
    <>
      <CheckoutFinishStatusOrderPlaceholder />
      <CheckoutFinishPaymentMethodPlaceholder />
      <PaymentBankTransferSectionPlaceholderView />
      <PaymentDepositSectionPlaceholderView />
      <ShippingDetailSectionPlaceholderView />
    </>
  );
}

function CheckoutFinishStatusOrderPlaceholder() {
  return (
    <ShimmerPlaceholder style={sectionStyles.section}>
      <BarRow left={[120, 100]} right={[100, 80]} height={18} />
    </ShimmerPlaceholder>
  );
}

function CheckoutFinishPaymentMethodPlaceholder() {
  return (
    <ShimmerPlaceholder style={sectionStyles.section}>
      <BarRow left={[100, 120]} right={[120]} height={18} />
    </ShimmerPlaceholder>
  );
}

/**
 * BankCard gets no props, so no order data reaches it; the shimmer wraps it like the bars around
 * it. A width is either a number or a string such as '100%', which follows the section's own
 * width.
 */
function PaymentBankTransferSectionPlaceholderView() {
  return (
    <ShimmerPlaceholder style={sectionStyles.section}>
      <BarRow left={[150, 130]} right={[150, 130]} />
      <Dash dashWidth={2} />
      <Bars widths={[250]} />
      <BankCard />
      <Dash dashWidth={2} />
      <Bars widths={['100%', 250]} />
      <Line />
      <Bars widths={[150]} style={sectionStyles.centred} />
    </ShimmerPlaceholder>
  );
}

/**
 * Exported by itself, so that it can also be shown without the other sections.
 */
export function PaymentDepositSectionPlaceholderView() {
  return (
    <ShimmerPlaceholder style={sectionStyles.section}>
      <Bars widths={[125]} height={15} />
      <Bars widths={[100]} />
      <Line />
      <Bars widths={[275]} height={15} style={sectionStyles.centred} />
    </ShimmerPlaceholder>
  );
}
