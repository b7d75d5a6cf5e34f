import { categoryTrail } from '../context/categoryTrail';
import type { CategoryNode, FilterChoice } from '../context/FilterData';
import {
  brandChips,
  categoryChips,
  colorChips,
  NOTHING_PENDING,
  parseBound,
  toggleBrand,
  toggleStock,
} from './pendingFilter';

const node = (id: string, ...children: CategoryNode[]): CategoryNode => ({
  id,
  name: id,
  path: id,
  children,
});
const choices = (ids: string) =>
  ids
    .split(' ')
    .filter(Boolean)
    .map((id) => node(id));
const idsOf = (list: readonly FilterChoice[]) => list.map(({ id }) => id).join(' ');

test.each([
  ['', 'all a b c d', 'a b c d e'],
  ['f b', 'f b a c d', 'b f a c d'],
  ['g f e d c b', 'g f e d c b', 'g f e d c b'],
])('chips with "%s" pending', (pending, brands, colors) => {
  expect(idsOf(brandChips(choices('all a b c d e f g'), choices(pending)))).toBe(brands);
  expect(idsOf(colorChips(choices('a b c d e f g'), choices(pending)))).toBe(colors);
});

test.each([
  ['a b c d e f', { name: '', path: 'f' }, 'a b c d e'],
  ['a b c d e f', node('deep'), 'deep a b c d'],
  ['a', node('a'), 'a'],
])('category chips of "%s" with %j pending', (offered, pending, chips) => {
  expect(idsOf(categoryChips(choices(offered), pending))).toBe(chips);
});

test.each([
  ['a b', 'all', 'all'],
  ['all', 'a', 'a'],
  ['a', 'b', 'a b'],
  ['a b', 'a', 'b'],
])('with "%s" chosen, a tap on "%s" leaves "%s"', (before, tapped, after) => {
  const pending = toggleStock({ ...NOTHING_PENDING, stocks: choices(before) }, node(tapped));
  expect([idsOf(pending.stocks), pending.showSkuReady]).toEqual([after, true]);
  expect(idsOf(toggleBrand(choices(before), node(tapped)))).toBe(after);
});

test.each([
  ['Rp1.500.000', 1_500_000],
  ['Rp', 0],
  ['99999999999999999999999', 2_000_000_000],
])('the price "%s"', (text, bound) => expect(parseBound(text)).toBe(bound));

test.each([
  ['b', 'b'],
  ['b21', 'b b2 b21'],
  ['b211', ''],
])('the way to the category "%s" is "%s"', (wanted, trail) => {
  const tree = [node('a', node('a1')), node('b', node('b1'), node('b2', node('b21', node('b211'))))];
  expect(idsOf(categoryTrail(tree, ({ id }) => id === wanted))).toBe(trail);
});
