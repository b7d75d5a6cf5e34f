import { useApolloClient } from '@apollo/client';
import type { AppError } from '@/core/errors/AppError';
import { getFinalMemberPrice } from '@/features/cart/cartRules';
import { useReadCart } from '@/features/cart/useReadCart';
import { CurrentAuthenticatedMemberDocument, type CurrentCartQuery } from '@/graphql/generated/operations';
import type { MemberType } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import type { ShownGoods } from '@/navigation/params/deposit';
import { withDeadline } from '@/platform/withDeadline';

export type PriceCheck = () => Promise<AppError | undefined>;

export const PRICE_CHANGED = 'PRICE_CHANGED';

const PATIENCE_MS = 5000;

/** The price shown may be a store's own. It then need not be the cart's, as long as that one is unchanged. */
function costsAsShown(
  { productSKU, price }: ShownGoods,
  { items }: CurrentCartQuery['currentCart'],
  memberType?: MemberType | null,
): boolean {
  const now = items.find((line) => line.productSKU?.id === productSKU?.id)?.productSKU;
  if (!now) return false;
  const cost = getFinalMemberPrice(now.prices, memberType);
  return cost === price || cost === getFinalMemberPrice(productSKU?.prices, memberType);
}

/**
 * An order carries no expected total, so the shop's cart is read before it. The check gives a refusal when the goods
 * have another price there than the customer was shown, or have gone. Without a timely answer, the order goes on.
 */
export function usePriceCheck(goods: readonly ShownGoods[] = []): PriceCheck {
  const client = useApolloClient();
  const readCart = useReadCart();

  return async () => {
    const answer = await withDeadline(readCart(), PATIENCE_MS).catch(() => undefined);
    const cart = answer?.data?.currentCart;
    const member = client.readQuery({
      query: CurrentAuthenticatedMemberDocument,
    })?.currentAuthenticatedMember;
    if (!cart || goods.every((each) => costsAsShown(each, cart, member?.memberType))) return undefined;
    return { code: PRICE_CHANGED, message: translate('cart.changed') };
  };
}
