/*
 * Renders a cart line and checks the price and discount a dealer sees when the SKU lists only a
 * retail price, and how typed text becomes a quantity.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { CartMirrorLine } from '@/state/cart/cart';
import { ProductCheckoutType, ProductCheckoutView } from './ProductCheckoutView';

const line = (bottom: number): CartMirrorLine => ({
  quantity: 5,
  productSKU: { id: 'A', prices: [{ memberType: 'RETAIL_ONLINE', top: 100_000, bottom }] },
});

// 85,500 against 100,000 is 14.5% off and shows 14%. The 71,000 row guards the rounding: 0.29 *
// 100 falls just under 29 in floating point, and cutting that down would give 28%.
it.each([
  [85_500, 'Rp85.500', '14%'],
  [71_000, 'Rp71.000', '29%'],
  [100_000, 'Rp100.000', undefined],
])('shows a dealer without a price of their own %d, the discount rounded down', (bottom, price, discount) => {
  render(
    <ProductCheckoutView type={ProductCheckoutType.AVAILABLE} data={line(bottom)} memberType="DEALER" />,
  );
  expect(screen.getByTestId('txtPrice')).toHaveTextContent(price);
  expect(screen.queryByTestId('txtPriceDiscount')?.props.children).toBe(discount);
});

it.each([
  ['', '', '1', 1],
  ['0', '', '1', 1],
  ['12000', '9999', '9999', 9999],
  ['1.2x', '12', '12', 12],
])('reads the typed text "%s" as a quantity in range', (typed, shown, shownAfterwards, reported) => {
  // Stands in for the parent that owns the quantity: without the rerender the field would go on
  // showing 5 after a report.
  const onUpdateItem = jest.fn((_skuCode, quantity) => screen.rerender(view(quantity)));
  const view = (quantity: number) => (
    <ProductCheckoutView
      type={ProductCheckoutType.AVAILABLE}
      data={{ ...line(1), quantity }}
      onUpdateItem={onUpdateItem}
    />
  );
  render(view(5));
  const field = screen.getByTestId('inputQty');

  fireEvent.changeText(field, typed);
  expect(field).toHaveDisplayValue(shown);
  fireEvent(field, 'blur');
  expect(field).toHaveDisplayValue(shownAfterwards);
  expect(onUpdateItem.mock.calls).toEqual([['A', reported]]);
});
