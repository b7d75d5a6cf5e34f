/** The product records of the legacy REST API, as far as the application reads them. */

export interface RestProduct {
  readonly IDProduct: number;
  readonly Name: string;
  /** In kilograms. */
  readonly Weight: number | string;
  /** Out of ten. */
  readonly Rating: number;
  readonly Guarantee: string;
  /** HTML, like `Information`. */
  readonly Overview?: string | null;
  readonly Information?: string;
  readonly Video?: string | null;
  readonly guide_url?: string | null;
  readonly box_item?: unknown;
}

export interface RestImages {
  readonly medium?: readonly string[];
  readonly large?: readonly string[];
  readonly ori?: readonly string[];
}

export interface RestColor {
  readonly IDColor: number;
  readonly color: { readonly Name: string };
}

export interface RestStock {
  readonly IDBranch: number;
  readonly stock_item: number;
  readonly shortName?: string;
}

export interface RestItem {
  readonly IDItem: number;
  readonly IDProduct?: number;
  readonly IDColor?: number;
  readonly sku: string;
  readonly price: number;
  /** The product page sends 0 for "no discount"; lists send the price to pay. */
  readonly discount_price: number;
  readonly images?: RestImages;
  readonly product: RestProduct;
  readonly group?: { readonly name: string; readonly code: string } | null;
  readonly variants?: {
    readonly variant_1?: string | null;
    readonly variant_2?: string | null;
    readonly variant_color?: string | null;
  } | null;
}

export interface RestProductDetail extends RestItem {
  /** The product page's path on the web site. */
  readonly url: string;
  readonly color?: readonly RestColor[];
  readonly watched: boolean;
  readonly open_graph?: unknown;
  readonly volume?: unknown;
}

export interface ParadeEntry {
  readonly item: RestItem;
  readonly stock?: readonly RestStock[];
}

export interface ParadeSection {
  readonly title: string;
  readonly start: string;
  readonly start_time: string;
  readonly end: string;
  readonly end_time: string;
  readonly parade_items: readonly (Omit<ParadeEntry, 'item'> & { readonly item: RestItem | null })[];
}

/** An entry of the coming-soon and what's-new lists, which keep the product beside the item. */
export interface RestLaunchEntry extends Pick<RestProduct, 'Name' | 'Weight'> {
  readonly item: Omit<RestItem, 'product'>;
  readonly stock?: readonly RestStock[];
  readonly launching_date?: string | null;
  readonly createdAt?: string;
}

/** What the SKU converter takes, and what it answers. */
export interface SkuCodes {
  readonly codes: readonly string[];
}

export type ItemIdsBySku = Readonly<Record<string, number | undefined>>;
