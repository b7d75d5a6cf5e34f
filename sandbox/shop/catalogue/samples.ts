import { HOUR } from './seed';
import type { Model } from './types';

/** SKUs with a known state, for tests and demonstrations. Each has plenty of stock unless it says otherwise. */
export const SAMPLE_SKUS = {
  /** Rp150.000, 1 kg, no discount, a name of one line. */
  plain: 'TVPL01WH',
  /** Rp500.000 less 40%, 2 kg, a name of two lines. */
  discounted: 'TVDS01BK',
  /** A name of three lines. */
  longName: 'TVLN01GR',
  /** Five pieces at every branch. */
  fewLeft: 'TVFL01RE',
  soldOut: 'TVSO01BK',
  /** Empty everywhere, and expected again in ten days. */
  restocking: 'TVRS01NV',
  /** Plenty online, 3 in Jakarta Pusat, none elsewhere. */
  mixedStock: 'TVMX01BL',
  onlyInBandung: 'TVBD01CR',
  /** Only in the warehouse, which makes it a pre-order in Makassar. */
  onlyOnline: 'TVON01WH',
  inactive: 'TVIN01GY',
  comingSoon: 'TVCS01PP',
  /** Carries the "new" badge. The SKU converter does not know it yet. */
  brandNew: 'TVNW01PK',
  noPicture: 'TVNP01BK',
  /** Its discount ends two hours after the shop was seeded. */
  promo: 'TVPR01RE',
  /** Has no dealer or partner price. */
  retailOnly: 'TVRO01GR',
  /** 75 kg. */
  heavy: 'TVHV01SV',
  /** The first of four colours; the next three are the others. */
  colors: 'TVCL01BL',
  twoTone: 'TVCL01BW',
  soldOutColor: 'TVCL01RE',
  inactiveColor: 'TVCL01GR',
  /** "Kapasitas" 10000mAh or 20000mAh, in two colours. */
  oneLevel: 'TVVA01BK',
  /** "RAM" 8GB with 128GB or 256GB, 12GB with 256GB only, in two colours. */
  twoLevels: 'TVVB01BK',
} as const;

type Details = Partial<Model> & Pick<Model, 'kind' | 'category' | 'brand'>;

const sample = (code: string, name: string, price: number, details: Details): Model => ({
  code,
  name: `${details.brand} ${name}`,
  price,
  weightKg: 1,
  colors: ['BK'],
  features: ['Hemat listrik', 'Mudah digunakan dan dirawat', 'Bersertifikat SNI'],
  ageInDays: 90,
  ...details,
  traits: { discountPercent: 0, stock: { elsewhere: 200 }, ...details.traits },
});

const NONE = { elsewhere: 0 };

