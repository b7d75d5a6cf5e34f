/*
 * Sends the generated GraphQL operations to the sandbox shop over real HTTP and checks what the
 * catalogue answers. `ask` prints a typed document, posts it and unwraps the data, while `list`
 * and `product` narrow that to the two queries used most. SKU codes, event keys and deal ids are
 * imported from the shop's own catalogue modules, so a changed sample there changes what is asked
 * here. Prices, branch ids and variant codes are written out in the expectations and have to be
 * kept in step with that data by hand.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { setUpSandbox } from '@test/sandbox';
import { type ExecutionResult, print } from 'graphql';
import * as Operations from '@/graphql/generated/operations';
import { DEAL_SKUS, dealId, EVENT_KEYS } from '../shop/catalogue/events';
import { requireSku, SKUS } from '../shop/catalogue/products';
import { SAMPLE_SKUS } from '../shop/catalogue/samples';
import { demoMember } from '../shop/members';
import { issueTokens } from '../shop/tokens';

const sandbox = setUpSandbox();

/**
 * Turns a GraphQL failure into a rejected promise. The error message is the JSON of the whole
 * `errors` array, which lets a test match a code such as NOT_FOUND as a substring with `toThrow`.
 */
async function ask<Data, Variables>(
  document: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  headers: Record<string, string> = {},
): Promise<Data> {
  const response = await fetch(`${sandbox.shop.origin}/graphql/v3`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...headers },
    body: JSON.stringify({ query: print(document), variables }),
  });
  const { data, errors }: ExecutionResult<Data> = await response.json();
  // An answer that carries both data and errors counts as failed too, so a test never goes on with
  // half an answer.
  if (errors || !data) throw new Error(JSON.stringify(errors));
  return data;
}

const list = async (variables: Operations.GetProductListQueryVariables, headers?: Record<string, string>) =>
  (await ask(Operations.GetProductListDocument, variables, headers)).getProductList;

const product = async (skuId: string, eventId?: string) =>
  (await ask(Operations.ProductBySkuIdDocument, { skuId, eventId })).productBySKUId;

it('gives every SKU its own ids and every sample a complete product page', async () => {
  for (const key of ['id', 'legacyId', 'slug'] as const) {
    // A set drops duplicates, so its size equals the number of SKUs only when no two of them share
    // the value.
    expect(new Set(SKUS.map((sku) => sku[key])).size).toBe(SKUS.length);
  }
  for (const id of Object.values(SAMPLE_SKUS)) {
    // The code is asked for with a prefix but expected back without it, so the lookup has to
    // accept the prefixed form and still lead to the product that holds the plain id.
    expect((await product(`archive_${id}`))?.skus.map((sku) => sku.id)).toContain(id);
  }
  await expect(product('UNKNOWN')).rejects.toThrow('NOT_FOUND');
});

it('filters, sorts and pages a list, and keeps the other choices on offer', async () => {
  const search = {
    path: 'dapur',
    brand: 'brand-dapurra;brand-fajarro',
    minPrice: 200_000,
    maxPrice: 700_000,
    productListSort: 'PRICE_ASC',
    isShowMainFilter: true,
  } as const;
  // No page size is sent, so the three pages have the default length. The matching SKUs must fill
  // more than two of those pages and fit in three, or the `hasNextPage` check below fails.
  const pages = await Promise.all([1, 2, 3].map((page) => list({ ...search, page })));
  const cards = pages.flatMap((page) => page.edges);
  // A card without a price counts as 0, which lies outside the range and so fails the price
  // comparison instead of slipping through.
  const prices = cards.map((card) => card.price?.bottom ?? 0);

  // A card repeated on two pages, or lost between them, makes the number of distinct ids smaller
  // than the total.
  expect(new Set(cards.map((card) => card.id)).size).toBe(pages[0]?.pageInfo?.total);
  expect(pages.map((page) => page.pageInfo?.hasNextPage)).toEqual([true, true, false]);
  // The expected list is made from the received prices. One price outside 200,000 to 700,000 makes
  // it shorter, and one out of order makes it differ in sequence. `filter` returns a new array, so
  // the sort leaves `prices` as it was received.
  expect(prices).toEqual(
    prices.filter((price) => price >= 200_000 && price <= 700_000).sort((a, b) => a - b),
  );
  // The first word of a group name stands for the brand in this data. Comparing sets demands both
  // brands: cards of only one of them would fail.
  expect(new Set(cards.map((card) => card.group?.name.split(' ')[0]))).toEqual(
    new Set(['Dapurra', 'Fajarro']),
  );
  // `tirtava` is not among the brands searched for, yet it must be offered: the brand filter may
  // not narrow its own choices.
  expect(pages[0]?.mainFilter?.brand.map((brand) => brand.path)).toEqual(
    expect.arrayContaining(['all', 'tirtava']),
  );
  expect(pages[0]?.mainFilter?.category.map((category) => category.path)).toEqual(['home-appliance']);
});

