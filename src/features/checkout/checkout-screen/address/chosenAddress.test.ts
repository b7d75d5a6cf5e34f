/*
 * Checks which address wins for different mixes of chosen and kept keys, and that two copies of
 * one address lead to the same destination.
 */
import { destinationOf } from '@/features/orders/placing/orderRules';
import type { MemberAddress } from '@/navigation/params/address';
import { chosenAddress } from './chosenAddress';

const address = (id: string, isPrimary = false) => ({ id, isPrimary }) as MemberAddress;
/**
 * The primary address stands last, so falling back to the first and falling back to the primary
 * give different ids.
 */
const book = [address('first'), address('second'), address('primary', true)];

it.each([
  { goesTo: 'primary' },
  { kept: 'second', goesTo: 'second' },
  { kept: 'deleted', goesTo: 'primary' },
  { kept: 'second', chosen: 'primary', goesTo: 'primary' },
  { kept: 'second', chosen: 'deleted', goesTo: 'first' },
])('%j', ({ chosen, kept, goesTo }) => {
  expect(chosenAddress(book, chosen, kept)?.id).toBe(goesTo);
});

it('takes an address from the cache for the one that the shop has answered', () => {
  // The two copies differ in field order and in isPrimary, and neither may affect the result.
  const answered = { id: 'first', receiver: 'Ratna', isPrimary: true } as MemberAddress;
  const cached = { receiver: 'Ratna', isPrimary: false, id: 'first' } as MemberAddress;
  expect(destinationOf(cached)).toBe(destinationOf(answered));
});
