import { useApolloClient } from '@apollo/client';
import type { AppError } from '@/core/errors/AppError';
import { hasSameContent } from '@/core/view-model/connection';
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
import type { SavedAddress } from '@/navigation/params/address';
import type { ShownGoods, ShownOrder } from '@/navigation/params/deposit';
import { withDeadline } from '@/platform/withDeadline';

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

/** Becoming the primary address moves nothing. */
const isSameAddress = (one: SavedAddress, other: SavedAddress) =>
  hasSameContent({ ...one, isPrimary: undefined }, { ...other, isPrimary: undefined });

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
    if (!list || list.some((each) => isSameAddress(each, address))) return undefined;
    return translate('checkout.address_changed');
  }

  async function judgeVoucher() {
    if (!voucher) return undefined;
    const { data, error } = (await validateVoucher({ requestBody: voucher.request })) ?? {};
    const refusal = translate('checkout.voucher_changed');
    // Any other failure, such as a lost connection, says nothing about the voucher.
    if (error) return String(error.code).startsWith('VOUCHER_') ? error.message || refusal : undefined;
    const now = data?.validateCheckoutVoucher;
    const saving = now && (now.discountSkuPrice ?? 0) + (now.discountDeliveryPrice ?? 0);
    return saving != null && saving < voucher.discount ? refusal : undefined;
  }

  return async () => {
    const answers = [judgeGoods(), judgeAddress(), judgeVoucher()].map((answer) =>
      withDeadline(answer, PATIENCE_MS).catch(() => undefined),
    );
    const message = (await Promise.all(answers)).find(Boolean);
    return message ? { code: NOT_AS_SHOWN, message } : undefined;
  };
}
