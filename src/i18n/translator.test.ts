/*
 * Looks up real rows of the table, so rewording one of them fails here too. The tests cover nested
 * keys, placeholders, and what comes back for a key that names no text.
 */
import { Translator, translate, translateDynamic, translateOrFallback } from './translator';

test('finds texts at every depth and fills their placeholders', () => {
  expect(translate('batal')).toBe('Batal');
  // A `qty` of 0 must print as "0", since only an absent value leaves a gap. Values without a
  // placeholder are ignored.
  expect(Translator.t('shipping_method.total', { qty: 0, weight: 1.5, unused: 1 })).toBe(
    'Total Produk (0 pcs · 1.5 kg)',
  );
  expect(translate('deposit_pin.modal.verification_code_send_out_timer', { timer: '59:59' })).toBe(
    'Sisa Waktu 59:59',
  );
});

test('puts values in literally, and leaves a gap for an absent one', () => {
  // In a plain replacement string "$&" would stand for the matched text. A placeholder that
  // arrives inside a value is not filled in either.
  expect(translate('detail_product.writen_by', { name: '$& {{date}}', date: null })).toBe(
    'Ditulis $& {{date}}, ',
  );
});

// "constructor" exists on every plain object by inheritance, so only the table's own keys may
// count.
test.each(['history.status.1', 'error', 'constructor', 'Stok {{total}}'])(
  '%p names no text and comes back unchanged',
  (key) => {
    expect(translateDynamic(key, { total: 1 })).toBe(key);
  },
);

test('a key that is not a text gives the empty text', () => {
  expect(translateOrFallback(undefined)).toBe('');
  expect(translateDynamic(404)).toBe('');
});

test('a wrong key fails the type check, and is marked if it slips through', () => {
  // @ts-expect-error The table has no such row.
  expect(translate('error.no_such_row')).toBe('[missing "error.no_such_row" translation]');
});
