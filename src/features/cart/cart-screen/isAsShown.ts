import type { MemberType } from '@/graphql/generated/schema';
import type { CartMirrorLine } from '@/state/cart/cart';
import { getFinalMemberPrice, selectedLines } from '../cartRules';

type Lines = readonly CartMirrorLine[];

const sameSku = (lines: Lines, { productSKU }: CartMirrorLine) =>
  lines.find((line) => line.productSKU.id === productSKU.id);

/** Whether going on would buy what the customer has seen: the same goods, as many, and at the same prices. */
export function isAsShown(shown: Lines, current: Lines, memberType?: MemberType | null): boolean {
  const priceOf = ({ productSKU }: CartMirrorLine) => getFinalMemberPrice(productSKU.prices, memberType);
  return (
    selectedLines(shown).every((line) => sameSku(current, line)?.enabled) &&
    selectedLines(current).every((line) => {
      const before = sameSku(shown, line);
      return before?.quantity === line.quantity && priceOf(before) === priceOf(line);
    })
  );
}
