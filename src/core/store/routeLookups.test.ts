import type { NavRoute } from './nav';
import { calculatePopCount, findRouteFromState, getCurrentRouteFromState } from './routeLookups';

const route = (routeName: string, key = routeName): NavRoute => ({ routeName, key });
const tabs = { ...route('TabBarScreen'), index: 1, routes: [route('BERANDA'), route('KERANJANG')] };
const state = {
  index: 3,
  routes: [tabs, route('Deposit', 'lower'), route('Deposit', 'upper'), route('Pay')],
};

it('finds the deepest active route', () => {
  expect(getCurrentRouteFromState({ index: 0, routes: [tabs] })?.routeName).toBe('KERANJANG');
  expect(getCurrentRouteFromState(state)?.routeName).toBe('Pay');
  expect(getCurrentRouteFromState({ index: 2, routes: [tabs] })).toBeUndefined();
  expect(getCurrentRouteFromState(undefined)).toBeUndefined();
});

it.each([
  ['Pay', 0, 'Pay'],
  ['Deposit', 1, 'upper'],
  ['BERANDA', 3, 'TabBarScreen'],
  ['Missing', -1, undefined],
])('finds %s under %i routes', (wanted, count, key) => {
  const isWanted = (name: string) => name === wanted;
  expect(calculatePopCount(state, isWanted)).toBe(count);
  expect(findRouteFromState(state, isWanted)).toBe(state.routes.find((each) => each.key === key));
});
