import { NO_IMAGE } from '@/config/constants';
import { settings } from '@/config/settings';
import type { Color, Price, ProductDetail, ProductImage } from '@/graphql/generated/schema';
import type { Fixture } from './Fixture';

export const PRODUCT_ID = 'l3PvZr';

const normal: Price = {
  memberType: 'RETAIL_ONLINE',
  name: 'Harga Retail Minimum',
  top: 499000,
  bottom: 499000,
  promoName: 'Alat Humidifier',
  promoEndAt: 100,
  promoEndTimeRemaining: 10,
};
const unending = { ...normal, promoEndAt: null, promoEndTimeRemaining: null };
const discount: Price = { ...normal, bottom: 483400 };
const dealer: Price = { ...unending, memberType: 'DEALER', name: 'Kordavi', bottom: 473400 };
const partner: Price = { ...unending, memberType: 'PARTNER', name: 'Harga Partner', bottom: 463400 };

export const PriceMocks = { normal, discount, dealer, partner, listAllPrice: [discount, dealer, partner] };

export const color = (code: string, name: string, colorCode = '#000'): Color => ({
  code,
  name,
  colorCode,
  colorCode2: null,
  border: null,
});

export const ColorMocks = {
  blackAndWhite: { ...color('BK', 'Black and White'), colorCode2: '#fff' },
  red: color('RE', 'Red', '#F00'),
  khaki: color('KQ', 'Khaki', '#045F20'),
};

/** The sandbox draws the thing that the file is named after, in the colour of the six digits. */
export function uploadedImage(digits: string, fileName: string): ProductImage {
  const link = (size: string) =>
    `${settings.pictureUrl}/2022/01/images/products/${digits}/${size}/${fileName}.png`;
  return {
    original: link('original'),
    small: link('icon'),
    medium: link('thumbnail'),
    large: link('thumbnail'),
  };
}

const image1 = uploadedImage('2b2f36', 'speaker');
const image2 = uploadedImage('c0392b', 'headphones');
const image3 = uploadedImage('045f20', 'powerbank');
const list3Image = [image1, image2, image3];

export const ImageMocks = {
  noImage: NO_IMAGE,
  image1,
  image2,
  image3,
  listNoImage: [NO_IMAGE],
  list1Image: [image1],
  list3Image,
  list12Image: [...list3Image, ...list3Image, ...list3Image, ...list3Image],
};

const dimension = { name: 'Dimension', value: '40 x 26 x 13cm' };
const material = { name: 'Material', value: 'Canvas' };

const SpecificationMocks = { dimension, material, listAllProductSpecification: [dimension, material] };

const DISCLAIMER = 'Warna dan kemasan barang yang dikirim dapat sedikit berbeda dari foto katalog.';

const detail: Fixture<ProductDetail> = {
  id: PRODUCT_ID,
  content: 'Content '.repeat(24),
  guideUrl: null,
  displayVideoUrls: [`${settings.video.webUrl}/watch?v=mockVideo01`],
  videoUrls: [],
  info: `${DISCLAIMER} ${DISCLAIMER}`,
  specification: SpecificationMocks.listAllProductSpecification,
  warranty: 'No Warranty',
  warrantyInfo: Array(6).fill('No Warranty').join(' '),
};

export const ProductDetailMocks = { detail };

export const ReviewSummaryMocks = {
  default: {
    id: PRODUCT_ID,
    rating: 4,
    reviewCount: { rating1: 5, rating2: 1, rating3: 2, rating4: 20, rating5: 999 },
  },
  empty: {
    id: PRODUCT_ID,
    rating: 0,
    reviewCount: { rating1: 0, rating2: 0, rating3: 0, rating4: 0, rating5: 0 },
  },
};

export const VolumeMocks = { volume: { width: 200, length: 100, height: 100, unit: 'cm' } };

export const WeightMocks = { weight: { unit: 'kg', value: 3 } };
