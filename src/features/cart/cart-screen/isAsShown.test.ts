import type { CartMirrorLine } from '@/state/cart/cart';
import { isAsShown } from './isAsShown';

const line = (id: string, changes: Partial<CartMirrorLine> = {}, bottom = 150_000): CartMirrorLine => ({
  productSKU: { id, prices: [{ memberType: 'RETAIL_ONLINE', top: bottom, bottom }] },
  quantity: 1,
  selected: true,
  enabled: true,
  ...changes,
});
const unticked = { selected: false };

it.each<[change: string, current: CartMirrorLine[], expected: boolean]>([
  ['nothing', [line('ticked'), line('other', unticked)], true],
  ['a tick of the customer', [line('ticked', unticked), line('other')], true],
  ['a price that is not to be paid', [line('ticked'), line('other', unticked, 9_000)], true],
  ['the loss of a line that was not wanted', [line('ticked')], true],
  ['the loss of a wanted line', [line('other', unticked)], false],
  ['its stock', [line('ticked', { enabled: false, selected: false }), line('other', unticked)], false],
  ['its quantity', [line('ticked', { quantity: 2 }), line('other', unticked)], false],
  ['its price', [line('ticked', {}, 175_000), line('other', unticked)], false],
  ['a line from another device', [line('ticked'), line('other', unticked), line('new')], false],
])('after a change of %s', (_change, current, expected) => {
  expect(isAsShown([line('ticked'), line('other', unticked)], current)).toBe(expected);
});
