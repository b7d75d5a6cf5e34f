/*
 * Holds the web shop's articles as functions that take the shop's base address and return a Page.
 * Those with headed paragraphs are put together by article, while the contact page makes a card of
 * each branch. The functions run when a page is asked for: webShopArea adds a route for each key,
 * and renderPage puts the frame around the result.
 */
import { BRANCH_GROUPS, BRANCHES, type Branch } from '../shop/branches';
import type { ARTICLE_PATHS } from '../shop/webLinks';
import { heading, link, type Page } from './layout';

/**
 * Texts go in as HTML, which is how they can hold links, so a < or & written in one acts as
 * markup. Sections appear in the order of their keys. A bare number as a key would jump to the
 * front, but "1. Siapkan" keeps its place.
 */
function article(title: string, lead: string, sections: Record<string, string>): Page {
  const content = Object.entries(sections).map(([name, text]) => `<h2>${name}</h2><p>${text}</p>`);
  return { title, top: heading(title, lead), content: content.join('') };
}

/**
 * The id lets a link end in # and a branch's readableId to scroll to its card, for which the style
 * sheet's scroll margin leaves room.
 */
function branchCard({ readableId, city, address, telephone, latitude, longitude }: Branch): string {
  // Without a latitude this is no link, and the filter below drops it, so that no separator trails
  // the telephone number.
  const route = latitude && link(`https://www.google.com/maps?q=${latitude},${longitude}`, 'Petunjuk arah');
  return `<section class="card" id="${readableId}">
    <h2>${city}</h2>
    <p>${address.street}, ${address.locality}, ${address.region} ${address.postalCode}</p>
    <p>${[link(`tel:${telephone}`, telephone), route].filter(Boolean).join(' · ')}</p>
  </section>`;
}

/**
 * One line for each branch group. The group with the id makassar gets an address that ends in
 * /r/l/makassar, which webShopArea serves.
 */
const groupLinks = (base: string) =>
  BRANCH_GROUPS.map(({ id, name }) => link(`${base}/r/l/${id}`, `Belanja di ${name}`)).join('<br>');

/**
 * The key type demands a page for each path in ARTICLE_PATHS and refuses one that is not listed
 * there. Links start with base because a relative one would break on a nested path such as
 * articles/store-pickup-makassar.
 */
export const ARTICLES: Record<(typeof ARTICLE_PATHS)[number], (base: string) => Page> = {
  about: (base) =>
    article('Tentang Kami', 'Elektronik dan perlengkapan rumah dengan harga yang masuk akal.', {
      'Siapa kami':
        'Torvak bermula dari satu toko kecil di Jakarta. Kini kami melayani pelanggan di seluruh Indonesia, secara online maupun di toko.',
      'Yang kami jual': `Mulai dari ${link(`${base}/c/dapur`, 'peralatan dapur')} sampai laptop, semuanya asli dan bergaransi. Lihat ${link(`${base}/best-buy`, 'produk terlaris')} atau ikuti ${link(`${base}/hut-torvak`, 'promo ulang tahun')} kami.`,
      'Pilih kota Anda': groupLinks(base),
    }),
  // The link to the warranty article is plain text to the compiler. Renaming a path in
  // ARTICLE_PATHS means searching these texts for it too.
  help: (base) =>
    article('Pusat Bantuan', 'Jawaban atas pertanyaan yang paling sering kami terima.', {
      'Bagaimana cara memesan?':
        'Masukkan produk ke keranjang, pilih dikirim atau diambil di toko, lalu selesaikan pembayaran.',
      'Berapa lama pesanan sampai?': 'Satu sampai empat hari kerja setelah pembayaran kami terima.',
      'Produk saya rusak': `Ikuti ${link(`${base}/prosedur-garansi`, 'prosedur garansi')}, dan bawalah invoice Anda.`,
      'Masih perlu bantuan?': `Kirim email ke ${link('mailto:bantuan@example.com', 'bantuan@example.com')}.`,
    }),
  terms: () =>
    article('Syarat dan Ketentuan', 'Berlaku untuk setiap pembelian di Torvak.', {
      '1. Harga dan stok': 'Harga dinyatakan dalam rupiah. Stok baru dipesankan setelah invoice terbit.',
      '2. Pembayaran': 'Pesanan yang belum dibayar sampai batas waktunya dibatalkan secara otomatis.',
      '3. Pengembalian': 'Produk yang cacat dapat ditukar dalam tujuh hari, lengkap dengan kemasannya.',
      '4. Data pribadi': 'Data Anda hanya kami gunakan untuk memproses pesanan.',
    }),
  // Fills the Page itself, since article would wrap each text in a paragraph and a card is a
  // section with headings of its own.
  contact: () => ({
    title: 'Lokasi Toko',
    top: heading('Lokasi Toko', 'Mampirlah, atau ambil pesanan online Anda tanpa antre.'),
    content: BRANCHES.map(branchCard).join(''),
  }),
  'contact-sales': () =>
    article('Hubungi Sales', 'Penawaran khusus untuk pembelian dalam jumlah besar.', {
      'Minta penawaran': `Kirim daftar kebutuhan Anda ke ${link('mailto:sales@example.com', 'sales@example.com')}. Kami menjawab dalam satu hari kerja.`,
    }),
  'pre-order': () =>
    article('Pre-order', 'Pesan sekarang, kami kirim begitu barang tiba.', {
      'Cara kerjanya':
        'Bayar seperti biasa. Bila barang batal datang, dana Anda kembali utuh sebagai deposit.',
    }),
  'prosedur-garansi': (base) =>
    article('Prosedur Garansi', 'Tiga langkah sampai produk Anda kembali berfungsi.', {
      '1. Siapkan': 'Produk, kelengkapannya, dan invoice atau kartu garansi.',
      '2. Serahkan': `Bawa ke ${link(`${base}/contact`, 'toko terdekat')} atau kirim melalui kurir.`,
      '3. Tunggu kabar': 'Pemeriksaan berlangsung paling lama 14 hari kerja.',
    }),
  'articles/store-pickup-makassar': (base) =>
    article('Ambil di Toko Makassar', 'Pesan dari rumah, ambil pada hari yang sama.', {
      'Tanpa ongkos kirim': `Pilih ${link(`${base}/r/l/makassar`, 'toko Makassar')}, lalu tunjukkan kode QR pesanan Anda kepada petugas.`,
    }),
};
