import { defaultDataIdFromObject, type FieldPolicy, InMemoryCache, type StoreObject } from '@apollo/client';
import { isRecord } from '@/core/errors/isRecord';
import type { FieldNames } from '@/graphql/generated/schema';

// Apollo ignores a policy under a name that the schema lacks, so the compiler checks every one.
type TypeName = keyof FieldNames;
type FieldPolicies = { [Name in TypeName]?: { fields: { [Field in FieldNames[Name]]?: unknown } } };

interface Connection {
  edges?: unknown[];
  pageInfo?: unknown;
}

/** Page 1 replaces the entry. A later page is appended, and keeps nothing but `edges` and `pageInfo`. */
function offsetLimitPageination(): FieldPolicy<Connection | null> {
  return {
    keyArgs: ['id', 'limit', 'productListType'],
    merge(existing, incoming, { args }) {
      if (!existing || !incoming || (args?.page ?? 1) <= 1) return incoming;
      return { edges: [...(existing.edges ?? []), ...(incoming.edges ?? [])], pageInfo: incoming.pageInfo };
    },
  };
}

const everyArgumentButPage: FieldPolicy['keyArgs'] = (args) =>
  Object.keys(args ?? {})
    .filter((name) => name !== 'page')
    .sort();

// Only these are known to have unique ids. Others repeat theirs with other contents: a stock location's is
// shared by all products, a line's by all orders, and one SKU has another price on an event's card.
const NORMALISED = new Set<string | undefined>([
  'Product',
  'ProductSKU',
  'ProductReview',
  'Cart',
  'CartItem',
  'Member',
  'MemberAddress',
  'LegacyMemberAddress',
  'LegacyBranch',
  'Branch',
  'Order',
  'DepositActivity',
] satisfies TypeName[]);

// They are stored inside their parent, and operations pick different fields of them, which must add up.
const PARTS_OF_THEIR_PARENT: TypeName[] = [
  'Color',
  'Weight',
  'ProductGroup',
  'DepositOrder',
  'OrderDetail',
  'OrderPickupInformation',
  'OrderTotalInformation',
  'OrderPaymentInformation',
  'OrderBankTransfer',
  'OrderUniqueCode',
];

/** Setting a reminder answers with two fields of each stock record; the others stay. */
const mergeByBranch: FieldPolicy<readonly StoreObject[]> = {
  merge: (existing, incoming) =>
    incoming?.map((stock) => ({
      ...existing?.find(({ branchId }) => branchId === stock.branchId),
      ...stock,
    })),
};

const IDENTIFYING_FIELDS = ['id', 'memberType', 'value'];

function overlay(existing: unknown, incoming: unknown): unknown {
  if (Array.isArray(incoming)) {
    const isSameList = Array.isArray(existing) && existing.length === incoming.length;
    return isSameList ? incoming.map((entry, index) => overlay(existing[index], entry)) : incoming;
  }
  if (!isRecord(existing) || !isRecord(incoming)) return incoming;
  const differs = (name: string) => name in existing && name in incoming && existing[name] !== incoming[name];
  if (IDENTIFYING_FIELDS.some(differs)) return incoming;
  const fields = Object.entries(incoming).map(([name, value]) => [name, overlay(existing[name], value)]);
  return { ...existing, ...Object.fromEntries(fields) };
}

/**
 * The cart, the product page and its related products each pick other fields of these lists. Were one answer
 * to replace another's, whoever follows that one would find it incomplete and ask again, for ever.
 */
const mergeByPosition: FieldPolicy = { merge: overlay };

export function createCache(): InMemoryCache {
  return new InMemoryCache({
    // A null id arrives blank, and would make one record of all that lack theirs.
    dataIdFromObject: (object, context) =>
      NORMALISED.has(object.__typename) && object.id !== '' && defaultDataIdFromObject(object, context),
    typePolicies: {
      ...Object.fromEntries(PARTS_OF_THEIR_PARENT.map((type) => [type, { merge: true }])),
      Cart: { fields: { items: { merge: false } } },
      ProductSKU: { fields: { stocks: mergeByBranch, images: mergeByPosition, prices: mergeByPosition } },
      Product: { fields: { variants: mergeByPosition } },
      Query: {
        fields: {
          productById: { keyArgs: ['id'] },
          productBySKUId: { keyArgs: ['skuId', 'productListType'] },
          productByLegacyItemId: { keyArgs: ['id'] },
          // By rating too: two pages of one product may be open, each with its own filter.
          allProductReviewsByProductId: { ...offsetLimitPageination(), keyArgs: everyArgumentButPage },
          allProductFAQsByProductId: offsetLimitPageination(),
          allHistoryDepositActivities: offsetLimitPageination(),
          allProductSKUByComingSoon: offsetLimitPageination(),
          allProductSKUByLaunchingDate: offsetLimitPageination(),
          allOrders: { ...offsetLimitPageination(), keyArgs: everyArgumentButPage },
          getProductList: { ...offsetLimitPageination(), keyArgs: everyArgumentButPage },
          allVideoShopping: { keyArgs: ['limit'] },
        },
      },
    } satisfies FieldPolicies,
  });
}
