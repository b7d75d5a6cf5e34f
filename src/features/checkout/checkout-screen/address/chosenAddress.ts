import type { DropshipAddress, SavedAddress } from '@/navigation/params/address';

export type CheckoutAddress = SavedAddress | DropshipAddress;

export const isDropshipAddress = (address: CheckoutAddress) => 'shipperName' in address;

export const addressKey = (address: SavedAddress) =>
  ('encodedId' in address ? address.encodedId : address.id) ?? '';

/**
 * When the chosen address has been deleted, the first takes its place, not the primary one. A choice kept from an
 * earlier checkout counts only while its address exists.
 */
export function chosenAddress<Address extends SavedAddress>(
  list: readonly Address[] = [],
  key?: string,
  keptKey?: string,
) {
  const find = (wanted?: string) => list.find((address) => addressKey(address) === wanted);
  return (key ? find(key) : (find(keptKey) ?? list.find(({ isPrimary }) => isPrimary))) ?? list[0];
}
