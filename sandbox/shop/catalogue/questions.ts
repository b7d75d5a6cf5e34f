/*
 * Assembles the questions shown with a product: two answered from its own warranty and weight,
 * followed by the general ones.
 */
import { descriptionOf } from './descriptions';
import { SAMPLE_SKUS } from './samples';
import type { Product } from './types';

/**
 * Order matters: most products show only the first entry, after the two questions of their own.
 * Answers may hold HTML.
 */
const GENERAL: [question: string, answer: string][] = [
  ['Apakah produk ini asli?', 'Ya. Semua produk Torvak berasal dari <b>distributor resmi</b>.'],
  ['Bisakah diambil di toko?', 'Bisa, selama stok tersedia di cabang yang Anda pilih.'],
  ['Berapa lama pengirimannya?', '<ul><li>Dalam kota: 1-2 hari</li><li>Luar kota: 2-5 hari</li></ul>'],
  ['Apakah bisa bayar di tempat?', 'Bisa untuk wilayah Jabodetabek melalui Kurir Torvak.'],
  ['Apakah harga sudah termasuk pajak?', 'Sudah. Faktur dapat diunduh dari halaman pesanan.'],
  ['Bagaimana jika barang tiba dalam keadaan rusak?', 'Hubungi kami dalam 7 hari dengan foto kemasannya.'],
  ['Apakah ada harga grosir?', 'Ada. Silakan hubungi tim penjualan kami.'],
  ['Bisakah dikirim sebagai dropship?', 'Bisa. Pilih dropship saat checkout.'],
  ['Apakah warnanya sama dengan foto?', 'Warna dapat sedikit berbeda, tergantung layar Anda.'],
  ['Kapan stok yang habis tersedia lagi?', 'Gunakan <b>Ingatkan Saya</b> agar kami mengabari Anda.'],
];

/** The plain sample has more than a page of questions, the sold-out one none, any other three. */
export function questionsOf(product: Product) {
  // Looks through the SKUs of this one product, so a sample's rule covers its other colours but
  // not the model's other variant choices.
  const holds = (skuId: string) => product.skus.some(({ id }) => id === skuId);
  if (holds(SAMPLE_SKUS.soldOut)) return [];
  const { warranty, warrantyInfo } = descriptionOf(product);
  const all = [
    { question: 'Apakah produk ini bergaransi?', answer: `${warranty}. ${warrantyInfo}` },
    { question: 'Berapa berat kirimnya?', answer: `Sekitar ${product.weightKg} kg termasuk kemasan.` },
    ...GENERAL.map(([question, answer]) => ({ question, answer })),
  ];
  // The plain sample gets all 12, two of its own and ten general.
  return holds(SAMPLE_SKUS.plain) ? all : all.slice(0, 3);
}
