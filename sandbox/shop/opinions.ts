/**
 * Fixed sample reviews and reviewer names, kept as two separate lists with nothing tying an
 * opinion to a name. The ratings run from 2 to 5 stars and average 4.125, which is 33 over eight
 * opinions. One text is much longer than the others.
 */
export const OPINIONS = [
  { stars: 5, title: 'Sangat memuaskan', content: 'Barang sesuai deskripsi, dikemas rapi dan cepat sampai.' },
  { stars: 4, title: 'Bagus untuk harganya', content: 'Sudah dipakai dua minggu dan belum ada kendala.' },
  { stars: 5, title: 'Pasti beli lagi', content: 'Bahannya kokoh dan mudah digunakan seisi rumah.' },
  { stars: 3, title: 'Cukup baik', content: 'Berfungsi normal, hanya buku petunjuknya kurang jelas.' },
  {
    stars: 5,
    title: 'Melebihi harapan',
    content:
      'Awalnya ragu karena belum pernah mencoba merek ini, ternyata kualitasnya rapi sekali. Pesan pagi, sore sudah bisa diambil di cabang. Petugasnya ramah dan membantu mengetes barang sebelum dibawa pulang.',
  },
  { stars: 4, title: 'Sesuai foto', content: 'Warnanya persis seperti di foto. Kartu garansi lengkap.' },
  {
    stars: 5,
    title: 'Cocok untuk hadiah',
    content: 'Dibeli untuk orang tua dan mereka langsung bisa memakainya.',
  },
  { stars: 2, title: 'Kardusnya penyok', content: 'Barangnya aman, tetapi kemasannya penyok saat tiba.' },
];

/**
 * Nine names against eight opinions: stepping through both lists with one wrapping index repeats a
 * pair only after 72 steps.
 */
export const REVIEWERS = [
  'Ayu Lestari',
  'Dimas Prakoso',
  'Rina Wulandari',
  'Hendra Gunawan',
  'Putri Anggraini',
  'Fajar Nugraha',
  'Maya Kusuma',
  'Yoga Pratama',
  'Intan Permata',
];
