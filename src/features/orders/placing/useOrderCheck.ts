import { useApolloClient } from '@apollo/client';
import type { AppError } from '@/core/errors/AppError';
import { useOperation } from '@/core/view-model/useOperation';
import { getFinalMemberPrice } from '@/features/cart/cartRules';
import { useReadCart } from '@/features/cart/useReadCart';
import {
  CurrentAuthenticatedMemberAddressDocument,
  CurrentAuthenticatedMemberDocument,
  type CurrentCartQuery,
  GetMemberAddressDocument,
  ValidateCheckoutVoucherDocument,
} from '@/graphql/generated/operations';
import type { MemberType } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import type { ShownGoods, ShownOrder } from '@/navigation/params/deposit';
import { isLate, timeSince } from '@/platform/clock';
import { withDeadline } from '@/platform/withDeadline';
import { destinationOf, isVoucherVerdict } from './orderRules';

export type OrderCheck = () => Promise<AppError | undefined>;

export const NOT_AS_SHOWN = 'NOT_AS_SHOWN';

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

/** For reading without a change to what open screens show. */
const ASIDE = { fetchPolicy: 'no-cache', isOneOff: true } as const;

/**
 * An order carries no expected total, and names its address and voucher by id and code. So the shop is asked for all
 * three before it. The check gives a refusal when one is no longer what the customer was shown. What has no timely
 * answer does not stop the order.
 */
export function useOrderCheck({ goods, address, voucher }: ShownOrder = { goods: [] }): OrderCheck {
  const client = useApolloClient();
  const readCart = useReadCart();
  const [readLegacyBook] = useOperation(CurrentAuthenticatedMemberAddressDocument, ASIDE);
  const [readBook] = useOperation(GetMemberAddressDocument, ASIDE);
  const [validateVoucher] = useOperation(ValidateCheckoutVoucherDocument, ASIDE);

  async function judgeGoods() {
    const cart = goods.length > 0 && (await readCart())?.data?.currentCart;
    const member = client.readQuery({
      query: CurrentAuthenticatedMemberDocument,
    })?.currentAuthenticatedMember;
    if (!cart || goods.every((each) => costsAsShown(each, cart, member?.memberType))) return undefined;
    return translate('cart.changed');
  }

  async function judgeAddress() {
    if (!address) return undefined;
    const list =
      'encodedId' in address
        ? (await readLegacyBook())?.data?.currentAuthenticatedMemberAddress
        : (await readBook())?.data?.getMemberAddress;
    if (!list || list.some((each) => destinationOf(each) === destinationOf(address))) return undefined;
    return translate('checkout.address_changed');
  }

  async function judgeVoucher() {
    if (!voucher) return undefined;
    const { data, error } = (await validateVoucher({ requestBody: voucher.request })) ?? {};
    const refusal = translate('checkout.voucher_changed');
    if (error) return isVoucherVerdict(error) ? error.message || refusal : undefined;
    const now = data?.validateCheckoutVoucher;
    const saving = now && (now.discountSkuPrice ?? 0) + (now.discountDeliveryPrice ?? 0);
    return saving != null && saving < voucher.discount ? refusal : undefined;
  }

  async function check(pressedAt: number): Promise<AppError | undefined> {
    const startedAt = Date.now();
    const answers = [judgeGoods(), judgeAddress(), judgeVoucher()].map((answer) =>
      withDeadline(answer, PATIENCE_MS).catch(() => undefined),
    );
    const message = (await Promise.all(answers)).find(Boolean);
    // The phone has stopped the app while the customer was away. Much may have changed, and no answer was late.
    if (timeSince(startedAt) > 2 * PATIENCE_MS) return check(pressedAt);
    if (message) return { code: NOT_AS_SHOWN, message };
    // Without a text, the button only waits to be pressed again.
    return isLate(pressedAt) ? {} : undefined;
  }
  return () => check(Date.now());
}
