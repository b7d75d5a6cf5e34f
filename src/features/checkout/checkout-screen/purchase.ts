import { sum } from '@/components/utils/sum';
import { IDInvoiceType } from '@/config/constants';
import { CartLineUtils, type CheckoutLine } from '@/features/cart/CartLineUtils';
import { findMemberPrice, getFinalMemberPrice } from '@/features/cart/cartRules';
import { FlashSaleShippingMethod } from '@/features/cart/flash-sale/FlashSaleShippingMethod';
import type { MemberType } from '@/graphql/generated/schema';
import type {
  CheckoutDetailLine,
  CheckoutParams,
  CheckoutShippingMethod,
} from '@/navigation/params/checkout';
import type { CartMirrorLine } from '@/state/cart/cart';
import type { FlashSaleCheckoutParams } from '@/state/checkout/navigationParams';

/** What is being bought, and by which way, whichever screen it came from. */
export interface Purchase {
  route: CheckoutParams;
  method: CheckoutShippingMethod;
  invoiceType?: IDInvoiceType;
  cart: readonly CartMirrorLine[];
  /** Set for a flash sale, which leaves the cart alone. */
  flashItem?: Partial<FlashSaleCheckoutParams['item']['newData']>;
  lines: CheckoutLine[];
  /** The goods alone. Absent when a price is. */
  total?: number;
}

/** The cart may change under an open checkout, through a link or a late read. Only what was priced is ordered. */
const pricedLines = (mirror: readonly CartMirrorLine[], { availableItems }: CheckoutParams) =>
  availableItems?.map(({ id, productSKU, quantity }): CartMirrorLine => {
    const known = mirror.find((line) => line.productSKU.id === productSKU.id);
    return { ...known, id, productSKU, quantity, selected: true };
  }) ?? mirror;

export function toPurchase(
  params: CheckoutParams,
  mirror: readonly CartMirrorLine[],
  flashSale: FlashSaleCheckoutParams | null,
  memberType?: MemberType | null,
): Purchase {
  const route = flashSale ? FlashSaleShippingMethod : params;
  const method = route.qrData?.method ?? route.shipping_method ?? {};
  const cart = pricedLines(mirror, route);
  const way = { route, method, invoiceType: method.invoice_type, cart };
  if (flashSale) {
    const flashItem = flashSale.item.newData;
    const lines = CartLineUtils.checkoutItem({ params: flashSale });
    return { ...way, flashItem: flashItem ?? {}, lines, total: flashItem?.price };
  }

  const lines = CartLineUtils.checkoutItem(cart).map((line) => ({
    ...line,
    price: getFinalMemberPrice(line.productSKU?.prices, memberType),
  }));
  if (way.invoiceType !== IDInvoiceType.DIRECT_STORE) return { ...way, lines, total: route.total };

  // No store option has priced a self-service request. Only goods for which the shop itself says 0 are free.
  const isPriced = lines.every(
    ({ price, productSKU }) => price > 0 || findMemberPrice(productSKU?.prices, memberType)?.bottom === 0,
  );
  return {
    ...way,
    lines,
    total: isPriced ? sum(lines, ({ quantity, price }) => quantity * price) : undefined,
  };
}

const fromDetailLine = ({ id, quantity, price, productSKU }: CheckoutDetailLine): CheckoutLine => ({
  id,
  name: productSKU.product?.name ?? '',
  image: productSKU.images[0]?.large ?? '',
  quantity,
  price: price.value,
  productSKU,
});

/** At the store option's prices, where one was chosen. */
export const shownLines = ({ route, lines }: Purchase) => route.availableItems?.map(fromDetailLine) ?? lines;
