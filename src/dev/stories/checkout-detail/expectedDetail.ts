/*
 * Works out what the checkout detail screen should show from the same answers that the state
 * replays. The chosen option goes with the cart and the member type through the app's own
 * `translateDataCheckoutDetail`, and the lines that come back are turned into row validators. How
 * lines are split and totalled is thus taken over from the app, while the texts and visibility
 * within a row are derived here.
 */
import type { Validation } from '@/dev/stories/Story';
import { members } from '@/dev/testkit/overrides';
import type { TestValidator } from '@/dev/testkit/TestValidator';
import { WAYS } from '@/features/checkout/detail-screen/checkoutParams';
import { translateDataCheckoutDetail } from '@/features/checkout/detail-screen/detailLines';
import {
  CurrentAuthenticatedMemberDocument,
  CurrentCartDocument,
  GetCheckoutOptionsDocument,
} from '@/graphql/generated/operations';
import { formatRupiah } from '@/i18n/money';
import type { CheckoutDetailLine } from '@/navigation/params/checkout';
import type { RouteParams } from '@/navigation/routes';

export type DetailParams = RouteParams['CheckoutDetailScreen'];

/** What the screen should make of a state's answers, with that option chosen. */
export function _buildData({ getData, params }: Validation<DetailParams>, optionIndex = 0) {
  const way = params.shippingMethodType;
  // Only the first store counts, and the option is found by its position, not by
  // `params.optionId`. A fixture has to put the store under test first.
  const store = getData(GetCheckoutOptionsDocument).getCheckoutOptions[WAYS[way].field]?.stores[0];
  const option = store?.options[optionIndex];
  // Names the gap at once: a pickup state with a single option, asked for the second, gives `The
  // state has no PICKUP option 1`.
  if (!store || !option) throw new Error(`The state has no ${way} option ${optionIndex}`);

  const { memberType } = getData(CurrentAuthenticatedMemberDocument).currentAuthenticatedMember;
  const { currentCart } = getData(CurrentCartDocument);
  const { dataList, subtotalPrice } = translateDataCheckoutDetail(
    option,
    currentCart,
    memberType ?? 'RETAIL_ONLINE',
  );
  const lines = [...dataList.availableItems, ...dataList.unavailableItems];
  // The label keeps the first letter and lowers the rest, so `PICKUP` becomes `Pickup`. Rows are
  // keyed by SKU id, so a repeated id would keep only its last line.
  return {
    storeName: store.name,
    wayLabel: way.charAt(0) + way.slice(1).toLowerCase(),
    unavailableCount: dataList.unavailableItems.length,
    subtotalPrice,
    rows: members(Object.fromEntries(lines.map((line) => [line.productSKU.id, testListitem(line)]))),
    buttons: store.options.map(({ text, totalEnabledSku }) => optionButton(text, totalEnabledSku)),
  };
}

export type DetailData = ReturnType<typeof _buildData>;

export const optionButton = (title: string, count: number): TestValidator => ({
  children: {
    txtheaderSelectionTitle: { text: title },
    txtheaderSelectionCount: { text: `${count} Produk` },
  },
});

// Written out anew, so that a fault in the screen's own rule shows.
function stockText(stock: number, quantity: number): string {
  // Zero comes first, as a quantity of 0 would otherwise pass for enough. For a quantity of 5, a
  // stock of 3 gives `Stok Sisa 3` and a stock of 99 gives no text.
  if (stock === 0) return 'Stok Kosong';
  if (quantity <= stock || stock === 99) return '';
  return stock > 99 ? 'Stok TIdak Cukup' : `Stok Sisa ${stock}`;
}

/**
 * A disabled line hides its total and shows the stock text, with the edit button only while some
 * stock is left. With stock 3 and quantity 5 the button shows; with stock 0 it doesn't. A missing
 * `stockValue` counts as 0.
 */
function testListitem({ productSKU, quantity, dataCheckout }: CheckoutDetailLine): TestValidator {
  const { name, weight } = productSKU.product ?? {};
  const { isEnabled, price } = dataCheckout;
  const stock = dataCheckout.stockValue ?? 0;
  return {
    children: {
      imgProduct: { source: productSKU.images[0]?.medium },
      txtProductName: { text: name },
      txtSkuCode: { text: productSKU.id },
      txtWeight: { text: `${weight?.value ?? '-'} ${weight?.unit ?? '-'}` },
      txtPricexQty: { text: `${quantity} x ${formatRupiah(price)}` },
      txtTotalPrice: { isVisible: isEnabled, text: formatRupiah((price ?? 0) * quantity) },
      btnEdit: { isVisible: !isEnabled && stock > 0 },
      txtStock: { isVisible: !isEnabled, text: stockText(stock, quantity) },
    },
  };
}
