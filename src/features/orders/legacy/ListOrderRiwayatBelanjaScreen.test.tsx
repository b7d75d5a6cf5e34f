/*
 * Covers the legacy order screen without an order, and one item card fed through ListOrder. The
 * second test renders the card by itself, so it checks the conversion and the formatting together.
 */
import { renderWithApp } from '@test/renderWithApp';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ItemListOrder } from './ItemListOrder';
import { ListOrder } from './ListOrder';
import { ListOrderRiwayatBelanjaScreen } from './ListOrderRiwayatBelanjaScreen';

test('without an order it shows its header, and tells its opener when it closes', () => {
  const addListener = jest.fn();
  renderWithApp(<ListOrderRiwayatBelanjaScreen />, {
    route: ['ListOrderRiwayatBelanjaScreen', { addListener }],
  });
  expect(screen.getByText('Kode Invoice')).toBeTruthy();

  // The screen calls its route's addListener from its unmount cleanup.
  screen.unmount();
  expect(addListener).toHaveBeenCalledTimes(1);
});

// The first row has a flash sale price of zero and falls back on Price; the second uses its own
// price and the plural.
test.each([
  [{ Qty: 1, FlashsalePrice: 0 }, '1 item', 'Rp90.000'],
  [{ Qty: 3, FlashsalePrice: 45000 }, '3 items', 'Rp45.000'],
])('a line with %j', (traits, count, price) => {
  const line = {
    IDItem: 7,
    product: { Name: 'Ketel' },
    images: { large: [] },
    sku: 'K1',
    Weight: 0.25,
    Price: 90000,
  };
  const [item] = ListOrder({ invoice_code: 'INV1', items: [{ ...line, ...traits }] }).items;
  const onPressItem = jest.fn();
  if (item) render(<ItemListOrder item={item} onPressItem={onPressItem} />);

  // The weight of 0.25 kilograms must read 250 gram.
  for (const text of [count, price, '250 gram']) expect(screen.getByText(text)).toBeTruthy();
  fireEvent.press(screen.getByText('Ketel'));
  expect(onPressItem).toHaveBeenCalledWith(7);
});
