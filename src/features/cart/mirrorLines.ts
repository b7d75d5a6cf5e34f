import { canonicalStringify } from '@apollo/client/utilities';
import { shallowEqual } from 'react-redux';
import type { CurrentCartQuery } from '@/graphql/generated/operations';
import type { CartItemInput } from '@/graphql/generated/schema';
import { type CartMirrorLine, toServerLines } from '@/state/cart/cart';

type Lines = readonly CartMirrorLine[];

/** A field that is absent or null leaves the line's value as it is. */
export interface CartLineChange {
  skuId: string;
  quantity?: number | null;
  selected?: boolean | null;
  enabled?: boolean | null;
}

const lineOf = (lines: Lines, skuId: string) => lines.find((line) => line.productSKU.id === skuId);

/**
 * The server's lines with the mirror's marks. An unchanged line stays the same record, so its row is not redrawn.
 * @param awaited by SKU id, quantities that go before the server's
 */
export function withServerLines(
  mirror: Lines,
  items: CurrentCartQuery['currentCart']['items'],
  awaited?: ReadonlyMap<string, { quantity: number }>,
): Lines {
  return toServerLines(items).map((item) => {
    const known = lineOf(mirror, item.productSKU.id);
    const { IDItem, IDSKU, selected = true, enabled = true } = known ?? {};
    const quantity = awaited?.get(item.productSKU.id)?.quantity ?? item.quantity;
    const line = { ...item, quantity, IDItem, IDSKU, selected, enabled };
    return known && canonicalStringify(known) === canonicalStringify(line) ? known : line;
  });
}

/** The answer may have reached the mirror through the cache already, so its quantity counts where it has one. */
export function withAddedItem(
  mirror: Lines,
  item: CartItemInput,
  answered: readonly { id: string; quantity: number | null }[],
): Lines {
  const known = lineOf(mirror, item.productSKU.id);
  if (!known) return [...mirror, item];
  const quantity = answered.find(({ id }) => id === known.id)?.quantity ?? known.quantity + item.quantity;
  return withChange(mirror, { skuId: item.productSKU.id, quantity, enabled: true, selected: true });
}

export function withChange(mirror: Lines, { skuId, quantity, selected, enabled }: CartLineChange): Lines {
  return mirror.map((line) => {
    if (line.productSKU.id !== skuId) return line;
    const changed = {
      ...line,
      quantity: quantity ?? line.quantity,
      selected: selected ?? line.selected,
      enabled: enabled ?? line.enabled,
    };
    return shallowEqual(changed, line) ? line : changed;
  });
}
