import type { SearchScreenParams } from '@/navigation/params/catalogue';
import { scopeLabelOf } from './searchRules';

const brand = { id: 7, name: 'Arunika' };

test.each<[SearchScreenParams, string]>([
  [{}, ''],
  [{ category: { id: 'laptop', name: 'Laptop' }, brand, type: 'Best Buy' }, 'Laptop'],
  [{ category: { id: '', name: 'Promo' }, brand }, 'Arunika'],
  [{ type: 'Coming Soon' }, 'Coming Soon'],
  [{ type: 'Just Arrived' }, ''],
  [{ type: 'Flash Sale', eventName: 'Kilat Sore' }, 'Kilat Sore'],
  [{ type: 'EVENT' }, ''],
])('a search opened with %j has the scope "%s"', (params, label) => {
  expect(scopeLabelOf(params)).toBe(label);
});