export const SAMPLE_MODELS: readonly Model[] = [
  sample('TVPL', 'Teko Mini', 150_000, {
    kind: 'kettle',
    category: 'teko-listrik',
    brand: 'Tirtava',
    colors: ['WH'],
  }),
  sample('TVDS', 'Headphone Nirkabel Merdu 500', 500_000, {
    kind: 'headphones',
    category: 'headphone',
    brand: 'Gemara',
    weightKg: 2,
    traits: { discountPercent: 40 },
  }),
  sample(
    'TVLN',
    'Blender Serbaguna 5 in 1 dengan Gelas Kaca, Penggiling Bumbu, Pencacah Daging dan Botol Bawa',
    459_000,
    { kind: 'blender', category: 'blender', brand: 'Dapurra', colors: ['GR'] },
  ),
  sample('TVFL', 'Setrika Lipat Kelana', 120_000, {
    kind: 'iron',
    category: 'setrika',
    brand: 'Fajarro',
    colors: ['RE'],
    traits: { stock: { elsewhere: 5 } },
  }),
  sample('TVSO', 'Gamepad Edisi Juara', 425_000, {
    kind: 'gamepad',
    category: 'gamepad',
    brand: 'Kilatek',
    traits: { stock: NONE },
  }),
  sample('TVRS', 'Speaker Rak Syahdu', 875_000, {
    kind: 'speaker',
    category: 'speaker',
    brand: 'Irravo',
    colors: ['NV'],
    traits: { stock: NONE, restockInDays: 10 },
  }),
  sample('TVMX', 'Kipas Angin Meja Bayu', 210_000, {
    kind: 'fan',
    category: 'kipas-angin',
    brand: 'Bayuna',
    colors: ['BL'],
    traits: { stock: { ...NONE, Online: 200, JKP: 3 } },
  }),
  sample('TVBD', 'Mesin Kopi Priangan', 780_000, {
    kind: 'coffee-maker',
    category: 'mesin-kopi',
    brand: 'Fajarro',
    colors: ['CR'],
    traits: { stock: { ...NONE, BDG: 200 } },
  }),
  sample('TVON', 'Router Saku Kelana', 320_000, {
    kind: 'router',
    category: 'router',
    brand: 'Undara',
    colors: ['WH'],
    traits: { stock: { ...NONE, Online: 200 } },
  }),
  sample('TVIN', 'Kamera Saku Klasik', 990_000, {
    kind: 'camera',
    category: 'kamera-saku',
    brand: 'Lenzara',
    colors: ['GY'],
    traits: { isActive: false, stock: NONE },
  }),
  sample('TVCS', 'Smartwatch Esok', 1_250_000, {
    kind: 'smartwatch',
    category: 'smartwatch',
    brand: 'Nusavo',
    colors: ['PP'],
    traits: { isComingSoon: true, stock: NONE, restockInDays: 14 },
  }),
  sample('TVNW', 'Earbuds Kuncup', 275_000, {
    kind: 'earbuds',
    category: 'earbuds',
    brand: 'Jelvita',
    colors: ['PK'],
    groupCode: 'EK20',
    ageInDays: 0,
  }),
  sample('TVNP', 'Lampu Jepit Pelita', 65_000, {
    kind: 'lamp',
    category: 'lampu',
    brand: 'Pijarra',
    traits: { hasPicture: false },
  }),
  sample('TVPR', 'Air Fryer Kriuk 3L', 600_000, {
    kind: 'air-fryer',
    category: 'air-fryer',
    brand: 'Dapurra',
    colors: ['RE'],
    traits: { discountPercent: 25, promo: { name: 'Promo Dapur Hemat', seconds: 2 * HOUR } },
  }),
  sample('TVRO', 'Panci Susu Mungil', 95_000, {
    kind: 'cookware',
    category: 'panci-wajan',
    brand: 'Dapurra',
    colors: ['GR'],
    traits: { hasTradePrices: false },
  }),
  sample('TVHV', 'Kulkas Keluarga Besar 520L', 8_900_000, {
    kind: 'refrigerator',
    category: 'kulkas',
    brand: 'Sejuko',
    colors: ['SV'],
    weightKg: 75,
  }),
  sample('TVCL', 'Speaker Pelangi', 240_000, {
    kind: 'speaker',
    category: 'speaker',
    brand: 'Ombakka',
    colors: ['BL', 'BW', 'RE', 'GR'],
    traitsByColor: { RE: { stock: NONE }, GR: { isActive: false, stock: NONE } },
  }),
  sample('TVVA', 'Power Bank Andalan', 200_000, {
    kind: 'powerbank',
    category: 'power-bank',
    brand: 'Kilatek',
    colors: ['BK', 'WH'],
    variants: { labels: ['Kapasitas'], choices: [['10000mAh'], ['20000mAh']] },
  }),
  sample('TVVB', 'Smartphone Cakrawala', 4_000_000, {
    kind: 'smartphone',
    category: 'smartphone',
    brand: 'Arunika',
    colors: ['BK', 'BL'],
    variants: {
      labels: ['RAM', 'Penyimpanan'],
      choices: [
        ['8GB', '128GB'],
        ['8GB', '256GB'],
        ['12GB', '256GB'],
      ],
    },
  }),
];
