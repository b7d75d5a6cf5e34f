/*
 * Tests the cards through what a user sees and presses: fitted names, the choice of button, veils,
 * and the ids handed to callbacks. One shared entry is copied and altered where a case needs it,
 * never changed in place. The button names are expected in Indonesian, so the translator has to
 * answer in that language here.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ShimmerPlaceholder } from '@/components/feedback/Shimmer';
import { ProductType } from '@/config/ProductType';
import type { ProductListEntry, ProductUi } from '../model/ProductUi';
import { fitName } from './cardRules';
import { ProductItemView } from './ProductItemView';
import { ProductText } from './ProductText';
import { ProductView } from './ProductView';

// Set before each render, so that the buttons' timers start on the fake clock and the tests can
// move it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The id doubles as the initial, which is what the chips' test ids are built from.
 */
const stock = (stockId: string, type: 'AVAILABLE' | 'SOLD_OUT') => ({ stockId, initial: stockId, type });
/**
 * `isAvailable` is left out, so the entry counts as available only through its JKT stock.
 */
const entry: ProductListEntry = {
  id: 'A1',
  legacyId: 1,
  imageUrl: null,
  isActive: true,
  isWatched: false,
  badge: null,
  group: { name: 'Kabel Data', code: null },
  price: { top: 0, bottom: 1000, discount: '0%' },
  stocks: [stock('JKT', 'AVAILABLE'), stock('BDG', 'SOLD_OUT')],
  variants: { variant1: null, variant2: null, variantColor: null },
};
/**
 * With its one stock sold out, nothing makes this entry available any more, active or not.
 */
const soldOut = { ...entry, stocks: [stock('JKT', 'SOLD_OUT')] };

// In the fourth case the ending "... - KD12" has 10 characters. "Data Sangat Cepat" has 17, so 7
// remain: "Data Sa". Without a code only the 3 dots are needed, and "Data Cepat" keeps 7 of its
// 10. A code of two characters is too short to be shown.
test.each([
  [['Kabel'], 'KD12', 'Kabel - KD12'],
  [['Kabel'], 'KD', 'Kabel'],
  [['Kabel Data', 'Cepat'], 'KD12', 'Kabel Data Cepat'],
  [['Kabel ', 'Data Sangat Cepat ', 'Sekali'], 'KD12', 'Kabel Data Sa... - KD12'],
  [['Kabel ', 'Data Cepat ', 'Sekali'], '', 'Kabel Data Ce...'],
])('the lines %j with the code "%s" read "%s"', (lines, code, shown) => {
  expect(fitName(lines, lines.join(''), code)).toBe(shown);
});

test('a reused row shows the code of its new product, and no shimmer without a name', () => {
  render(<ProductText name="Kabel" code="KD12" />);
  // No native layout runs in a test, so the measured lines are reported by hand.
  fireEvent(screen.getByTestId('txtName'), 'textLayout', { nativeEvent: { lines: [{ text: 'Kabel' }] } });
  // The name is the same, so the measured lines are kept and only the code changes. The empty name
  // that follows starts afresh, with no lines to wait for.
  screen.rerender(<ProductText name="Kabel" code="KD34" />);
  expect(screen.getByTestId('txtName')).toHaveTextContent('Kabel - KD34');
  screen.rerender(<ProductText name="" code="KD56" />);
  expect(screen.UNSAFE_queryByType(ShimmerPlaceholder)).toBeNull();
});

describe('ProductItemView', () => {
  test('the cart button takes no second press for a second', () => {
    const onAdd = jest.fn();
    render(<ProductItemView data={entry} onAddToCartPress={onAdd} />);
    const press = () => fireEvent.press(screen.getByTestId('btnAddToCart'));
    press();
    expect(screen.getByTestId('btnAddToCart')).toBeDisabled();
    // Moves the clock by the whole second of the lock. `act` lets the re-render finish before the
    // next press.
    act(() => jest.advanceTimersByTime(1000));
    press();
    expect(onAdd.mock.calls).toEqual([['A1'], ['A1']]);
  });

  // One of two chips is left, and that branch has stock, yet the line is still expected. The
  // entry's discount of "0%" must not show as a badge.
  test('the filter narrows the chips but not the stock line', () => {
    render(<ProductItemView data={entry} filterStocks={[{ id: 'JKT' }]} />);
    expect(screen.getAllByTestId(/^branchBg/)).toHaveLength(1);
    expect(screen.getByTestId('btnRemindMeItem')).toBeOnTheScreen();
    expect(screen.queryByTestId('txtDiscount')).toBeNull();
  });

  // The same sold-out entry is veiled in the plain list but not in WHATS_NEW, and COMING_SOON
  // offers a reminder even for an entry in stock.
  test.each([
    [undefined, soldOut, 'Ingatkan Saya', true],
    ['WHATS_NEW', soldOut, 'Ingatkan Saya', false],
    ['WHATS_NEW', entry, 'Keranjang', false],
    ['COMING_SOON', entry, 'Ingatkan Saya', false],
  ] as const)('in the list %s, case %#', (plpType, data, button, isVeiled) => {
    render(<ProductItemView data={data} plpType={plpType} />);
    expect(screen.getByRole('button', { name: button })).toBeOnTheScreen();
    expect(screen.queryByText('TERJUAL HABIS') !== null).toBe(isVeiled);
  });

  test('an inactive hit of a SKU search has no price and opens from the archive', () => {
    const onPress = jest.fn();
    render(<ProductItemView data={{ ...entry, isActive: false }} isSkuSearch onPress={onPress} />);
    // The press lands on the veil's label and rises to the card's touchable, so the veil must not
    // swallow it.
    fireEvent.press(screen.getByText('TIDAK TERSEDIA'));
    expect(onPress).toHaveBeenCalledWith('archive_A1');
    expect(screen.queryByTestId(/txtPriceFinal|btnAddToCart/)).toBeNull();
  });
});

// The third case expects 'cart' although the button says buy now: an event product's button
// reports through `onAddToCartPress`. The last expects undefined, as a sold-out sale calls nobody.
test.each<[ProductUi, { type?: ProductType; isFromPlp?: boolean }, string, string | undefined]>([
  [{ isStockAvailable: true, isEvent: true }, { isFromPlp: true }, '+ Keranjang', 'cart'],
  [{ isStockAvailable: false }, {}, 'Ingatkan Saya', 'remind'],
  [{ isEvent: true }, {}, 'Beli Sekarang', 'cart'],
  [{ event: { stockType: 'AVAILABLE' } }, { type: ProductType.FLASH_SALE }, 'Beli Sekarang', 'buy'],
  [{ event: { stockType: 'SOLD_OUT' } }, { type: ProductType.FLASH_SALE }, 'Terjual Habis', undefined],
])('ProductView of %j with %j offers "%s"', (data, props, name, expected) => {
  let called: string | undefined;
  // Records which callback ran and ignores its arguments, so these cases check the routing and not
  // the ids.
  const note = (action: string) => () => {
    called = action;
  };
  render(
    <ProductView
      {...props}
      data={data}
      onAddToCartPress={note('cart')}
      onRemindMePress={note('remind')}
      onPressBuyNow={note('buy')}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name }));
  expect(called).toBe(expected);
});
