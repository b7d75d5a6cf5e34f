import { device } from '@/platform/device';
import { FeatureFlags } from './FeatureFlags';
import { settings } from './settings';

/** The legacy id of the web warehouse. */
export const BRANCH_ONLINE = 2;
export const BRANCH_MAKASSAR_INITIAL = 'MKS';
/** @public */
export const BRANCH_ONLINE_INITIAL = 'Online';
export const BRANCH_ONLINE_SALES = 'Gudang online';

export enum IDInvoiceType {
  ONLINE = 1,
  DIRECT_STORE = 2,
  COD = 3,
  PICKUP_IN_STORE = 4,
  SERVICE_BY_CS_INTERNAL = 5,
  DROPSHIP = 6,
  PICKUP_ONLINE = 7,
}

/** @public */
export enum IDStatusInvoice {
  WAITING_PAYMENT = 2,
  WAITING_CONFIRMATION = 3,
  CONFIRMED = 4,
  READY_TO_BE_DELIVERED = 5,
  ON_DELIVERY = 6,
  COMPLETED = 7,
  CANCELED = 8,
  DENIED = 9,
  PENDING = 12,
  DOKU_PENDING = 13,
  PREORDER_WAITING_ITEM = 14,
}

/** @public */
export enum IDPaymentRule {
  DEFAULT_PAYMENT = 1,
  KLIKPAY_BCA = 2,
  CLICKPAY_MANDIRI = 3,
  PAYMENT_RULE_DOKU = 4,
  BRI_EPAY = 6,
  MANDIRI_ECASH = 7,
  MIGS_CC = 8,
  CIMB_CLICKS = 9,
  DANAMON_ONLINE_BANKING = 10,
}

export const CHEKOUT_TYPE = { PICKUP_ONLINE: 'pickup_online', SSD: 'ssd' } as const;

export enum ContactType {
  EMAIL = 0,
  TELPHON = 1,
  WHATSAPP = 2,
}

export const GroupID = {
  ONLINE: 'online',
  JABODETABEK: 'jabodetabek',
  BANDUNG: 'bandung',
  SEMARANG: 'semarang',
  SURABAYA: 'surabaya',
  YOGYAKARTA: 'yogyakarta',
  MEDAN: 'medan',
  MAKASSAR: 'makassar',
} as const;

export const Typevariant = { VARIANT_ONE: 'variant1', VARIANT_TWO: 'variant2', SKU: 'sku' } as const;
export const VARIANT_COLOR = 'Warna';
export const ALL_FILTER = 'all';
/** @public */
export const PLPFILTER = { DEFAULT_SORT: 'stock_available', DEFAULT_CATEGORY: 'all' } as const;
/** @public */
export const PLP_FILTER_CATEGORY_LEVEL = { LEVEL_ONE: 'lv1', LEVEL_TWO: 'lv2', LEVEL_THREE: 'lv3' } as const;
export const PLP_CATEGORY_HEIGHT = FeatureFlags.plp ? 80 : 55;

export const MINIMUM_BANK_TRANSFER = 10000;
export const MINIMUM_WITHDRAWAL = 10000;
export const DELAY_SEARCH_DURATION = 500;

export const LATITUDE_DELTA = 0.004;
export const LONGITUDE_DELTA = 0.002;
export const DEFAULT_COORDINATE = { latitude: -6.175390481447712, longitude: 106.82713793668462 };

const { webUrl } = settings.production;
const placeholder = (size: number) => `${settings.pictureUrl}/images/products/no-image-${size}.png?1`;
const anniversaryUrl = (medium: string) =>
  `${webUrl}/hut-torvak?utm_source=homepage&utm_medium=${medium}&utm_content=20230907&utm_campaign=${settings.links.anniversaryCampaign}`;

export const NO_IMAGE = {
  original: placeholder(279),
  large: placeholder(279),
  medium: placeholder(100),
  small: placeholder(55),
};
export const KORDAVI_LOGO = `${webUrl}/images/new/kordavi/logo.png`;
export const TORVAK_LOGO_URL = `${webUrl}/images/new/logo-blue.png`;
export const CALL_CENTER_URL = `${webUrl}/contact-sales?utm_source=PDP&utm_medium=contact-sales&utm_campaign=contact-sales-landing-page`;
export const HUT_TORVAK_POP_UP_URL = anniversaryUrl('pop-up-banner');
export const HUT_TORVAK_OVERLAY_URL = anniversaryUrl('pop-up-side-banner');
export const EMAIL_SALES = settings.shop.salesEmail;
export const GooGleMapsApiKey = device.os === 'ios' ? settings.maps.iosKey : settings.maps.androidKey;
