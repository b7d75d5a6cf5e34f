import type {
  Color,
  Price,
  Product,
  ProductImage,
  ProductVariantOption,
  ProductVariantSku,
} from '@/graphql/generated/schema';
import { type Fixture, typed } from './Fixture';
import { PLACES } from './places';
import {
  ColorMocks,
  color,
  ImageMocks,
  PRODUCT_ID,
  PriceMocks,
  ProductDetailMocks,
  ReviewSummaryMocks,
  VolumeMocks,
  WeightMocks,
} from './productParts';
import { StockMocks } from './StockMocks';

const NAME = 'Tas Ransel Kanvas Ukuran L';
const slugOf = (colour: string) => `${NAME} ${colour}`.toLowerCase().replaceAll(' ', '-');

const sku = {
  isActive: true,
  isComingSoon: false,
  isWatched: false,
  prices: PriceMocks.listAllPrice,
  volume: VolumeMocks.volume,
};

const product: Fixture<Product> = typed('Product', {
  id: PRODUCT_ID,
  name: NAME,
  rating: 4,
  categoryIds: ['jNe30l'],
  detail: ProductDetailMocks.detail,
  reviewSummary: ReviewSummaryMocks.default,
  reviewTotal: 35,
  weight: WeightMocks.weight,
  variants: [typed('ProductVariant', { id: 'N7VRMr', options: [] })],
  skus: [
    {
      ...sku,
      id: 'TVAA01BK',
      slug: slugOf('black'),
      color: ColorMocks.blackAndWhite,
      images: ImageMocks.list12Image,
      stocks: StockMocks.listAllAvailable,
    },
    {
      ...sku,
      id: 'TVAA01RE',
      slug: slugOf('red'),
      color: ColorMocks.red,
      images: ImageMocks.listNoImage,
      stocks: StockMocks.listAllEmpty,
      prices: [PriceMocks.normal],
      volume: null,
      isWatched: true,
    },
    {
      ...sku,
      id: 'TVAA01KQ',
      slug: slugOf('khaki'),
      color: ColorMocks.khaki,
      images: ImageMocks.list3Image,
      stocks: StockMocks.listAllMix,
    },
  ],
});

const card = (price: Price) =>
  typed('Product', {
    id: '1',
    name: NAME,
    skus: [{ id: '1', images: ImageMocks.list1Image, prices: [price] }],
  });

const productListNormal = card(PriceMocks.normal);
const productListDiscount = card(PriceMocks.discount);

/** A SKU of a product with variants. Its colour code is the end of its id. */
interface Offer {
  id: string;
  colour: string;
  top: number;
  bottom: number;
}

const offer = (id: string, colour: string, top: number, bottom = top): Offer => ({ id, colour, top, bottom });
const colorOf = ({ id, colour }: Offer): Color => typed('Color', color(id.slice(-2), colour));
const tier = (base: Price, { top, bottom }: Offer) => typed('Price', { ...base, top, bottom });

const comingSku = (offered: Offer, images: ProductImage[]) =>
  typed('ProductSKU', {
    ...sku,
    id: offered.id,
    slug: slugOf(offered.colour),
    color: colorOf(offered),
    isComingSoon: true,
    images: images.map((image) => typed('ProductImage', image)),
    prices: [tier(PriceMocks.normal, offered), tier(PriceMocks.dealer, offered)],
    volume: null,
    stocks: StockMocks.listAllAvailable,
  });

const leaf = (offered: Offer, isStockAvailable = true): ProductVariantSku =>
  typed('ProductVariantSku', {
    id: offered.id,
    slug: slugOf(offered.colour),
    color: colorOf(offered),
    image: ImageMocks.image1.large,
    price: tier(PriceMocks.dealer, offered),
    stocks: Object.values(PLACES).map((place) =>
      typed('ProductVariantSkuStock', { ...place, isStockAvailable }),
    ),
  });

type Option = Fixture<ProductVariantOption>;

export const variantOption = (
  label: string,
  value: string,
  below: Pick<Option, 'skus' | 'options'>,
): Option => typed('ProductVariantOption', { label, value, options: [], skus: [], ...below });

const purple = offer('TVAB02PP', 'Purple', 49000, 31000);
const multiColor = offer('TVAB02MC', 'Multi-Color', 30100);

const product2VariantAvailable: Fixture<Product> = {
  ...product,
  skus: [comingSku(purple, ImageMocks.list1Image), comingSku(multiColor, ImageMocks.list1Image)],
  variants: [
    typed('ProductVariant', {
      id: 'l2d7KN',
      options: [
        variantOption('Jumlah Slot Baterai', '1', { skus: [leaf(purple), leaf(multiColor)] }),
        variantOption('Jumlah Slot Baterai', '2', {
          skus: [
            leaf(offer('TVAD06SV', 'Silver', 333000, 313300)),
            leaf(offer('TVAD06GD', 'Golden', 313300)),
          ],
        }),
      ],
    }),
  ],
};

const black = (id: string) => offer(id, 'Black', 150000, 119200);
const bluetooth = (version: string, id: string, isStocked?: boolean) =>
  variantOption('Bluetooth', version, { skus: [leaf(black(id), isStocked)] });

const product3VariantAvailable: Fixture<Product> = {
  ...product,
  skus: [comingSku(black('TVAC03BK'), [ImageMocks.image1, ImageMocks.image2])],
  variants: [
    typed('ProductVariant', {
      id: 'Npo5Xr',
      options: [
        variantOption('Audio', 'stereo', {
          options: [bluetooth('4.0', 'TVAC03BK'), bluetooth('5.0', 'TVAC04BK', false)],
        }),
        variantOption('Audio', 'Mono', { options: [bluetooth('5.0', 'TVAC05BK')] }),
      ],
    }),
  ],
};

const filler = (length: number) => ''.padEnd(length, 'Ini hanya teks contoh untuk menguji tampilan. ');
const LONG_ANSWER = filler(4500);

export const ProductMocks = {
  product,
  product2VariantAvailable,
  product3VariantAvailable,
  productListNormal,
  productListDiscount,
  listProductList: Array.from({ length: 10 }, (_, index) => ({
    ...(index % 2 === 0 ? productListNormal : productListDiscount),
    id: String(index + 1),
  })),
  productFAQ1: { question: 'Ada stoknya', answer: LONG_ANSWER },
  productFAQ2: { question: 'Ada stoknya', answer: filler(1000) },
  productFAQ3: { question: 'Apakah bahannya tahan air?', answer: 'Tahan terhadap gerimis.' },
  productFAQ4: { question: 'Apakah muat untuk laptop 14 inci?', answer: LONG_ANSWER },
  productFAQ5: { question: `${filler(95)}?`, answer: LONG_ANSWER },
  productFAQ6: { question: `${filler(140)}?`, answer: LONG_ANSWER },
};
