/*
 * Turns REST product entries into `ProductUi` for the cards, or into `ProductListEntry` for
 * screens that expect the GraphQL list. `fromItem` supplies identity, name and prices, `stockNear`
 * picks the branches that count for the selected group, and the two `ProductUi` converters combine
 * them with what their own list adds.
 */
import dayjs from 'dayjs';
import { BRANCH_ONLINE, NO_IMAGE } from '@/config/constants';
import { calculateDiscount } from '@/i18n/money';
import type { BranchStockEntry, DiscoveryEntry, ProductListEntry, ProductUi } from './ProductUi';
import { composeName, hasPieces, pricesOf } from './productRules';

type Item = Partial<NonNullable<DiscoveryEntry['item']>>;
type Group = { branches: readonly { id: number }[] } | null;

interface ParadeEntry {
  item?: (Item & { product?: { Name: string } }) | null;
  stock?: readonly BranchStockEntry[];
}

function stockNear(stock: readonly BranchStockEntry[], group: Group | undefined) {
  // Without a group no branch can be judged, so the product counts as available even when its
  // counts are 0.
  if (!group?.branches.length) return { closestStocks: [], isStockAvailable: true };
  const isOnline = ({ IDBranch }: BranchStockEntry) => IDBranch === BRANCH_ONLINE;
  const isInGroup = ({ IDBranch }: BranchStockEntry) => group.branches.some(({ id }) => id === IDBranch);
  // The online warehouse is taken whether or not the group names it, and is left out of the second
  // filter so that it is not listed twice.
  const closestStocks = [
    ...stock.filter(isOnline),
    ...stock.filter((entry) => !isOnline(entry) && isInGroup(entry)),
  ];
  return { closestStocks, isStockAvailable: closestStocks.some(hasPieces) };
}

/**
 * The group's name wins over the entry's own; a missing item still gives empty ids and the
 * placeholder image.
 */
const fromItem = (item: Item | null | undefined, ownName: string | undefined): ProductUi => ({
  id: String(item?.IDItem ?? ''),
  skuId: item?.sku ?? '',
  name: item?.group ? composeName(item.group) : ownName,
  imageUrl: item?.images?.large?.[0] || NO_IMAGE.large,
  ...pricesOf(item?.price, item?.discount_price),
  productGroup: item?.group,
  variants: item?.variants,
});

export const fromParadeToProductUi = ({ item, stock }: ParadeEntry, group?: Group): ProductUi => ({
  ...fromItem(item, item?.product?.Name),
  ...stockNear(stock ?? [], group),
});

/** Empty when no date was ever set, absent once it has passed. */
function launchingDateOf(arrival: string | null | undefined) {
  if (!arrival) return '';
  return dayjs(arrival).isAfter(dayjs()) ? arrival : undefined;
}

export function fromComingSoonToProductUi(
  { item, Name, QuickOverview }: DiscoveryEntry,
  group?: Group,
  tagComingSoon = true,
): ProductUi {
  const stock = item?.stock ?? [];
  const launchingDate = launchingDateOf(item?.estimated_arrive_date);
  const { closestStocks, isStockAvailable } = stockNear(stock, group);
  // With stock listed, a date still ahead makes the entry unavailable, while an empty one does
  // not. Without stock, only undefined counts as available, that is a date that has passed.
  return {
    ...fromItem(item, Name),
    description: QuickOverview,
    launchingDate,
    closestStocks,
    isStockAvailable: stock.length > 0 ? isStockAvailable && !launchingDate : launchingDate === undefined,
    tagComingSoon,
    tagNew: !tagComingSoon,
  };
}

/** Lets a screen that was written for the GraphQL list draw the REST one. */
export function toProductListEntry({ item, Name }: DiscoveryEntry): ProductListEntry {
  const top = item?.price ?? 0;
  // With `||`, a discount price of 0 means none: 1000 and 0 give a `bottom` of 1000.
  const bottom = item?.discount_price || top;
  // Stocks, badge, active and watched are constants, not read from the entry.
  return {
    id: item?.sku ?? '',
    legacyId: item?.IDItem ?? 0,
    group: item?.group ?? { name: Name, code: null },
    imageUrl: item?.images?.large?.[0] ?? null,
    price: { top, bottom, discount: `${calculateDiscount(top, bottom).discount}%` },
    variants: {
      variant1: item?.variants?.variant_1 ?? null,
      variant2: item?.variants?.variant_2 ?? null,
      variantColor: item?.variants?.variant_color ?? null,
    },
    stocks: [],
    badge: null,
    isActive: true,
    isWatched: false,
  };
}
