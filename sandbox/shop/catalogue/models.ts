/*
 * Writes out the catalogue's models as compact shelves and expands them into full records. A shelf
 * holds what its models share, such as category, weight, features and variants, while an entry
 * adds only brand, name, price and colours. `shelf` combines the two, and `MODELS` then flattens
 * the shelves and gives each model a code and its traits. Both depend on a model's position in the
 * flat list, so the order of shelves and entries is part of the data and not just a matter of
 * layout.
 */
import type { ProductKind } from '../../media/productKinds';
import type { BrandName } from './brands';
import type { ColorCode } from './colors';
import type { Model } from './types';

/**
 * The price is in thousands, which `shelf` multiplies out: 3299 becomes 3,299,000. The name is
 * only the last part of the full one, since `shelf` puts the brand and the shelf's noun in front:
 * "Nusavo" and "Senja 5G" on the "Smartphone" shelf give "Nusavo Smartphone Senja 5G". Whatever
 * follows the price is a colour code, in the order given, and the type admits only codes that
 * `colorOf` knows. The type does not demand a colour, although all entries below have one.
 */
type Entry = [brand: BrandName, name: string, thousandRupiah: number, ...colors: ColorCode[]];

/**
 * Makes variants with a single label, so each choice is a list of one value: `sizes('Kapasitas',
 * '7kg', '9kg')` gives the labels ["Kapasitas"] and the choices [["7kg"], ["9kg"]]. The inner
 * lists look superfluous but keep the same shape as MEMORY, where a choice has two values. Despite
 * the name, it also serves variants that are not sizes, such as "Koneksi" with "Wi-Fi" and "LTE".
 */
const sizes = (label: string, ...values: string[]) => ({
  labels: [label],
  choices: values.map((value) => [value]),
});

/**
 * Values stand in the order of the labels, memory first and storage second, so a choice needs as
 * many values as there are labels. The list names the combinations on offer and is not multiplied
 * out: there are three, and 16GB with 256GB is not among them. Both laptop shelves share this one
 * object, so a change made for one reaches the other.
 */
const MEMORY = {
  labels: ['RAM', 'Penyimpanan'],
  choices: [
    ['8GB', '256GB'],
    ['8GB', '512GB'],
    ['16GB', '512GB'],
  ],
};

/** Models of one category, with what they have in common. */
const shelf = (
  kind: ProductKind,
  category: string,
  noun: string,
  weightKg: number,
  features: string,
  entries: Entry[],
  variants?: Model['variants'],
) =>
  entries.map(([brand, name, thousands, ...colors]) => ({
    kind,
    category,
    brand,
    name: `${brand} ${noun} ${name}`,
    price: thousands * 1000,
    weightKg,
    colors,
    features: features.split('; '),
    variants,
  }));

/**
 * Add new shelves at the end, and new entries at the end of the last shelf, to keep existing codes
 * and traits: anything inserted earlier shifts the models behind it. The first argument is the
 * kind of product and the second a category path, and they need not match: two shelves have the
 * kind "tablet" but lie in "tablet" and "tablet-belajar". Features are split at a semicolon with a
 * space, so a comma may occur within one, as in "Panas, dingin dan normal". A shelf without the
 * last argument has models whose `variants` is undefined.
 */
