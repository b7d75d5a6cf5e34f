import { type FieldPolicy, InMemoryCache, type StoreObject, type TypePolicy } from '@apollo/client';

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

// Their ids repeat with other contents: a stock location's is shared by all products, a line's by all orders,
// and one SKU has another price on an event's card. Normalised, each would overwrite its namesakes.
const NOT_UNIQUE_BY_ID = [
  'ProductList',
  'ProductListStock',
  'ProductListBrand',
  'ProductListCategory',
  'ProductListColor',
  'ProductListLocation',
  'HomeParadeItem',
  'ProductVariant',
  'ProductVariantSku',
  'CheckoutStoreOption',
  'CheckoutStoreOptionSku',
  'OrderItem',
  'OrderStatus',
  'OrderStatusChoice',
  'OrderLog',
  'OrderLogStatus',
  'Province',
  'BranchContactGroup',
  'BranchContactDetail',
  'BranchOperationHour',
  'BranchOperationDay',
  'BranchAddress',
];

// They have no id, and operations pick different fields of them, which must add up.
const PARTS_OF_THEIR_PARENT = [
  'Color',
  'Weight',
  'ProductGroup',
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

const policyFor = (types: string[], policy: TypePolicy) =>
  Object.fromEntries(types.map((type) => [type, policy]));

export function createCache(): InMemoryCache {
  return new InMemoryCache({
    typePolicies: {
      ...policyFor(NOT_UNIQUE_BY_ID, { keyFields: false }),
      ...policyFor(PARTS_OF_THEIR_PARENT, { merge: true }),
      // Picked with its id and without.
      DepositOrder: { keyFields: false, merge: true },
      Cart: { fields: { items: { merge: false } } },
      ProductSKU: { fields: { stocks: mergeByBranch } },
      Query: {
        fields: {
          productById: { keyArgs: ['id'] },
          productBySKUId: { keyArgs: ['skuId', 'productListType'] },
          productByLegacyItemId: { keyArgs: ['id'] },
          allProductReviewsByProductId: offsetLimitPageination(),
          allProductFAQsByProductId: offsetLimitPageination(),
          allHistoryDepositActivities: offsetLimitPageination(),
          allProductSKUByComingSoon: offsetLimitPageination(),
          allProductSKUByLaunchingDate: offsetLimitPageination(),
          getProductList: { ...offsetLimitPageination(), keyArgs: everyArgumentButPage },
          allVideoShopping: { keyArgs: ['limit'] },
        },
      },
    },
  });
}
