import { amount, flag, id, list, needed, number, optional, type Reader, record, text } from './readers';

test.each([
  [150_000, 150_000],
  ['150000', 150_000],
  ['150000.00', 150_000],
  ['150000.0000', 150_000],
  [null, undefined],
  ['', undefined],
  ['150.000', 'unreadable'],
  ['1.500.000', 'unreadable'],
  ['Rp150000', 'unreadable'],
  [{ amount: 1 }, 'unreadable'],
])('the amount %j reads as %j', (sent, expected) => {
  const orThrow: Reader<unknown> = (value) => {
    try {
      return amount(value);
    } catch {
      return 'unreadable';
    }
  };
  expect(orThrow(sent)).toBe(expected);
});

test('a flag may come as the database holds it, and an id goes back as it came', () => {
  expect([true, 1, '1', false, 0, '0', null, 'x'].map(flag)).toEqual([
    ...[true, true, true],
    ...[false, false, false],
    ...[undefined, undefined],
  ]);
  expect(['014', 14].map(id)).toEqual(['014', 14]);
  expect(() => id('')).toThrow();
});

test('a bad value costs the nearest entry or optional record, and a blank field nothing', () => {
  const read = list(
    record({
      id: needed(number),
      name: text,
      isNew: flag,
      tags: list(text),
      price: optional(record({ top: needed(amount) })),
    }),
  );

  const blank = { id: 1, name: '', tags: [] };
  expect(read([null, 'x', {}, { id: null }, { id: '1' }])).toEqual([blank]);
  expect(read([{ id: 1, name: {}, isNew: 'x', tags: 'x', price: { top: 'x' } }])).toEqual([blank]);
  expect(read([{ id: 1, name: 5, isNew: false, tags: ['a', null, {}], price: { top: 9 } }])).toEqual([
    { id: 1, name: '5', isNew: false, tags: ['a'], price: { top: 9 } },
  ]);
  expect(read({})).toEqual([]);
  expect(() => record({ list: read })(null)).toThrow('no record');
});
