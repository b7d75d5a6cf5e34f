import type { CartMirrorLine } from '@/state/cart/cart';

const textOf = ({ label, value }: { label: string; value: string }) => `${label} ${value}`;

/** The SKU's colour, then the options that lead to it among its product's variants. */
export function variantChips({ id, color, product }: CartMirrorLine['productSKU']): string[] {
  const holdsSku = ({ skus }: { skus: readonly { id: string }[] }) => skus.some((sku) => sku.id === id);
  const options = (product?.variants[0]?.options ?? []).flatMap((first) => {
    if (first.skus.length > 0) return holdsSku(first) ? [first] : [];
    return first.options.filter(holdsSku).flatMap((second) => [first, second]);
  });
  return [...(color?.name ? [color.name] : []), ...options.map(textOf)];
}
