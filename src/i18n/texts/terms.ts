/*
 * Builds the shop's welcome text and its numbered terms and conditions, both in Indonesian. The
 * domain and the sales address are taken from the settings and set into the paragraphs while the
 * module loads. The paragraphs are then joined into two long strings, which `TranslationTable`
 * takes in with its other texts, so the translator finds them under `term.welcome` and
 * `term.term`. They hold no "{{name}}" placeholders, so a caller has no values to pass.
 */
import { settings } from '@/config/settings';

const { domain, salesEmail } = settings.shop;

/**
 * Each entry is one paragraph, and the join below puts an empty line between them. The "\n" inside
 * the first is a single line break, which keeps the greeting on a line of its own without starting
 * a new paragraph. These paragraphs carry no numbers.
 */
const WELCOME = [
  `Selamat datang di Torvakstore (${domain}).\nSebelum menggunakan isi dan layanan situs ini, Anda wajib membaca, memahami, dan menyetujui seluruh syarat dan ketentuan di bawah ini.`,
  `Dengan mengakses atau menggunakan ${domain}, Anda dianggap telah menerima seluruh syarat dan ketentuan ini. Apabila Anda tidak menyetujuinya, mohon untuk tidak menggunakan situs ini.`,
  'Syarat dan ketentuan ini dapat berubah sewaktu-waktu tanpa pemberitahuan terlebih dahulu. Kami menyarankan Anda untuk membacanya kembali secara berkala.',
  'Dengan tetap menggunakan situs ini setelah perubahan berlaku, Anda dianggap telah menyetujui perubahan tersebut.',
];

/**
 * The position in this list is the clause's number on screen, so write no number into the text. A
 * clause added or removed in the middle renumbers those after it; add at the end if the present
 * numbers have to stay. Amounts and periods, such as the smallest refund of Rp 10.000 or the 30
 * days for a pickup, are plain words here: a change to such a rule needs a change to the wording
 * too.
 */
