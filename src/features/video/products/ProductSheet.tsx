/*
 * Lists a video's products in a bottom sheet and passes both the choice of a product and the
 * closing on to the parent.
 */
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { VideoSku } from '../videoData';
import { Product2View } from './Product2View';

interface Props {
  skus: readonly VideoSku[];
  onProductDetailPress: (skuId: string) => void;
  onClose: () => void;
}

export function ProductSheet({ skus, onProductDetailPress, onClose }: Props) {
  // A sku without an id takes its position as key. Of three rows, positions 0 and 1 get a
  // separator.
  return (
    <BottomSheet title="Daftar Produk" onClose={onClose}>
      {skus.map((sku, position) => (
        <Product2View
          key={sku.id || position}
          data={sku}
          isAddSeparator={position < skus.length - 1}
          onProductDetailPress={onProductDetailPress}
        />
      ))}
    </BottomSheet>
  );
}