it('shows the stock of the selected branch group and the price of the member', async () => {
  const search = { keyword: SAMPLE_SKUS.onlyInBandung, isReadyStock: true };
  const { accessToken } = issueTokens(sandbox.shop, demoMember(sandbox.shop, 'dealer'));
  // The same search is sent with and without headers, so the branch and the token are all that can
  // make the two answers differ.
  const inBandung = await list(search, {
    'x-client-selected-branch-id': 'br-bandung',
    authorization: `Bearer ${accessToken}`,
  });

  expect((await list(search)).edges).toEqual([]);
  // The dealer pays 31,200 less than the top price of 780,000, which is 4 percent. `toMatchObject`
  // also compares array lengths, so there must be exactly one card with exactly two stock entries.
  expect(inBandung.edges).toMatchObject([
    {
      price: { top: 780_000, bottom: 748_800 },
      stocks: [{ type: 'SOLD_OUT' }, { initial: 'BDG', type: 'AVAILABLE' }],
    },
  ]);
});

it('lists an inactive SKU only for its own code', async () => {
  // The name must find nothing at all, so no active SKU may match this product name either.
  expect((await list({ keyword: requireSku(SAMPLE_SKUS.inactive).product.name })).edges).toEqual([]);
  expect((await list({ keyword: SAMPLE_SKUS.inactive })).edges).toMatchObject([{ isActive: false }]);
});

it('leaves missing combinations out of the variant tree', async () => {
  // The 12GB branch must hold 256GB alone. Because array lengths are compared, a 128GB option
  // without SKUs would fail here, and so would SKUs placed on the upper level.
  expect((await product(SAMPLE_SKUS.twoLevels))?.variants[0]?.options).toMatchObject([
    { value: '8GB', skus: [], options: [{ value: '128GB' }, { value: '256GB' }] },
    {
      value: '12GB',
      skus: [],
      options: [{ value: '256GB', skus: [{ id: 'TVVB03BK' }, { id: 'TVVB03BL' }] }],
    },
  ]);
});

it('offers a deal only with its id, and sells it only while it runs and lasts', async () => {
  const { getEvent } = await ask(Operations.GetEventDocument, {
    key: EVENT_KEYS.flashRunning,
    isShowDetail: true,
  });
  // The deal id is read from the link on the first card of the event, so that first card has to
  // belong to the same product as `DEAL_SKUS.open`.
  const eventId = getEvent.edges[0]?.appScreen?.value?.eventId ?? '';
  const check = async (id: string) =>
    (await ask(Operations.ValidateCheckoutSpecialEventDocument, { requestBody: { eventId: id } }))
      .validateCheckoutSpecialEvent.isValid;

  // The same SKU is read without and with the deal id, and only the second answer may carry the
  // event price.
  expect((await product(DEAL_SKUS.open))?.event).toBeNull();
  expect((await product(DEAL_SKUS.open, eventId))?.event).toMatchObject({ price: 75_000 });
  expect(await check(eventId)).toBe(true);
  // A finished event is answered with false, whereas a sold-out deal in a running event is
  // answered with an error.
  expect(await check(dealId(EVENT_KEYS.flashFinished, DEAL_SKUS.open))).toBe(false);
  await expect(check(dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.soldOut))).rejects.toThrow(
    'SPECIAL_EVENT_STOCK_EMPTY',
  );
});

it('refuses a second reminder for the same branch and address', async () => {
  const requestBody = { id: SAMPLE_SKUS.soldOut, email: 'tamu@example.com', branchIds: ['br-bandung'] };
  // Both calls send the same body. The first one stores the reminder in the shop, which is what
  // makes the second one fail, so their order matters.
  const remind = () => ask(Operations.AddProductSkuToRemindMeDocument, { requestBody });

  expect((await remind()).addProductSKUToRemindMe.stocks).toContainEqual({
    branchId: 'br-bandung',
    isReminded: true,
  });
  await expect(remind()).rejects.toThrow('terdaftar');
});

it('answers the remaining catalogue reads in the shape of the schema', async () => {
  const sku = requireSku(SAMPLE_SKUS.mixedStock);
  // `ask` throws on any GraphQL error, so getting past this line already shows that each operation
  // was accepted and answered.
  const answers = await Promise.all([
    ask(Operations.GetCategoryListDocument, {}),
    ask(Operations.GetParadeDocument, { productListType: 'LIMITED_DEAL' }),
    ask(Operations.AllProductSkuByComingSoonDocument, {}),
    ask(Operations.AllProductSkuByLaunchingDateDocument, { launchingDateType: 'WHATS_NEW' }),
    ask(Operations.ProductDetailAdditionalDocument, { skuId: sku.id }),
    ask(Operations.ProductByIdDocument, { id: sku.product.id }),
    ask(Operations.ProductByLegacyItemIdDocument, { productByLegacyItemIdId: sku.legacyId }),
    ask(Operations.GetStockGroupBySkuIdDocument, { getStockGroupBySkuIdId: sku.id }),
    ask(Operations.GetCheckoutStockInfoBySkuIdDocument, { checkoutStockInfoBySkuIdId: sku.id }),
  ]);

  // `JSON.stringify` writes no spaces, so this text finds an empty connection at any depth of any
  // answer.
  expect(JSON.stringify(answers)).not.toContain('"edges":[]');
});
