/*
 * Composes a product's texts, specification and carton size from its model, brand, category and
 * weight. Nothing is stored, so the same product gives the same result.
 */
import type { Product } from './types';

export const overviewOf = ({ model }: Product) => `${model.features.join(', ')}.`;

export function descriptionOf(product: Product) {
  const { brand, model, name, category, variantValues, weightKg } = product;
  // A price of exactly 1,000,000 already earns two years; 999,000 earns one.
  const years = model.price >= 1_000_000 ? 2 : 1;
  // The list opened in the third piece of `content` is closed in the fourth, so the two belong
  // together. `info` appears above 30 kg, not at 30. The first feature becomes `value` and the
  // rest `otherValue`, which is empty for a model with one feature.
  return {
    // As shop editors leave it: nothing between the tags, nested lists, entities.
    content: [
      `<p><strong>${name}</strong>&nbsp;dirancang untuk menemani keseharian Anda. Bahannya kokoh &amp; tampilannya rapi.</p>`,
      '<p class="h2">Keunggulan:</p>',
      `<ul>${model.features.map((feature) => `<li>${feature}.</li>`).join('')}`,
      '<li>Diperiksa sebelum dikirim:<ul><li>Segel &ldquo;asli&rdquo; utuh</li><li>Isi kotak lengkap</li></ul></li></ul>',
    ].join(''),
    info: weightKg > 30 ? 'Produk berukuran besar. Pastikan ada penerima di alamat tujuan.' : null,
    boxItem: [`1 x ${model.name}`, '1 x Buku panduan', '1 x Kartu garansi'].join('\n'),
    warranty: `Garansi Resmi ${years} Tahun`,
    warrantyInfo: 'Bawa produk beserta faktur pembelian ke cabang Torvak terdekat.',
    specification: [
      { name: 'Merek', value: brand.name },
      { name: 'Kategori', value: category.name },
      ...variantValues.map(({ label, value }) => ({ name: label, value })),
      { name: 'Fitur', value: model.features[0] ?? '-', otherValue: model.features.slice(1).join(', ') },
    ],
  };
}

/** The carton, in centimetres. */
export function volumeOf({ weightKg }: Product) {
  // The cube root makes the carton's volume grow roughly in step with the weight: 8 kg gives a
  // side of 36, hence 42 by 36 by 38.
  const side = Math.round(18 * Math.cbrt(weightKg));
  return { length: side + 6, width: side, height: side + 2, unit: 'cm' };
}
