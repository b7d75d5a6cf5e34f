import type { ProductListDataFragment } from '@/graphql/generated/operations';
import type { AppScreen, EventStockType } from '@/graphql/generated/schema';
import type { RestItem } from '@/state/product/restProduct';

type Text = string | null;

/** Both APIs' spellings. `ProductView` reads the first, `ProductSimpleView2` the second. */
export interface ProductVariantTexts {
  variant_1?: Text;
  variant_2?: Text;
  variant_color?: Text;
  variant1?: Text;
  variant2?: Text;
  variantColor?: Text;
}

export interface BranchStockEntry {
  readonly IDBranch: number;
  /** Absent for a stock without limit. */
  readonly stock_item?: number | null;
  readonly shortName?: string;
}

/** The record that the cards draw, whichever API the product came from. */
export interface ProductUi {
  id?: string;
  skuId?: string;
  name?: string;
  description?: Text;
  imageUrl?: Text;
  priceFinal?: string;
  priceNormal?: string;
  /** Whole percent. The home's limited deals pass the server's figure as text. */
  discount?: number | string;
  isStockAvailable?: boolean;
  /** The online warehouse first, then the selected group's branches. */
  closestStocks?: readonly BranchStockEntry[];
  variants?: ProductVariantTexts | null;
  productGroup?: { name?: Text; code?: Text } | null;
  isActive?: boolean;
  isEvent?: boolean;
  event?: {
    stockPercent?: number | null;
    stockType?: EventStockType | null;
    stockTypeText?: Text;
    eventLegacyId?: number | null;
  } | null;
  appScreen?: AppScreen | null;
  tagBestSeller?: boolean;
  tagComingSoon?: boolean;
  tagNew?: boolean;
  launchingDate?: string;
  isWatched?: boolean;
}

/** A listed SKU. Only the event and watchlist queries select `isAvailable`. */
export type ProductListEntry = ProductListDataFragment & { isAvailable?: boolean };

/** An entry of the REST what's-new and just-arrived lists. */
export interface DiscoveryEntry {
  readonly Name: string;
  readonly QuickOverview?: string;
  readonly item?: Omit<RestItem, 'product'> & {
    readonly estimated_arrive_date?: Text;
    readonly stock?: readonly BranchStockEntry[];
  };
}
