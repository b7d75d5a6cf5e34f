/** An order as the legacy REST API writes it. */
export interface LegacyOrder {
  invoice_code: string;
  items: {
    IDItem: number;
    product: { Name: string };
    /**
     * ListOrder takes the first one; an empty list leaves the image undefined.
     */
    images: { large: string[] };
    sku: string;
    /** Kilograms. */
    Weight: number;
    /**
     * Zero counts as absent: with 0 here and a Price of 90000, ListOrder gives 90000.
     */
    FlashsalePrice?: number;
    Price: number;
    Qty: number;
  }[];
}

/**
 * Without an order it gives an empty code and no items, so callers need no check of their own.
 */
export function ListOrder(order: LegacyOrder | undefined) {
  return {
    invoiceCode: order?.invoice_code ?? '',
    items: (order?.items ?? []).map((line) => ({
      id: line.IDItem,
      title: line.product.Name,
      image: line.images.large[0],
      sku: line.sku,
      /** Grams. */
      weight: line.Weight * 1000,
      price: line.FlashsalePrice || line.Price,
      items: line.Qty,
    })),
  };
}

export type ListOrderItem = ReturnType<typeof ListOrder>['items'][number];