const CLAUSES = [
  'Barang yang sudah dibayar tidak dapat ditukar atau dikembalikan. Mohon periksa kembali jenis, varian, warna, dan jumlah barang sebelum melakukan pembayaran.',
  'Torvakstore menjaga kerahasiaan data pribadi Anda. Data tersebut hanya digunakan untuk memproses pesanan dan memberikan layanan kepada Anda.',
  `Garansi setiap barang berlaku sesuai dengan keterangan yang tercantum pada invoice. Tata cara klaim garansi dapat dibaca di https://${domain}/prosedur-garansi.`,
  'Invoice bukan merupakan tanda pemesanan stok (booking) dan hanya berlaku selama 1 x 24 jam sejak diterbitkan.',
  'Apabila terjadi perubahan harga, harga lama hanya berlaku bagi pembayaran yang kami terima sebelum batas waktu yang tercantum pada invoice.',
  'Seluruh transaksi di Torvakstore dilakukan dalam mata uang Rupiah.',
  'Selisih akibat penurunan harga yang terjadi setelah pesanan dibayar tidak dapat dikembalikan kepada pembeli.',
  'Pengambilan pesanan di toko (pickup) hanya tersedia di cabang tertentu, sebagaimana ditampilkan pada saat Anda membuat pesanan.',
  'Barang yang tidak diambil dalam waktu 30 hari berada di luar tanggung jawab Torvakstore.',
  'Pengembalian dana hanya dapat diproses untuk jumlah sekurang-kurangnya Rp 10.000.',
  'Dengan melakukan pembayaran, pembeli dianggap telah memeriksa dan menyetujui jumlah tagihan yang tercantum pada invoice.',
  'Tagihan yang dibayar melalui transfer bank disertai kode unik. Mohon transfer tepat hingga digit terakhir agar pembayaran Anda dapat kami kenali.',
  'Berat kiriman dibulatkan ke atas ke kilogram berikutnya. Sebagai contoh, kiriman dengan berat 1,1 kg dihitung sebagai 2 kg.',
  'Dengan melakukan pembayaran, pembeli dianggap telah menyetujui biaya pengiriman yang tercantum pada invoice.',
  'Demi keamanan pemegang kartu, setiap pembayaran dengan kartu kredit diperiksa terlebih dahulu sebelum pesanan dilanjutkan.',
  'Pembayaran dengan kartu kredit diproses dalam waktu 1 x 24 jam.',
  'Data kartu kredit Anda dikirim melalui sambungan yang dienkripsi dengan SSL (Secure Sockets Layer).',
  'Apabila stok barang habis setelah pembayaran diterima, pembeli dapat memilih untuk menunggu hingga barang tersedia, menukarnya dengan barang lain, atau menerima pengembalian dana penuh dalam waktu 7 sampai 14 hari kerja.',
  'Pengembalian dana hanya dilakukan melalui transfer bank dan tidak dapat diberikan secara tunai.',
  'Pengembalian dana atas pembayaran dengan kartu kredit memerlukan waktu sekurang-kurangnya 14 hari kerja.',
  'Harga barang pre-order merupakan harga pada saat pemesanan dan dapat berbeda dari harga barang tersebut ketika stoknya telah tersedia.',
  'Torvakstore tidak melayani pemasangan perangkat lunak ilegal atau bajakan pada perangkat apa pun.',
  'Harga yang tercantum adalah harga di kota penjual dan belum termasuk biaya pengiriman ke alamat pembeli.',
  'Biaya pengiriman barang untuk keperluan klaim garansi ditanggung oleh pembeli.',
  'Torvakstore berhak menolak atau membatalkan pesanan atas barang yang tercantum dengan harga yang keliru.',
  `Cabang resmi Torvakstore hanyalah cabang yang tercantum di ${domain} dan di aplikasi ini. Kami tidak bertanggung jawab atas transaksi di tempat lain.`,
  `Konfirmasi transfer yang terlambat wajib disertai bukti transfer, yang dikirimkan melalui email ke ${salesEmail}.`,
  `Satu-satunya situs resmi Torvakstore adalah ${domain}. Berhati-hatilah terhadap situs lain yang mengatasnamakan Torvakstore.`,
  'Setiap pembelian di Torvakstore tunduk pada hukum yang berlaku di Republik Indonesia.',
  'PT Torvakstore tidak bertanggung jawab atas penyalahgunaan barang yang telah dibeli maupun akibat yang ditimbulkannya.',
  'Nama Torvakstore tidak boleh digunakan untuk keperluan apa pun tanpa persetujuan PT Torvakstore. Pelanggaran atas ketentuan ini dikenakan denda sebesar Rp 500.000.000.',
  'Torvakstore berhak mengarantina transaksi member yang menggunakan nama Torvakstore tanpa persetujuan.',
  'Dengan membeli suatu produk, pembeli dianggap telah memahami dan menerima risiko yang melekat pada penggunaan produk tersebut.',
  `Keluhan mengenai produk maupun layanan kami dapat disampaikan melalui email ke support@${domain}.`,
  'Apabila ada hal yang belum jelas atau Anda memerlukan bantuan, jangan ragu untuk menghubungi kami. Kami siap membantu Anda.',
];

/**
 * The outer `term` is the first step of the dotted key, the inner names are the second, and
 * renaming either changes `TranslationKey`. The table spreads its groups at the top level and this
 * one last, so its `term` would replace a whole group of that name from an earlier file. `index`
 * starts at 0, hence the added 1: the second clause, at index 1, begins with "2. ". The join
 * leaves no empty line after the last clause.
 */
export const termsTexts = {
  term: {
    welcome: WELCOME.join('\n\n'),
    term: CLAUSES.map((clause, index) => `${index + 1}. ${clause}`).join('\n\n'),
  },
};