const SHELVES = [
  shelf(
    'smartphone',
    'smartphone',
    'Smartphone',
    0.5,
    'Layar AMOLED 120 Hz; Baterai 5000 mAh; Kamera utama 50 MP',
    [
      ['Nusavo', 'Senja 5G', 3299, 'BK', 'BL', 'GR'],
      ['Arunika', 'Pagi Lite', 1799, 'NV', 'PK'],
      ['Kilatek', 'Petir Pro', 5999, 'GY', 'PP'],
      ['Cendrix', 'C12', 2399, 'BK', 'CR'],
    ],
    sizes('Penyimpanan', '128GB', '256GB'),
  ),
  shelf(
    'tablet',
    'tablet',
    'Tablet',
    0.9,
    'Layar 11 inci; Empat speaker stereo; Mendukung pena digital',
    [
      ['Nusavo', 'Kanvas 11', 3899, 'GY', 'BL'],
      ['Cendrix', 'Lembar Air', 2699, 'SV', 'GR'],
    ],
    sizes('Koneksi', 'Wi-Fi', 'LTE'),
  ),
  shelf(
    'tablet',
    'tablet-belajar',
    'Tablet Anak',
    0.7,
    'Casing tahan banting; Kontrol orang tua; Filter cahaya biru',
    [
      ['Jelvita', 'Ceria 8', 1149, 'BL', 'PK', 'GR'],
      ['Arunika', 'Pintar 10', 1499, 'PP', 'RE'],
    ],
  ),
  shelf(
    'laptop',
    'laptop-harian',
    'Laptop',
    2.2,
    'Layar IPS 14 inci; Baterai hingga 14 jam; Keyboard dengan lampu latar',
    [
      ['Cendrix', 'Karya 14', 7499, 'SV', 'NV'],
      ['Wangsaro', 'Ringan 13', 9299, 'GY', 'CR'],
    ],
    MEMORY,
  ),
  shelf(
    'laptop',
    'laptop-gaming',
    'Laptop Gaming',
    3.6,
    'Layar 165 Hz; Grafis diskret 8 GB; Pendingin kipas ganda',
    [
      ['Kilatek', 'Badai 15', 13999, 'BK'],
      ['Wangsaro', 'Ksatria 16', 16499, 'GY'],
    ],
    MEMORY,
  ),
  shelf(
    'monitor',
    'monitor',
    'Monitor',
    5,
    'Panel IPS 100 Hz; Bingkai tipis; HDMI dan USB-C',
    [
      ['Vistana', 'Fokus', 1399, 'BK', 'WH'],
      ['Kilatek', 'Arena', 2499, 'BK'],
    ],
    sizes('Ukuran', '24 inci', '27 inci'),
  ),
  shelf('router', 'router', 'Router', 0.7, 'Dual band Wi-Fi 6; Empat antena; Port gigabit', [
    ['Undara', 'Jangkau AX18', 549, 'BK', 'WH'],
    ['Undara', 'Mesh Rumah', 1199, 'WH'],
    ['Kilatek', 'Lesat AX30', 899, 'BK'],
  ]),
  shelf(
    'printer',
    'office-equipment',
    'Printer',
    6,
    'Cetak, pindai dan salin; Tangki tinta isi ulang; Cetak lewat Wi-Fi',
    [
      ['Wangsaro', 'Tinta T310', 2149, 'BK', 'WH'],
      ['Cendrix', 'Laser M20', 1849, 'GY'],
    ],
  ),
  shelf(
    'powerbank',
    'power-bank',
    'Power Bank',
    0.4,
    'Pengisian cepat 22,5 W; Dua port USB; Indikator daya digital',
    [
      ['Kilatek', 'Saku', 169, 'BK', 'WH', 'BL'],
      ['Pijarra', 'Bekal', 219, 'NV', 'PK'],
      ['Nusavo', 'Tipis', 259, 'SV', 'PP'],
    ],
    sizes('Kapasitas', '10000mAh', '20000mAh'),
  ),
  shelf(
    'television',
    'televisi',
    'Smart TV',
    12,
    'Resolusi 4K HDR; Siaran digital; Remote dengan perintah suara',
    [
      ['Vistana', 'Panorama', 3799, 'BK'],
      ['Mentario', 'Cahaya', 4599, 'GY'],
      ['Arunika', 'Layar Lebar', 3299, 'BK'],
    ],
    sizes('Ukuran', '43 inci', '50 inci', '55 inci'),
  ),
  shelf(
    'headphones',
    'headphone',
    'Headphone',
    0.5,
    'Peredam bising aktif; Baterai 40 jam; Bantalan busa lembut',
    [
      ['Gemara', 'Hening 700', 899, 'BK', 'CR', 'NV'],
      ['Irravo', 'Studio Satu', 649, 'BK', 'RE'],
      ['Ombakka', 'Santai', 279, 'BL', 'PK', 'WH'],
    ],
  ),
  shelf(
    'earbuds',
    'earbuds',
    'Earbuds',
    0.2,
    'Bluetooth 5.3; Tahan percikan air; Total 28 jam dengan casing',
    [
      ['Gemara', 'Bisik Pro', 549, 'WH', 'BK', 'PP'],
      ['Irravo', 'Nada Mini', 189, 'GR', 'PK'],
      ['Nusavo', 'Dengar 2', 329, 'WH', 'NV'],
    ],
  ),
  shelf('speaker', 'speaker', 'Speaker', 1.4, 'Suara 360 derajat; Bass dalam; Bluetooth dan AUX', [
    ['Gemara', 'Gaung 30', 749, 'BK', 'GY'],
    ['Irravo', 'Ruang', 459, 'CR', 'GR'],
  ]),
  shelf(
    'speaker',
    'speaker-outdoor',
    'Speaker Outdoor',
    0.9,
    'Tahan air IP67; Baterai 20 jam; Tali gantung',
    [
      ['Rimbara', 'Jelajah', 399, 'GR', 'RE', 'BK'],
      ['Ombakka', 'Pantai', 299, 'BL', 'RE'],
    ],
  ),
  shelf('soundbar', 'soundbar', 'Soundbar', 4.5, 'Subwoofer nirkabel; HDMI ARC; Mode dialog', [
    ['Gemara', 'Bioskop 2.1', 1699, 'BK'],
    ['Vistana', 'Gelegar', 1249, 'BK', 'GY'],
  ]),
  shelf('gamepad', 'gamepad', 'Gamepad', 0.4, 'Nirkabel latensi rendah; Getaran ganda; Untuk PC dan ponsel', [
    ['Kilatek', 'Jurus X', 349, 'BK', 'WH', 'RE'],
    ['Ombakka', 'Main Bareng', 199, 'BL', 'PP'],
  ]),
  shelf(
    'camera',
    'kamera-mirrorless',
    'Kamera Mirrorless',
    1.2,
    'Sensor APS-C 26 MP; Video 4K; Layar putar',
    [
      ['Lenzara', 'Bidik M5', 9499, 'BK', 'SV'],
      ['Vistana', 'Potret Z1', 7999, 'BK'],
    ],
    sizes('Paket', 'Bodi Saja', 'Kit 16-50mm'),
  ),
  shelf(
    'camera',
    'kamera-saku',
    'Kamera Saku',
    0.5,
    'Zoom optik 8x; Penstabil gambar; Kirim foto lewat Wi-Fi',
    [['Lenzara', 'Kenang', 1899, 'CR', 'PK', 'BK']],
  ),
  shelf('smartwatch', 'smartwatch', 'Smartwatch', 0.2, 'Layar AMOLED; Panggilan Bluetooth; Pemantau tidur', [
    ['Jelvita', 'Anggun', 699, 'PK', 'CR', 'PP'],
    ['Nusavo', 'Detik 3', 999, 'BK', 'SV'],
  ]),
  shelf('smartwatch', 'jam-olahraga', 'Jam Olahraga', 0.2, 'GPS bawaan; Tahan air 5 ATM; Baterai 14 hari', [
    ['Rimbara', 'Puncak', 1499, 'GR', 'BK'],
    ['Rimbara', 'Lari Pagi', 599, 'RE', 'BL'],
  ]),
  shelf(
    'hair-dryer',
    'pengering-rambut',
    'Pengering Rambut',
    0.8,
    'Teknologi ion; Tiga tingkat panas; Gagang lipat',
    [
      ['Jelvita', 'Kilau', 259, 'PK', 'WH', 'PP'],
      ['Bayuna', 'Semilir', 179, 'NV', 'RE'],
    ],
  ),
  shelf(
    'refrigerator',
    'kulkas',
    'Kulkas 2 Pintu',
    46,
    'Kompresor inverter; Bebas bunga es; Rak kaca tempered',
    [
      ['Sejuko', 'Segar', 3599, 'SV', 'BK'],
      ['Embunia', 'Salju', 4199, 'GY', 'NV'],
    ],
    sizes('Kapasitas', '210L', '260L'),
  ),
  shelf(
    'washing-machine',
    'mesin-cuci',
    'Mesin Cuci',
    55,
    'Bukaan depan; Cuci cepat 15 menit; Motor inverter senyap',
    [
      ['Tirtava', 'Bersih', 3999, 'WH', 'GY'],
      ['Embunia', 'Pusaran', 4499, 'SV'],
    ],
    sizes('Kapasitas', '7kg', '9kg'),
  ),
  shelf(
    'air-conditioner',
    'ac',
    'AC Split',
    32,
    'Inverter hemat listrik; Filter antibakteri; Mode tidur',
    [
      ['Sejuko', 'Adem', 3299, 'WH'],
      ['Halimo', 'Pegunungan', 3799, 'WH', 'SV'],
    ],
    sizes('Daya', '1/2 PK', '1 PK'),
  ),
  shelf(
    'air-purifier',
    'air-purifier',
    'Air Purifier',
    4.8,
    'Filter HEPA H13; Sensor kualitas udara; Untuk ruang 35 m2',
    [
      ['Halimo', 'Murni', 1399, 'WH', 'GY'],
      ['Bayuna', 'Napas Lega', 899, 'WH', 'GR'],
    ],
  ),
  shelf('fan', 'kipas-angin', 'Kipas Angin', 3.5, 'Tiga kecepatan; Pengatur waktu; Motor senyap', [
    ['Bayuna', 'Sepoi 16', 289, 'WH', 'BL', 'GR'],
    ['Sejuko', 'Berdiri DC', 549, 'BK', 'WH'],
  ]),
  shelf(
    'water-dispenser',
    'dispenser',
    'Dispenser',
    14,
    'Galon bawah; Panas, dingin dan normal; Kunci pengaman anak',
    [
      ['Tirtava', 'Mata Air', 1599, 'BK', 'SV'],
      ['Embunia', 'Tetes', 1249, 'WH'],
    ],
  ),
  shelf(
    'vacuum-cleaner',
    'vacuum-cleaner',
    'Vacuum Cleaner',
    3.2,
    'Daya isap 20 kPa; Filter dapat dicuci; Tiga kepala sikat',
    [
      ['Bayuna', 'Sapu Jagat', 1099, 'PP', 'GY'],
      ['Halimo', 'Resik', 649, 'RE', 'WH'],
    ],
  ),
  shelf('iron', 'setrika', 'Setrika Uap', 1.3, 'Tapak keramik; Mati otomatis; Semprotan uap vertikal', [
    ['Fajarro', 'Licin', 229, 'BL', 'PK'],
    ['Mentario', 'Rapi', 169, 'GR', 'PP'],
  ]),
  shelf(
    'microwave',
    'microwave',
    'Microwave',
    11,
    'Kapasitas 23 liter; Fungsi panggang; Delapan menu otomatis',
    [
      ['Dapurra', 'Hangat 23', 1149, 'BK', 'SV'],
      ['Mentario', 'Saji', 949, 'WH', 'RE'],
    ],
  ),
  shelf(
    'rice-cooker',
    'rice-cooker',
    'Rice Cooker',
    3,
    'Panci antilengket; Hangat hingga 24 jam; Dilengkapi kukusan',
    [
      ['Dapurra', 'Pulen', 379, 'WH', 'RE', 'GR'],
      ['Fajarro', 'Digital Wangi', 629, 'CR', 'BK'],
    ],
    sizes('Kapasitas', '1L', '1,8L'),
  ),
  shelf(
    'air-fryer',
    'air-fryer',
    'Air Fryer',
    4.2,
    'Menggoreng tanpa minyak; Daya rendah 650 W; Keranjang mudah dicuci',
    [
      ['Dapurra', 'Renyah 4L', 649, 'BK', 'GR', 'CR'],
      ['Fajarro', 'Garing 5L', 849, 'NV', 'WH'],
    ],
  ),
  shelf(
    'blender',
    'blender',
    'Blender',
    2.6,
    'Gelas kaca 1,5 liter; Pisau baja antikarat; Termasuk penggiling bumbu',
    [
      ['Dapurra', 'Halus', 329, 'RE', 'GR'],
      ['Tirtava', 'Jus Segar', 259, 'WH', 'PK'],
    ],
  ),
  shelf('kettle', 'teko-listrik', 'Teko Listrik', 1.1, 'Kapasitas 1,7 liter; Mati otomatis; Dinding ganda', [
    ['Tirtava', 'Didih', 179, 'SV', 'CR', 'BK'],
    ['Fajarro', 'Seduh', 249, 'GR', 'WH'],
  ]),
  shelf(
    'coffee-maker',
    'mesin-kopi',
    'Mesin Kopi',
    4,
    'Tekanan 15 bar; Pembuih susu; Tangki air lepas-pasang',
    [
      ['Fajarro', 'Kedai', 1349, 'BK', 'CR', 'RE'],
      ['Dapurra', 'Tetes Pagi', 449, 'BK'],
    ],
  ),
  shelf('stove', 'kompor', 'Kompor Gas', 6.5, 'Dua tungku; Api biru hemat gas; Permukaan kaca tempered', [
    ['Pijarra', 'Bara 2', 529, 'BK', 'SV'],
    ['Dapurra', 'Tungku', 399, 'GY'],
  ]),
  shelf(
    'cookware',
    'panci-wajan',
    'Panci',
    1.8,
    'Lapisan granit antilengket; Tutup kaca; Untuk semua jenis kompor',
    [['Dapurra', 'Granit', 189, 'CR', 'GR', 'RE']],
    sizes('Diameter', '20cm', '24cm'),
  ),
  shelf('lamp', 'lampu', 'Lampu Meja', 0.9, 'Tiga warna cahaya; Redup bertingkat; Leher fleksibel', [
    ['Pijarra', 'Baca', 129, 'WH', 'BK', 'GR'],
    ['Mentario', 'Temaram', 199, 'CR', 'NV'],
  ]),
  shelf(
    'lamp',
    'lampu-tidur-anak',
    'Lampu Tidur',
    0.4,
    'Cahaya hangat; Isi ulang lewat USB; Mati sendiri setelah 30 menit',
    [['Pijarra', 'Kunang', 79, 'PK', 'BL', 'CR']],
  ),
];

/**
 * Counts from A and starts over after Z: 0 gives "A", 25 gives "Z" and 26 gives "A" again. The
 * position must be a whole number that is not negative, which holds for the array indexes used
 * below. Because it wraps, a single letter cannot tell more than 26 models apart, which is why a
 * code has two.
 */
const letter = (position: number) => String.fromCharCode(65 + (position % 26));

/**
 * A code is two letters of the brand and two that count the position: the first model is "NUAA",
 * and index 27, an "Ombakka", becomes "OMBB". The counting letters alone are unique for up to 676
 * models, so brands that begin alike do not clash. Index 11 and every sixteenth after it are
 * coming soon, with no stock elsewhere and a restock in 21 days. Among the 82 models those are 11,
 * 27, 43, 59 and 75, starting with the "Ksatria 16". The others get empty traits, not undefined.
 */
export const MODELS: readonly Model[] = SHELVES.flat().map((model, index) => ({
  ...model,
  code: model.brand.slice(0, 2).toUpperCase() + letter(Math.floor(index / 26)) + letter(index),
  traits: index % 16 === 11 ? { isComingSoon: true, stock: { elsewhere: 0 }, restockInDays: 21 } : {},
}));
