export interface TermsSection {
  title: string;
  content: { paragraph: string; list?: string[] }[];
}

export const terms: TermsSection[] = [
  {
    title: 'Penghapusan Akun torvakstore',
    content: [
      {
        paragraph:
          'Anda dapat menghapus akun torvakstore melalui aplikasi ini. Akun yang sudah dihapus tidak dapat dipulihkan kembali.',
      },
      {
        paragraph: 'Berikut langkah-langkah untuk menghapus akun:',
        list: [
          'Setujui ketentuan penghapusan akun di halaman ini.',
          'Tekan tombol Konfirmasi. Kami akan mengirim link konfirmasi ke alamat email Anda yang aktif.',
          'Link konfirmasi berlaku selama 1 x 24 jam.',
          'Jika Anda sudah yakin, buka link tersebut. Anda akan diarahkan kembali ke aplikasi untuk konfirmasi sekali lagi.',
          'Setelah konfirmasi tersebut, sistem akan menghapus akun Anda.',
        ],
      },
    ],
  },
  {
    title: 'Apa yang terjadi jika akun saya dihapus?',
    content: [
      {
        paragraph:
          'Seluruh data Anda di torvakstore akan dihapus secara permanen: data pribadi, riwayat pencarian, watchlist, saved cart dan produk di keranjang, riwayat transaksi, serta review.',
      },
      {
        paragraph:
          'Sebelum menghapus akun, pastikan tidak ada transaksi yang sedang berjalan dan tidak ada sisa saldo deposit. Abaikan email konfirmasi jika Anda tidak pernah meminta penghapusan akun.',
      },
    ],
  },
];

export const privacyPolicyTerms: TermsSection[] = [
  {
    title: 'Penghapusan Riwayat Pengguna',
    content: [
      {
        paragraph:
          'Pengguna setia maupun pengguna baru torvakstore yang belum masuk ke akun dapat menghapus riwayat penelusurannya. Kebijakan ini kami buat untuk menjaga privasi data Anda.',
      },
    ],
  },
  {
    title: 'Apa yang terjadi jika data saya dihapus?',
    content: [
      {
        paragraph:
          'Pencarian terakhir dan produk yang Anda masukkan ke keranjang akan dihapus seluruhnya. Pastikan Anda sudah yakin sebelum menghapusnya. Jika ingin menyimpan data tersebut, silakan masuk atau daftar terlebih dahulu.',
      },
    ],
  },
];
