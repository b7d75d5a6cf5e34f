import type { Store, StoreOption } from '@/navigation/params/checkout';

const createStoreEmpty = (option: StoreOption, skuCount: number): StoreOption => ({
  ...option,
  isEnabled: false,
  disabledText: 'Semua produk kosong',
  skuList: [],
  totalEnabledSku: 0,
  totalDisabledSku: skuCount,
  totalSku: skuCount,
});

/**
 * A store with several options shows two: its stock, and a pre-order. The first is emptied when everything
 * is sold out, the second unless it has more of something that the stock lacks.
 */
export function withShownOptions(store: Store): Store {
  const stock = store.options.find(({ type }) => type === 'STOCK');
  if (store.options.length < 2 || !stock) return store;
  const preOrder = store.options.find(({ type }) => type === 'PRE_ORDER');

  const isSoldOut = stock.skuList.every(({ isEnabled, stockValue }) => !isEnabled && stockValue === 0);
  const helps = preOrder?.skuList.some(({ id, stockValue }) =>
    stock.skuList.some(
      (held) => held.id === id && !held.isEnabled && (stockValue ?? 0) > (held.stockValue ?? 0),
    ),
  );
  const skuCount = stock.skuList.length;
  const absentPreOrder = {
    ...stock,
    id: '',
    type: 'PRE_ORDER',
    text: 'Pre-Order',
    isSelected: false,
  } as const;

  return {
    ...store,
    options: [
      isSoldOut ? createStoreEmpty(stock, skuCount) : stock,
      preOrder && helps ? preOrder : createStoreEmpty(preOrder ?? absentPreOrder, skuCount),
    ],
  };
}

/** Why the option cannot be bought as it stands; empty when it can. */
export function stockRefusal({ skuList }: StoreOption): string {
  const disabled = skuList.filter(({ id, isEnabled }) => id && !isEnabled);
  const short = disabled.filter(({ stockValue }) => (stockValue ?? 0) > 0).map(({ id }) => id);
  const soldOut = disabled.filter(({ stockValue }) => stockValue === 0).map(({ id }) => id);
  return [
    short.length > 0 && `Stok ${short.join(', ')} tidak mencukupi, mohon kurangi jumlah pesanan Anda.`,
    soldOut.length > 0 &&
      `${soldOut.join(', ')} stok telah habis. Hapus centangnya di keranjang untuk melanjutkan.`,
  ]
    .filter(Boolean)
    .join(' ');
}
