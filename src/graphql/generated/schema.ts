// Written by `npm run codegen`. Do not edit.
export type Maybe<T> = T | null;
export type InputMaybe<T> = Maybe<T>;
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  ID: { input: string | number; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  /** Decimal degrees, or the empty text for an address without a pin. */
  Coordinate: { input: number | ''; output: number | ''; }
  /** Whole rupiah. Totals can exceed the 32 bits of Int. */
  Rupiah: { input: number; output: number; }
  /** Seconds since 1970-01-01 UTC. */
  UnixTime: { input: number; output: number; }
};

export type ActivationCode = {
  __typename?: 'ActivationCode';
  unpackedCode: Scalars['String']['output'];
};

export type AddMemberAddressRequestInput = {
  address: Scalars['String']['input'];
  isPrimary: Scalars['Boolean']['input'];
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  mapAddress?: InputMaybe<Scalars['String']['input']>;
  mapPostalCode?: InputMaybe<Scalars['String']['input']>;
  postalCode: Scalars['String']['input'];
  receiver: Scalars['String']['input'];
  /** 0 when no region is chosen. */
  regionId: Scalars['ID']['input'];
  telephone: Scalars['String']['input'];
};

/** The screen that a piece of content opens. */
export type AppScreen = {
  __typename?: 'AppScreen';
  title: Maybe<Scalars['String']['output']>;
  type: Maybe<AppScreenType>;
  value: Maybe<AppScreenValue>;
};

export const AppScreenType = {
  ComingSoon: 'COMING_SOON',
  JustArrived: 'JUST_ARRIVED',
  ProductDetail: 'PRODUCT_DETAIL',
  ProductList: 'PRODUCT_LIST',
  RegularEvent: 'REGULAR_EVENT',
  SpecialEvent: 'SPECIAL_EVENT',
  Webview: 'WEBVIEW',
  WhatsNew: 'WHATS_NEW'
} as const;

export type AppScreenType = typeof AppScreenType[keyof typeof AppScreenType];
export type AppScreenValue = {
  __typename?: 'AppScreenValue';
  brand: Maybe<Scalars['String']['output']>;
  eventId: Maybe<Scalars['String']['output']>;
  path: Maybe<Scalars['String']['output']>;
  skuCode: Maybe<Scalars['String']['output']>;
  tag: Maybe<Scalars['String']['output']>;
};

export type Bank = {
  __typename?: 'Bank';
  idv1: BankId;
  image: Scalars['String']['output'];
  name: Scalars['String']['output'];
};

export type BankAccount = {
  __typename?: 'BankAccount';
  accountNumber: Scalars['String']['output'];
  bank: Maybe<Bank>;
  id: Scalars['String']['output'];
  /** The account's owner. */
  name: Scalars['String']['output'];
};

export const BankId = {
  Bca: 'BCA',
  Bni: 'BNI',
  Bri: 'BRI',
  Mandiri: 'MANDIRI'
} as const;

export type BankId = typeof BankId[keyof typeof BankId];
export type Branch = {
  __typename?: 'Branch';
  city: Scalars['String']['output'];
  contact: Maybe<BranchContact>;
  groupId: Scalars['String']['output'];
  id: Scalars['String']['output'];
  latitude: Maybe<Scalars['Float']['output']>;
  longitude: Maybe<Scalars['Float']['output']>;
  onlineDeliveries: Array<Delivery>;
  publicInitial: Scalars['String']['output'];
  readableId: Scalars['String']['output'];
  shoppingMethod: Maybe<ShoppingMethod>;
};

export type BranchAddress = {
  __typename?: 'BranchAddress';
  addressLocality: Scalars['String']['output'];
  addressRegion: Scalars['String']['output'];
  id: Scalars['String']['output'];
  postalCode: Scalars['String']['output'];
  streetAddress: Array<Scalars['String']['output']>;
};

/** The ids of the records inside it are unique only within one branch. */
export type BranchContact = {
  __typename?: 'BranchContact';
  address: BranchAddress;
  contacts: Array<BranchContactGroup>;
  email: Scalars['String']['output'];
  id: Scalars['String']['output'];
  map: Scalars['String']['output'];
  mapEmbed: Scalars['String']['output'];
  /** Closing days. */
  off: Array<Scalars['String']['output']>;
  operationHour: Array<BranchOperationHour>;
};

export type BranchContactDetail = {
  __typename?: 'BranchContactDetail';
  id: Scalars['String']['output'];
  name: Scalars['String']['output'];
  value: Scalars['String']['output'];
};

export type BranchContactGroup = {
  __typename?: 'BranchContactGroup';
  details: Array<BranchContactDetail>;
  id: Scalars['String']['output'];
};

export type BranchOperationDay = {
  __typename?: 'BranchOperationDay';
  id: Scalars['String']['output'];
  labelId: Scalars['String']['output'];
};

export type BranchOperationHour = {
  __typename?: 'BranchOperationHour';
  close: Scalars['String']['output'];
  day: BranchOperationDay;
  id: Scalars['String']['output'];
  open: Scalars['String']['output'];
};

export type BranchStock = {
  __typename?: 'BranchStock';
  branchId: Scalars['String']['output'];
  branchPublicInitial: Scalars['String']['output'];
  isMainWarehouse: Scalars['Boolean']['output'];
  isReminded: Scalars['Boolean']['output'];
  isStockAvailableSoon: Scalars['Boolean']['output'];
  lastStockAt: Maybe<Scalars['UnixTime']['output']>;
  name: Scalars['String']['output'];
  stockAvailableAt: Maybe<Scalars['UnixTime']['output']>;
  /** Null when there is plenty. */
  stockRemaining: Maybe<Scalars['Int']['output']>;
};

export type Cart = {
  __typename?: 'Cart';
  /** To be sent back in the Cart-Owner-Id header. */
  cartOwnerId: Maybe<Scalars['String']['output']>;
  id: Scalars['String']['output'];
  items: Array<CartItem>;
  total: Scalars['Rupiah']['output'];
  totalQuantity: Scalars['Int']['output'];
};

export type CartItem = {
  __typename?: 'CartItem';
  id: Scalars['String']['output'];
  productSKU: Maybe<ProductSku>;
  quantity: Maybe<Scalars['Int']['output']>;
};

export type CartItemInput = {
  productSKU: CartItemSkuInput;
  quantity: Scalars['Int']['input'];
};

export type CartItemSkuInput = {
  id: Scalars['String']['input'];
};

export type CartItemUpdateInput = {
  quantity?: InputMaybe<Scalars['Int']['input']>;
};

export type CategoryBrand = {
  __typename?: 'CategoryBrand';
  appScreen: Maybe<AppScreen>;
  image: Scalars['String']['output'];
  name: Scalars['String']['output'];
};

export type CategoryEntry = {
  __typename?: 'CategoryEntry';
  appScreen: Maybe<AppScreen>;
  children: Array<CategoryEntry>;
  name: Scalars['String']['output'];
};

export type CategoryListItem = {
  __typename?: 'CategoryListItem';
  appScreen: Maybe<AppScreen>;
  banner: Maybe<CategoryPicture>;
  brands: Array<CategoryBrand>;
  /** Recommended categories. */
  categories: Array<CategoryEntry>;
  children: Array<CategoryEntry>;
  id: Scalars['String']['output'];
  name: Scalars['String']['output'];
  skus: Array<CategoryPicture>;
};

export type CategoryPicture = {
  __typename?: 'CategoryPicture';
  appScreen: Maybe<AppScreen>;
  image: Maybe<Scalars['String']['output']>;
};

export type CheckoutCodInput = {
  addressId: Scalars['String']['input'];
  skuList: Array<SkuLineInput>;
};

export type CheckoutCodRequestInput = {
  items: Array<SkuLineInput>;
  regionId: Scalars['String']['input'];
};

export type CheckoutCheckoutSsdInput = {
  items: Array<SkuLineInput>;
  token: Scalars['String']['input'];
};

export type CheckoutCodData = {
  __typename?: 'CheckoutCodData';
  fee: Maybe<Scalars['Rupiah']['output']>;
  weight: Maybe<CheckoutFeeWeight>;
};

export type CheckoutEventInput = {
  addressId: Scalars['String']['input'];
  deliveryTypeCode: Scalars['String']['input'];
  eventLegacyId: Scalars['Int']['input'];
  note?: InputMaybe<Scalars['String']['input']>;
  skuId: Scalars['String']['input'];
};

export type CheckoutFee = {
  __typename?: 'CheckoutFee';
  fee: Maybe<Scalars['Rupiah']['output']>;
  isSelected: Scalars['Boolean']['output'];
  range: Maybe<CheckoutFeeRange>;
  weight: Maybe<CheckoutFeeWeight>;
};

export type CheckoutFeeRange = {
  __typename?: 'CheckoutFeeRange';
  max: Maybe<Scalars['Rupiah']['output']>;
  min: Maybe<Scalars['Rupiah']['output']>;
};

/** Kilograms. */
export type CheckoutFeeWeight = {
  __typename?: 'CheckoutFeeWeight';
  max: Maybe<Scalars['Float']['output']>;
  min: Maybe<Scalars['Float']['output']>;
};

export const CheckoutOnlineDataItemWarningCode = {
  OutOfRange: 'OUT_OF_RANGE',
  OverWeight: 'OVER_WEIGHT',
  PinPointRequired: 'PIN_POINT_REQUIRED'
} as const;

export type CheckoutOnlineDataItemWarningCode = typeof CheckoutOnlineDataItemWarningCode[keyof typeof CheckoutOnlineDataItemWarningCode];
export type CheckoutOnlineDropshipInput = {
  address: DropshipAddressInput;
  deliveryTypeCode: Scalars['String']['input'];
  depositToken?: InputMaybe<Scalars['String']['input']>;
  note?: InputMaybe<Scalars['String']['input']>;
  optionId: Scalars['String']['input'];
  senderName: Scalars['String']['input'];
  senderTelephone: Scalars['String']['input'];
  skuList: Array<SkuLineInput>;
};

export type CheckoutOnlineRequestInput = {
  items: Array<SkuLineInput>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  outboundBranchId?: InputMaybe<Scalars['String']['input']>;
  regionId: Scalars['String']['input'];
};

export type CheckoutOnlineStandardInput = {
  addressId: Scalars['String']['input'];
  deliveryTypeCode: Scalars['String']['input'];
  depositToken?: InputMaybe<Scalars['String']['input']>;
  note?: InputMaybe<Scalars['String']['input']>;
  optionId: Scalars['String']['input'];
  skuList: Array<SkuLineInput>;
  voucher?: InputMaybe<Scalars['String']['input']>;
};

export type CheckoutOption = {
  __typename?: 'CheckoutOption';
  announcements: Array<Scalars['String']['output']>;
  cod: Maybe<CheckoutTypeOption>;
  online: Maybe<CheckoutTypeOption>;
  pickup: Maybe<CheckoutTypeOption>;
  selfRequestType: Maybe<CheckoutOptionSelfRequestType>;
};

export const CheckoutOptionSelfRequestType = {
  Hide: 'HIDE',
  SoldOut: 'SOLD_OUT',
  Stock: 'STOCK'
} as const;

export type CheckoutOptionSelfRequestType = typeof CheckoutOptionSelfRequestType[keyof typeof CheckoutOptionSelfRequestType];
export type CheckoutPickupInput = {
  depositToken?: InputMaybe<Scalars['String']['input']>;
  optionId: Scalars['String']['input'];
  skuList: Array<SkuLineInput>;
  voucher?: InputMaybe<Scalars['String']['input']>;
};

export type CheckoutRequestInput = {
  items: Array<SkuLineInput>;
};

export type CheckoutResult = {
  __typename?: 'CheckoutResult';
  /** Only when the deposit pays a part. */
  depositActivityId: Maybe<Scalars['String']['output']>;
  order: Maybe<Order>;
};

export type CheckoutStockInfo = {
  __typename?: 'CheckoutStockInfo';
  items: Array<StockInfoItem>;
  name: Scalars['String']['output'];
};

export type CheckoutStore = {
  __typename?: 'CheckoutStore';
  dropship: Maybe<CheckoutStoreDropship>;
  name: Scalars['String']['output'];
  options: Array<CheckoutStoreOption>;
  warning: Maybe<Scalars['String']['output']>;
};

export type CheckoutStoreDropship = {
  __typename?: 'CheckoutStoreDropship';
  fee: Maybe<Scalars['Rupiah']['output']>;
  isAllow: Scalars['Boolean']['output'];
};

/** Its lines and totals depend on the items that were asked about. */
export type CheckoutStoreOption = {
  __typename?: 'CheckoutStoreOption';
  disabledText: Maybe<Scalars['String']['output']>;
  id: Scalars['String']['output'];
  isEnabled: Scalars['Boolean']['output'];
  isSelected: Scalars['Boolean']['output'];
  legacy: Maybe<CheckoutStoreOptionLegacy>;
  outboundBranchId: Maybe<Scalars['String']['output']>;
  skuList: Array<CheckoutStoreOptionSku>;
  stockBranchId: Scalars['String']['output'];
  stockBranchName: Scalars['String']['output'];
  text: Scalars['String']['output'];
  totalDisabledSku: Maybe<Scalars['Int']['output']>;
  totalEnabledSku: Scalars['Int']['output'];
  totalSku: Scalars['Int']['output'];
  type: CheckoutStoreOptionType;
  warningText: Maybe<Scalars['String']['output']>;
};

export type CheckoutStoreOptionLegacy = {
  __typename?: 'CheckoutStoreOptionLegacy';
  outboundBranchId: Maybe<Scalars['Int']['output']>;
  salesBranchId: Maybe<Scalars['Int']['output']>;
  stockBranchId: Maybe<Scalars['Int']['output']>;
};

/** The id is the SKU code, repeated in every option. Weights are kilograms. */
export type CheckoutStoreOptionSku = {
  __typename?: 'CheckoutStoreOptionSku';
  id: Scalars['String']['output'];
  isEnabled: Scalars['Boolean']['output'];
  price: Maybe<Scalars['Rupiah']['output']>;
  stockValue: Maybe<Scalars['Int']['output']>;
  subtotal: Maybe<Scalars['Rupiah']['output']>;
  totalWeight: Maybe<Scalars['Float']['output']>;
  weight: Maybe<Scalars['Float']['output']>;
};

export const CheckoutStoreOptionType = {
  PreOrder: 'PRE_ORDER',
  Stock: 'STOCK'
} as const;

export type CheckoutStoreOptionType = typeof CheckoutStoreOptionType[keyof typeof CheckoutStoreOptionType];
export type CheckoutTypeOption = {
  __typename?: 'CheckoutTypeOption';
  disabledText: Maybe<Scalars['String']['output']>;
  fees: Maybe<Array<CheckoutFee>>;
  isEnabled: Scalars['Boolean']['output'];
  stores: Array<CheckoutStore>;
  text: Scalars['String']['output'];
  type: CheckoutTypeOptionType;
};

export const CheckoutTypeOptionType = {
  Cod: 'COD',
  Online: 'ONLINE',
  Pickup: 'PICKUP'
} as const;

export type CheckoutTypeOptionType = typeof CheckoutTypeOptionType[keyof typeof CheckoutTypeOptionType];
export type CheckoutValidation = {
  __typename?: 'CheckoutValidation';
  checkoutUrl: Maybe<Scalars['String']['output']>;
  checkoutUrlV2: Maybe<Scalars['String']['output']>;
};

export type CheckoutVoucher = {
  __typename?: 'CheckoutVoucher';
  deliveryTypeCode: Maybe<Scalars['String']['output']>;
  discountDeliveryPrice: Maybe<Scalars['Rupiah']['output']>;
  discountSkuPrice: Maybe<Scalars['Rupiah']['output']>;
};

export type City = {
  __typename?: 'City';
  id: Scalars['String']['output'];
  name: Scalars['String']['output'];
};

export type Color = {
  __typename?: 'Color';
  border: Maybe<Scalars['String']['output']>;
  code: Scalars['String']['output'];
  colorCode: Scalars['String']['output'];
  /** Only for two-tone colours. */
  colorCode2: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
};

export type ComingSoonSku = {
  __typename?: 'ComingSoonSKU';
  color: Maybe<Color>;
  group: Maybe<ProductGroup>;
  id: Scalars['String']['output'];
  image: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
  price: Maybe<Price>;
  quickOverview: Maybe<Scalars['String']['output']>;
  slug: Scalars['String']['output'];
  stockAvailableAt: Maybe<Scalars['UnixTime']['output']>;
  variantValues: Array<VariantValue>;
};

export type ComingSoonSkuConnection = {
  __typename?: 'ComingSoonSKUConnection';
  edges: Array<ComingSoonSku>;
  pageInfo: Maybe<PageInfo>;
};

export type Countdown = {
  __typename?: 'Countdown';
  end: Scalars['UnixTime']['output'];
  start: Scalars['UnixTime']['output'];
};

export type CreateMemberOtpRequestInput = {
  phoneNumber: Scalars['String']['input'];
};

export type Delivery = {
  __typename?: 'Delivery';
  logo: Scalars['String']['output'];
};

export type DepositActivity = {
  __typename?: 'DepositActivity';
  branch: Maybe<DepositBranch>;
  createdAt: Scalars['UnixTime']['output'];
  id: Scalars['String']['output'];
  order: Maybe<DepositOrder>;
  status: DepositActivityStatus;
  type: DepositActivityType;
  value: Scalars['Rupiah']['output'];
  withdrawal: Maybe<DepositWithdrawal>;
};

export type DepositActivityAcceptDepositActivityInput = {
  id: Scalars['String']['input'];
  token: Scalars['String']['input'];
};

export type DepositActivityAddDepositActivityWithdrawalInput = {
  /** The bank's name in capitals. */
  bank: Scalars['String']['input'];
  bankAccountNumber: Scalars['String']['input'];
  bankAccountOwner: Scalars['String']['input'];
  branchId: Scalars['String']['input'];
  pinToken: Scalars['String']['input'];
};

export type DepositActivityCancelDepositActivityInput = {
  id: Scalars['String']['input'];
};

export type DepositActivityConnection = {
  __typename?: 'DepositActivityConnection';
  edges: Array<DepositActivity>;
  pageInfo: Maybe<PageInfo>;
};

export const DepositActivityStatus = {
  Accepted: 'ACCEPTED',
  Canceled: 'CANCELED',
  Pending: 'PENDING'
} as const;

export type DepositActivityStatus = typeof DepositActivityStatus[keyof typeof DepositActivityStatus];
export const DepositActivityType = {
  Shopping: 'SHOPPING',
  Withdrawal: 'WITHDRAWAL'
} as const;

export type DepositActivityType = typeof DepositActivityType[keyof typeof DepositActivityType];
export type DepositBalance = {
  __typename?: 'DepositBalance';
  branch: Maybe<DepositBranch>;
  isUserWithdrawable: Scalars['Boolean']['output'];
  value: Maybe<Scalars['Rupiah']['output']>;
};

export type DepositBalanceConnection = {
  __typename?: 'DepositBalanceConnection';
  edges: Array<DepositBalance>;
  pageInfo: Maybe<PageInfo>;
};

export type DepositBranch = {
  __typename?: 'DepositBranch';
  id: Scalars['String']['output'];
  name: Scalars['String']['output'];
};

/** The order that a shopping activity pays. */
export type DepositOrder = {
  __typename?: 'DepositOrder';
  code: Scalars['String']['output'];
  id: Scalars['String']['output'];
};

export type DepositWithdrawal = {
  __typename?: 'DepositWithdrawal';
  bank: Maybe<WithdrawalBank>;
  bankAccount: Maybe<WithdrawalBankAccount>;
};

export type DropshipAddressInput = {
  fullAddress: Scalars['String']['input'];
  latitude?: InputMaybe<Scalars['Coordinate']['input']>;
  longitude?: InputMaybe<Scalars['Coordinate']['input']>;
  postalCode: Scalars['String']['input'];
  recipientName: Scalars['String']['input'];
  regionId: Scalars['String']['input'];
  telephone: Scalars['String']['input'];
};

export type EventConnection = {
  __typename?: 'EventConnection';
  /** Only when asked for with isShowDetail. */
  detail: Maybe<EventDetail>;
  edges: Array<ProductList>;
  pageInfo: Maybe<PageInfo>;
};

export const EventConnectionType = {
  RegularEvent: 'REGULAR_EVENT',
  SpecialEvent: 'SPECIAL_EVENT'
} as const;

export type EventConnectionType = typeof EventConnectionType[keyof typeof EventConnectionType];
export type EventCounter = {
  __typename?: 'EventCounter';
  inPage: Scalars['Int']['output'];
  total: Scalars['Int']['output'];
};

export type EventDetail = {
  __typename?: 'EventDetail';
  counterPage: Maybe<EventCounter>;
  description: Maybe<Scalars['String']['output']>;
  image: Maybe<Scalars['String']['output']>;
  key: Scalars['String']['output'];
  schedule: Maybe<EventSchedule>;
  /** One term per line. */
  termsAndCondition: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
};

export type EventSchedule = {
  __typename?: 'EventSchedule';
  end: Maybe<Scalars['UnixTime']['output']>;
  now: Maybe<Scalars['UnixTime']['output']>;
  start: Maybe<Scalars['UnixTime']['output']>;
};

export const EventStockType = {
  Available: 'AVAILABLE',
  InDemand: 'IN_DEMAND',
  SoldOut: 'SOLD_OUT',
  SoldOutSoon: 'SOLD_OUT_SOON'
} as const;

export type EventStockType = typeof EventStockType[keyof typeof EventStockType];
export type Geocode = {
  __typename?: 'Geocode';
  latitude: Scalars['Float']['output'];
  longitude: Scalars['Float']['output'];
};

export type HomeAnnouncement = {
  __typename?: 'HomeAnnouncement';
  link: Maybe<Scalars['String']['output']>;
  message: Scalars['String']['output'];
};

export type HomeBanner = {
  __typename?: 'HomeBanner';
  side: Array<HomeLink>;
  sideMedium: Array<HomeLink>;
  slide: Array<HomeLink>;
};

/** Only the sections that were asked for are filled. */
export type HomeData = {
  __typename?: 'HomeData';
  announcement: Maybe<Array<HomeAnnouncement>>;
  banner: Maybe<HomeBanner>;
  categoryPopular: Maybe<Array<HomeLink>>;
  longBanner: Maybe<HomeLongBanner>;
  mostSearch: Maybe<Array<HomeMostSearch>>;
  parade: Maybe<HomeParade>;
  torvakValue: Maybe<Array<HomeLink>>;
  videoShopping: Maybe<Array<VideoShoppingList>>;
};

export const HomeDataTypesListItem = {
  Announcement: 'ANNOUNCEMENT',
  Banner: 'BANNER',
  CategoryPopular: 'CATEGORY_POPULAR',
  LongBanner: 'LONG_BANNER',
  MostSearch: 'MOST_SEARCH',
  Parade: 'PARADE',
  TagSchema: 'TAG_SCHEMA',
  TorvakValue: 'TORVAK_VALUE',
  VideoShopping: 'VIDEO_SHOPPING'
} as const;

export type HomeDataTypesListItem = typeof HomeDataTypesListItem[keyof typeof HomeDataTypesListItem];
export type HomeLink = {
  __typename?: 'HomeLink';
  appScreen: Maybe<AppScreen>;
  image: Scalars['String']['output'];
  link: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
};

export type HomeLongBanner = {
  __typename?: 'HomeLongBanner';
  link: Maybe<Scalars['String']['output']>;
  mobileImage: Maybe<Scalars['String']['output']>;
  webImage: Maybe<Scalars['String']['output']>;
};

export type HomeMostSearch = {
  __typename?: 'HomeMostSearch';
  image: Scalars['String']['output'];
  link: Scalars['String']['output'];
  title: Scalars['String']['output'];
  totalProduct: Maybe<Scalars['Int']['output']>;
};

export type HomeParade = {
  __typename?: 'HomeParade';
  countdown: Maybe<Countdown>;
  items: Array<HomeParadeItem>;
  link: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
  type: HomeParadeType;
};

export type HomeParadeItem = {
  __typename?: 'HomeParadeItem';
  id: Scalars['String']['output'];
  imageUrl: Maybe<Scalars['String']['output']>;
  link: Scalars['String']['output'];
  price: Maybe<ProductListPrice>;
  stockPercent: Maybe<Scalars['Float']['output']>;
  stockType: Maybe<EventStockType>;
  stockTypeText: Maybe<Scalars['String']['output']>;
};

export const HomeParadeType = {
  Display: 'DISPLAY',
  Event: 'EVENT'
} as const;

export type HomeParadeType = typeof HomeParadeType[keyof typeof HomeParadeType];
export const Id = {
  BankTransfer: 'BANK_TRANSFER'
} as const;

export type Id = typeof Id[keyof typeof Id];
export const Id2 = {
  Bca: 'BCA',
  Bni: 'BNI',
  Bri: 'BRI',
  Mandiri: 'MANDIRI'
} as const;

export type Id2 = typeof Id2[keyof typeof Id2];
export const InvoiceType = {
  Cod: 'COD',
  Online: 'ONLINE',
  Pickup: 'PICKUP'
} as const;

export type InvoiceType = typeof InvoiceType[keyof typeof InvoiceType];
export const LaunchingDateType = {
  ComingSoon: 'COMING_SOON',
  WhatsNew: 'WHATS_NEW'
} as const;

export type LaunchingDateType = typeof LaunchingDateType[keyof typeof LaunchingDateType];
/** Days. */
export type LeadTime = {
  __typename?: 'LeadTime';
  max: Scalars['Int']['output'];
  min: Scalars['Int']['output'];
};

export type LegacyBranch = {
  __typename?: 'LegacyBranch';
  branch: Maybe<Branch>;
  id: Scalars['Int']['output'];
};

export type LegacyBranchConnection = {
  __typename?: 'LegacyBranchConnection';
  edges: Array<LegacyBranch>;
};

export type LegacyItem = {
  __typename?: 'LegacyItem';
  id: Scalars['Int']['output'];
  product: Maybe<Product>;
  selectedSku: Scalars['String']['output'];
};

export type LegacyMemberAddress = {
  __typename?: 'LegacyMemberAddress';
  bottom: Scalars['String']['output'];
  /** The id that checkout sends. */
  encodedId: Scalars['String']['output'];
  /** The id of the REST API. */
  id: Scalars['Int']['output'];
  isPrimary: Scalars['Boolean']['output'];
  mid: Scalars['String']['output'];
  postal: Scalars['String']['output'];
  province: Maybe<Province>;
  receiver: Scalars['String']['output'];
  region: Maybe<Region>;
  telephone: Scalars['String']['output'];
  top: Scalars['String']['output'];
};

export type LinkedEmail = {
  __typename?: 'LinkedEmail';
  email: Scalars['String']['output'];
};

export const LocationContactType = {
  Phone: 'PHONE',
  Wa: 'WA'
} as const;

export type LocationContactType = typeof LocationContactType[keyof typeof LocationContactType];
export type Member = {
  __typename?: 'Member';
  email: Scalars['String']['output'];
  id: Scalars['String']['output'];
  isPhoneVerified: Scalars['Boolean']['output'];
  memberType: Maybe<MemberType>;
  name: Scalars['String']['output'];
  telephone: Maybe<Scalars['String']['output']>;
};

export type MemberAddress = {
  __typename?: 'MemberAddress';
  address: Scalars['String']['output'];
  id: Scalars['String']['output'];
  isPrimary: Scalars['Boolean']['output'];
  latitude: Maybe<Scalars['Float']['output']>;
  longitude: Maybe<Scalars['Float']['output']>;
  mapAddress: Maybe<Scalars['String']['output']>;
  mapPostalCode: Maybe<Scalars['String']['output']>;
  postalCode: Scalars['String']['output'];
  province: Maybe<Province>;
  receiver: Scalars['String']['output'];
  region: Maybe<Region>;
  telephone: Scalars['String']['output'];
};

export type MemberOutcome = {
  __typename?: 'MemberOutcome';
  success: Scalars['Boolean']['output'];
};

export const MemberType = {
  Dealer: 'DEALER',
  Partner: 'PARTNER',
  RetailOnline: 'RETAIL_ONLINE',
  TidakDigunakan: 'TIDAK_DIGUNAKAN'
} as const;

export type MemberType = typeof MemberType[keyof typeof MemberType];
export type MembersMeActivateInput = {
  pin: Scalars['String']['input'];
};

export type MembersMeConfirmDeleteAuthenticatedMemberInput = {
  code: Scalars['String']['input'];
};

export type MembersMeConfirmEmailUpdateInput = {
  code: Scalars['String']['input'];
};

export type MembersMeUpdateEmailInput = {
  email: Scalars['String']['input'];
  password: Scalars['String']['input'];
};

export type MembersMeUpdateNameInput = {
  name: Scalars['String']['input'];
};

export type MembersMeUpdatePhoneCurrentAuthenticatedMemberInput = {
  code?: InputMaybe<Scalars['String']['input']>;
  telephone: Scalars['String']['input'];
};

export type MembersMeValidateDeleteAuthenticatedMemberInput = {
  code: Scalars['String']['input'];
};

export type MembersMeValidatePhoneNumberInput = {
  phoneNumber: Scalars['String']['input'];
};

export type MiniBanner = {
  __typename?: 'MiniBanner';
  link: Maybe<Scalars['String']['output']>;
  mobile: Scalars['String']['output'];
};

export type Mutation = {
  __typename?: 'Mutation';
  acceptDepositActivity: Maybe<DepositActivity>;
  activateCurrentAuthenticatedMember: Member;
  addDepositActivityWithdrawal: Maybe<DepositActivity>;
  addHelpfulProductReview: ProductReview;
  addItemsToCart: Cart;
  addMemberAddress: Outcome;
  addPIN: Pin;
  addPINToken: PinToken;
  addPINVerification: PinToken;
  addPINVerificationCode: PinVerificationCode;
  addProductReview: ProductReview;
  addProductSKUToRemindMe: ProductSku;
  addProductSKUToWatchlist: ProductSku;
  cancelDepositActivity: DepositActivity;
  cancelOrderByCode: Order;
  checkoutCOD: CheckoutResult;
  checkoutEvent: CheckoutResult;
  checkoutOnlineDropship: CheckoutResult;
  checkoutOnlineStandard: CheckoutResult;
  checkoutPickup: CheckoutResult;
  checkoutSsd: Outcome;
  confirmDeleteAuthenticatedMember: MemberOutcome;
  confirmEmailUpdateCurrentAuthenticatedMember: Member;
  createMemberOtp: OtpLimits;
  createMemberOtpEmail: OtpLimits;
  deleteAuthenticatedMember: Maybe<Member>;
  deleteItemsFromCart: Cart;
  deleteMemberAddress: Outcome;
  getCheckoutCodData: CheckoutCodData;
  getCheckoutOptions: CheckoutOption;
  getMemberOtp: OtpLimits;
  getMemberOtpEmail: OtpLimits;
  getOnlineData: OnlineData;
  postSocialAuthenticate: Maybe<Scalars['Boolean']['output']>;
  removeProductSKUFromWatchlist: ProductSku;
  resetMemberPassword: Maybe<PasswordReset>;
  subscribeNewsletter: Maybe<Scalars['Boolean']['output']>;
  updateEmailCurrentAuthenticatedMember: Member;
  updateItemFromCart: Cart;
  updateMemberAddress: Outcome;
  updateNameCurrentAuthenticatedMember: Member;
  updatePhoneCurrentAuthenticatedMember: Member;
  updatePrimaryMemberAddress: Outcome;
  validateCheckoutOption: CheckoutValidation;
  validateCheckoutSpecialEvent: SpecialEventValidation;
  validateCheckoutVoucher: CheckoutVoucher;
  validateDeleteAuthenticatedMember: MemberOutcome;
  validatePhoneNumber: MemberOutcome;
  validateSsd: SsdStore;
  verifyMemberOtp: Outcome;
  verifyMemberOtpEmail: Outcome;
  viewVideoShopping: Outcome;
};


export type MutationAcceptDepositActivityArgs = {
  requestBody: DepositActivityAcceptDepositActivityInput;
};


export type MutationActivateCurrentAuthenticatedMemberArgs = {
  requestBody: MembersMeActivateInput;
};


export type MutationAddDepositActivityWithdrawalArgs = {
  requestBody: DepositActivityAddDepositActivityWithdrawalInput;
};


export type MutationAddHelpfulProductReviewArgs = {
  id: Scalars['String']['input'];
};


export type MutationAddItemsToCartArgs = {
  requestBody: Array<CartItemInput>;
};


export type MutationAddMemberAddressArgs = {
  requestBody: AddMemberAddressRequestInput;
};


export type MutationAddPinArgs = {
  requestBody: PinAddRequestInput;
};


export type MutationAddPinTokenArgs = {
  requestBody: PinTokenRequestInput;
};


export type MutationAddPinVerificationArgs = {
  requestBody: PinVerificationRequestInput;
};


export type MutationAddProductReviewArgs = {
  requestBody: ProductReviewAddProductReviewInput;
};


export type MutationAddProductSkuToRemindMeArgs = {
  requestBody: ProductSkuAddProductSkuToRemindMeInput;
};


export type MutationAddProductSkuToWatchlistArgs = {
  id: Scalars['String']['input'];
};


export type MutationCancelDepositActivityArgs = {
  requestBody: DepositActivityCancelDepositActivityInput;
};


export type MutationCancelOrderByCodeArgs = {
  requestBody: OrderCancelOrderByCodeInput;
};


export type MutationCheckoutCodArgs = {
  requestBody: CheckoutCodInput;
};


export type MutationCheckoutEventArgs = {
  requestBody: CheckoutEventInput;
};


export type MutationCheckoutOnlineDropshipArgs = {
  requestBody: CheckoutOnlineDropshipInput;
};


export type MutationCheckoutOnlineStandardArgs = {
  requestBody: CheckoutOnlineStandardInput;
};


export type MutationCheckoutPickupArgs = {
  requestBody: CheckoutPickupInput;
};


export type MutationCheckoutSsdArgs = {
  requestBody: CheckoutCheckoutSsdInput;
};


export type MutationConfirmDeleteAuthenticatedMemberArgs = {
  requestBody: MembersMeConfirmDeleteAuthenticatedMemberInput;
};


export type MutationConfirmEmailUpdateCurrentAuthenticatedMemberArgs = {
  requestBody: MembersMeConfirmEmailUpdateInput;
};


export type MutationCreateMemberOtpArgs = {
  requestBody: CreateMemberOtpRequestInput;
};


export type MutationDeleteItemsFromCartArgs = {
  productIds?: InputMaybe<Scalars['String']['input']>;
};


export type MutationDeleteMemberAddressArgs = {
  id: Scalars['String']['input'];
};


export type MutationGetCheckoutCodDataArgs = {
  requestBody: CheckoutCodRequestInput;
};


export type MutationGetCheckoutOptionsArgs = {
  requestBody: CheckoutRequestInput;
};


export type MutationGetMemberOtpArgs = {
  requestBody: CreateMemberOtpRequestInput;
};


export type MutationGetOnlineDataArgs = {
  requestBody: CheckoutOnlineRequestInput;
};


export type MutationRemoveProductSkuFromWatchlistArgs = {
  id: Scalars['String']['input'];
};


export type MutationResetMemberPasswordArgs = {
  requestBody: ResetMemberPasswordInput;
};


export type MutationSubscribeNewsletterArgs = {
  requestBody: SubscribeNewsletterInput;
};


export type MutationUpdateEmailCurrentAuthenticatedMemberArgs = {
  requestBody: MembersMeUpdateEmailInput;
};


export type MutationUpdateItemFromCartArgs = {
  productId: Scalars['String']['input'];
  requestBody: CartItemUpdateInput;
};


export type MutationUpdateMemberAddressArgs = {
  id: Scalars['String']['input'];
  requestBody: UpdateMemberAddressRequestInput;
};


export type MutationUpdateNameCurrentAuthenticatedMemberArgs = {
  requestBody: MembersMeUpdateNameInput;
};


export type MutationUpdatePhoneCurrentAuthenticatedMemberArgs = {
  requestBody: MembersMeUpdatePhoneCurrentAuthenticatedMemberInput;
};


export type MutationUpdatePrimaryMemberAddressArgs = {
  id: Scalars['String']['input'];
};


export type MutationValidateCheckoutOptionArgs = {
  requestBody: ValidateCheckoutRequestInput;
};


export type MutationValidateCheckoutSpecialEventArgs = {
  requestBody: ValidateCheckoutSpecialEventInput;
};


export type MutationValidateCheckoutVoucherArgs = {
  requestBody: ValidateCheckoutVoucherRequestInput;
};


export type MutationValidateDeleteAuthenticatedMemberArgs = {
  requestBody: MembersMeValidateDeleteAuthenticatedMemberInput;
};


export type MutationValidatePhoneNumberArgs = {
  requestBody: MembersMeValidatePhoneNumberInput;
};


export type MutationValidateSsdArgs = {
  requestBody: ValidateSsdInput;
};


export type MutationVerifyMemberOtpArgs = {
  requestBody: VerifyMemberOtpRequestInput;
};


export type MutationVerifyMemberOtpEmailArgs = {
  requestBody: VerifyMemberOtpEmailRequestInput;
};


export type MutationViewVideoShoppingArgs = {
  requestBody: VideoShoppingViewRequestInput;
};

export type OnlineData = {
  __typename?: 'OnlineData';
  list: Array<OnlineDataItem>;
  totalWeight: Scalars['Float']['output'];
};

/** One courier service. */
export type OnlineDataItem = {
  __typename?: 'OnlineDataItem';
  code: Scalars['String']['output'];
  day: Maybe<Scalars['String']['output']>;
  /** Per kilogram. */
  fee: Maybe<Scalars['Rupiah']['output']>;
  /** HTML. */
  information: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
  totalFee: Maybe<Scalars['Rupiah']['output']>;
  totalWeight: Maybe<Scalars['Float']['output']>;
  warningCode: Maybe<CheckoutOnlineDataItemWarningCode>;
};

export type Order = {
  __typename?: 'Order';
  code: Scalars['String']['output'];
  createdAt: Maybe<Scalars['UnixTime']['output']>;
  detail: Maybe<OrderDetail>;
  id: Scalars['String']['output'];
  isDropship: Scalars['Boolean']['output'];
  isHandledByKordavi: Scalars['Boolean']['output'];
  items: Array<OrderItem>;
  legacyId: Scalars['Int']['output'];
  log: Array<OrderLog>;
  outboundBranchName: Maybe<Scalars['String']['output']>;
  paymentInformation: Maybe<OrderPaymentInformation>;
  salesBranchName: Scalars['String']['output'];
  state: Maybe<OrderState>;
  status: Maybe<OrderStatus>;
  stockBranchName: Maybe<Scalars['String']['output']>;
  total: Maybe<Scalars['Rupiah']['output']>;
  type: Maybe<OrderType>;
  waitingPaymentExpiredAt: Maybe<Scalars['UnixTime']['output']>;
};

export type OrderAddress = {
  __typename?: 'OrderAddress';
  address: Scalars['String']['output'];
  cityName: Scalars['String']['output'];
  postalCode: Scalars['String']['output'];
  provinceName: Scalars['String']['output'];
  receiver: Scalars['String']['output'];
  telephone: Scalars['String']['output'];
};

export type OrderBankTransfer = {
  __typename?: 'OrderBankTransfer';
  bankAccounts: Array<BankAccount>;
  uniqueCode: Maybe<OrderUniqueCode>;
};

export type OrderBilling = {
  __typename?: 'OrderBilling';
  method: Maybe<OrderBillingPaymentMethod>;
  value: Maybe<Scalars['Rupiah']['output']>;
};

export type OrderBillingPaymentMethod = {
  __typename?: 'OrderBillingPaymentMethod';
  idv1: Maybe<OrderBillingPaymentMethodId>;
  name: Scalars['String']['output'];
};

export const OrderBillingPaymentMethodId = {
  BankTransfer: 'BANK_TRANSFER'
} as const;

export type OrderBillingPaymentMethodId = typeof OrderBillingPaymentMethodId[keyof typeof OrderBillingPaymentMethodId];
export type OrderCancelOrderByCodeInput = {
  code: Scalars['String']['input'];
};

export type OrderCodDelivery = {
  __typename?: 'OrderCodDelivery';
  address: Maybe<OrderAddress>;
};

export type OrderConnection = {
  __typename?: 'OrderConnection';
  edges: Array<Order>;
  pageInfo: Maybe<PageInfo>;
};

export type OrderDeposit = {
  __typename?: 'OrderDeposit';
  isConfirmed: Scalars['Boolean']['output'];
  usage: Maybe<Scalars['Rupiah']['output']>;
  value: Maybe<Scalars['Rupiah']['output']>;
};

export type OrderDetail = {
  __typename?: 'OrderDetail';
  cod: Maybe<OrderCodDelivery>;
  isPickupOnline: Scalars['Boolean']['output'];
  online: Maybe<OrderOnlineDelivery>;
  pickup: Maybe<OrderPickup>;
  pickupInformation: Maybe<OrderPickupInformation>;
  pickupOnlineHistory: Maybe<OrderPickupHistory>;
  totalBox: Maybe<Scalars['Int']['output']>;
  totalInformation: Maybe<OrderTotalInformation>;
};

export type OrderGuarantee = {
  __typename?: 'OrderGuarantee';
  expiredAt: Maybe<Scalars['UnixTime']['output']>;
  isDownloadable: Scalars['Boolean']['output'];
};

/** The id is the SKU code, repeated from order to order. */
export type OrderItem = {
  __typename?: 'OrderItem';
  guarantee: Maybe<OrderGuarantee>;
  id: Scalars['String']['output'];
  imageUrl: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
  price: Maybe<ProductListPrice>;
  quantity: Maybe<Scalars['Int']['output']>;
  /** Kilograms. */
  weight: Maybe<Scalars['Float']['output']>;
};

export type OrderLog = {
  __typename?: 'OrderLog';
  createdAt: Maybe<Scalars['UnixTime']['output']>;
  id: Scalars['String']['output'];
  status: Maybe<OrderLogStatus>;
};

export type OrderLogStatus = {
  __typename?: 'OrderLogStatus';
  id: Scalars['String']['output'];
  information: Scalars['String']['output'];
  name: Scalars['String']['output'];
  title: Scalars['String']['output'];
};

export type OrderOnlineDelivery = {
  __typename?: 'OrderOnlineDelivery';
  address: Maybe<OrderAddress>;
  airWaybillCode: Maybe<Scalars['String']['output']>;
  deliveryType: Maybe<Scalars['String']['output']>;
};

export type OrderPaymentInformation = {
  __typename?: 'OrderPaymentInformation';
  bankTransfer: Maybe<OrderBankTransfer>;
  billing: Maybe<OrderBilling>;
  deposit: Maybe<OrderDeposit>;
  paidAt: Maybe<Scalars['UnixTime']['output']>;
  totalPayment: Maybe<Scalars['Rupiah']['output']>;
};

export type OrderPickup = {
  __typename?: 'OrderPickup';
  code: Maybe<Scalars['String']['output']>;
};

export type OrderPickupBox = {
  __typename?: 'OrderPickupBox';
  boxCode: Scalars['String']['output'];
};

export type OrderPickupEntry = {
  __typename?: 'OrderPickupEntry';
  createdAt: Scalars['UnixTime']['output'];
  details: Array<OrderPickupBox>;
  pickerName: Scalars['String']['output'];
  /** The pickup's ordinal. */
  pickerNumber: Maybe<Scalars['Int']['output']>;
  pickerTelephone: Scalars['String']['output'];
  totalBox: Maybe<Scalars['Int']['output']>;
};

export type OrderPickupHistory = {
  __typename?: 'OrderPickupHistory';
  list: Array<OrderPickupEntry>;
  pickedBoxCount: Maybe<Scalars['Int']['output']>;
  unpickedBoxCount: Maybe<Scalars['Int']['output']>;
};

export type OrderPickupInformation = {
  __typename?: 'OrderPickupInformation';
  address: Scalars['String']['output'];
  branchId: Scalars['String']['output'];
  geocode: Maybe<Geocode>;
  name: Scalars['String']['output'];
  readableId: Scalars['String']['output'];
};

export type OrderState = {
  __typename?: 'OrderState';
  isCancelable: Scalars['Boolean']['output'];
  isCancelled: Scalars['Boolean']['output'];
  isCompleted: Scalars['Boolean']['output'];
  isFinished: Scalars['Boolean']['output'];
  isNeedPaymentConfirmation: Scalars['Boolean']['output'];
};

export type OrderStatus = {
  __typename?: 'OrderStatus';
  color: Maybe<OrderStatusColor>;
  id: Scalars['String']['output'];
  name: Scalars['String']['output'];
  title: Scalars['String']['output'];
};

export type OrderStatusChoice = {
  __typename?: 'OrderStatusChoice';
  id: Scalars['String']['output'];
  name: Scalars['String']['output'];
};

export type OrderStatusColor = {
  __typename?: 'OrderStatusColor';
  background: Scalars['String']['output'];
  text: Scalars['String']['output'];
};

/** An order type with the statuses that its orders can have. */
export type OrderStatusList = {
  __typename?: 'OrderStatusList';
  id: TypeId;
  name: Scalars['String']['output'];
  status: Array<OrderStatusChoice>;
};

export type OrderStatusListConnection = {
  __typename?: 'OrderStatusListConnection';
  edges: Array<OrderStatusList>;
};

export type OrderTotalInformation = {
  __typename?: 'OrderTotalInformation';
  additional: Maybe<Scalars['Rupiah']['output']>;
  dropship: Maybe<Scalars['Rupiah']['output']>;
  insurance: Maybe<Scalars['Rupiah']['output']>;
  items: Maybe<Scalars['Rupiah']['output']>;
  shipping: Maybe<Scalars['Rupiah']['output']>;
  voucher: Maybe<Scalars['Rupiah']['output']>;
};

export type OrderType = {
  __typename?: 'OrderType';
  id: OrderTypeId;
};

export const OrderTypeId = {
  Cod: 'COD',
  Direct: 'DIRECT',
  Online: 'ONLINE',
  Pickup: 'PICKUP',
  Service: 'SERVICE'
} as const;

export type OrderTypeId = typeof OrderTypeId[keyof typeof OrderTypeId];
export type OrderUniqueCode = {
  __typename?: 'OrderUniqueCode';
  /** Added to the amount, to tell transfers apart. */
  code: Maybe<Scalars['Rupiah']['output']>;
  /** The amount to transfer, code included. */
  total: Maybe<Scalars['Rupiah']['output']>;
};

/** Times are seconds. */
export type OtpLimits = {
  __typename?: 'OtpLimits';
  maxRequest: Scalars['Int']['output'];
  requestInterval: Scalars['Int']['output'];
  requestPenaltyTime: Scalars['Int']['output'];
};

export type Outcome = {
  __typename?: 'Outcome';
  isSuccess: Scalars['Boolean']['output'];
};

export type Pin = {
  __typename?: 'PIN';
  id: Scalars['String']['output'];
  status: Maybe<PinStatus>;
};

export type PinAddRequestInput = {
  pin: Scalars['String']['input'];
  token: Scalars['String']['input'];
};

/** Good for one use. */
export type PinToken = {
  __typename?: 'PINToken';
  token: Scalars['String']['output'];
};

export type PinTokenRequestInput = {
  intention: PinTokenIntention;
  pin: Scalars['String']['input'];
};

export type PinVerificationCode = {
  __typename?: 'PINVerificationCode';
  id: Scalars['String']['output'];
};

export type PinVerificationRequestInput = {
  code: Scalars['String']['input'];
};

export type PageBanner = {
  __typename?: 'PageBanner';
  bannerLink: Maybe<Scalars['String']['output']>;
  miniBanners: Array<MiniBanner>;
  mobileLargeBanner: Maybe<Scalars['String']['output']>;
  mobilePageBanner: Maybe<Scalars['String']['output']>;
};

export const PageBannerListType = {
  Brand: 'BRAND',
  Category: 'CATEGORY',
  Keyword: 'KEYWORD',
  Regevent: 'REGEVENT',
  Tag: 'TAG'
} as const;

export type PageBannerListType = typeof PageBannerListType[keyof typeof PageBannerListType];
export type PageInfo = {
  __typename?: 'PageInfo';
  /** Counted from 1. */
  currentPage: Maybe<Scalars['Int']['output']>;
  hasNextPage: Scalars['Boolean']['output'];
  hasPreviousPage: Scalars['Boolean']['output'];
  limit: Scalars['Int']['output'];
  total: Maybe<Scalars['Int']['output']>;
  totalPage: Maybe<Scalars['Int']['output']>;
};

export type Parade = {
  __typename?: 'Parade';
  countdown: Maybe<Countdown>;
  edges: Array<ProductList>;
  title: Scalars['String']['output'];
};

export type PasswordReset = {
  __typename?: 'PasswordReset';
  email: Scalars['String']['output'];
};

export const PinStatus = {
  Active: 'ACTIVE',
  Blocked: 'BLOCKED'
} as const;

export type PinStatus = typeof PinStatus[keyof typeof PinStatus];
export const PinTokenActivityLegacy = {
  Shopping: 'SHOPPING',
  Withdrawal: 'WITHDRAWAL'
} as const;

export type PinTokenActivityLegacy = typeof PinTokenActivityLegacy[keyof typeof PinTokenActivityLegacy];
export const PinTokenIntention = {
  DepositShopping: 'DEPOSIT_SHOPPING',
  DepositWithdrawal: 'DEPOSIT_WITHDRAWAL',
  PinCreate: 'PIN_CREATE'
} as const;

export type PinTokenIntention = typeof PinTokenIntention[keyof typeof PinTokenIntention];
export const PinTokenTypeLegacy = {
  Deposit: 'DEPOSIT'
} as const;

export type PinTokenTypeLegacy = typeof PinTokenTypeLegacy[keyof typeof PinTokenTypeLegacy];
/** The price for one kind of member. */
export type Price = {
  __typename?: 'Price';
  /** The price to pay. */
  bottom: Maybe<Scalars['Rupiah']['output']>;
  memberType: MemberType;
  name: Scalars['String']['output'];
  promoEndAt: Maybe<Scalars['UnixTime']['output']>;
  /** Seconds. */
  promoEndTimeRemaining: Maybe<Scalars['Int']['output']>;
  promoName: Maybe<Scalars['String']['output']>;
  /** The normal price. */
  top: Maybe<Scalars['Rupiah']['output']>;
};

/** One choice of variants; its SKUs are the colours of that choice. */
export type Product = {
  __typename?: 'Product';
  categoryIds: Array<Scalars['String']['output']>;
  detail: Maybe<ProductDetail>;
  /** Only when the product is asked for with an event's id. */
  event: Maybe<ProductEvent>;
  group: Maybe<ProductGroup>;
  id: Scalars['String']['output'];
  name: Scalars['String']['output'];
  quickOverview: Maybe<Scalars['String']['output']>;
  rating: Maybe<Scalars['Float']['output']>;
  reviewSummary: Maybe<ReviewSummary>;
  reviewTotal: Maybe<Scalars['Int']['output']>;
  skus: Array<ProductSku>;
  variantValues: Array<VariantValue>;
  variants: Array<ProductVariant>;
  weight: Maybe<Weight>;
};

export type ProductBrand = {
  __typename?: 'ProductBrand';
  brandPageUrl: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
};

export type ProductConnection = {
  __typename?: 'ProductConnection';
  edges: Array<Product>;
  pageInfo: Maybe<PageInfo>;
};

export type ProductDetail = {
  __typename?: 'ProductDetail';
  /** One item per line. */
  boxItem: Maybe<Scalars['String']['output']>;
  brand: Maybe<ProductBrand>;
  /** HTML. */
  content: Maybe<Scalars['String']['output']>;
  displayVideoUrls: Array<Scalars['String']['output']>;
  guideUrl: Maybe<Scalars['String']['output']>;
  id: Scalars['String']['output'];
  info: Maybe<Scalars['String']['output']>;
  specification: Maybe<Array<ProductSpecification>>;
  videoUrls: Maybe<Array<Scalars['String']['output']>>;
  warranty: Maybe<Scalars['String']['output']>;
  warrantyInfo: Maybe<Scalars['String']['output']>;
};

export type ProductEvent = {
  __typename?: 'ProductEvent';
  end: Scalars['UnixTime']['output'];
  eventId: Scalars['String']['output'];
  eventLegacyId: Scalars['Int']['output'];
  price: Scalars['Rupiah']['output'];
  skuId: Scalars['String']['output'];
  start: Scalars['UnixTime']['output'];
  /** The share already sold, 0 to 100. */
  stockPercent: Maybe<Scalars['Float']['output']>;
  stockTypeText: Scalars['String']['output'];
};

export type ProductFaq = {
  __typename?: 'ProductFAQ';
  answer: Scalars['String']['output'];
  question: Scalars['String']['output'];
};

export type ProductFaqConnection = {
  __typename?: 'ProductFAQConnection';
  edges: Array<ProductFaq>;
  pageInfo: Maybe<PageInfo>;
};

export type ProductGroup = {
  __typename?: 'ProductGroup';
  code: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
  nameOnly: Scalars['String']['output'];
};

export type ProductImage = {
  __typename?: 'ProductImage';
  large: Scalars['String']['output'];
  medium: Scalars['String']['output'];
  original: Scalars['String']['output'];
  small: Scalars['String']['output'];
};

/** One SKU as a card. The id is the SKU code; an event's card for the same SKU has another price. */
export type ProductList = {
  __typename?: 'ProductList';
  appScreen: Maybe<AppScreen>;
  badge: Maybe<ProductListBadge>;
  event: Maybe<ProductListEvent>;
  group: Maybe<ProductListGroup>;
  id: Scalars['String']['output'];
  imageUrl: Maybe<Scalars['String']['output']>;
  isActive: Scalars['Boolean']['output'];
  isAvailable: Scalars['Boolean']['output'];
  isBestSeller: Scalars['Boolean']['output'];
  isWatched: Scalars['Boolean']['output'];
  legacyId: Scalars['Int']['output'];
  price: Maybe<ProductListPrice>;
  stocks: Array<ProductListStock>;
  url: Scalars['String']['output'];
  variants: Maybe<ProductListVariants>;
  /** Grams. */
  weight: Maybe<Scalars['Float']['output']>;
  weightInKg: Maybe<Scalars['Float']['output']>;
};

export const ProductListBadge = {
  ComingSoon: 'COMING_SOON',
  New: 'NEW'
} as const;

export type ProductListBadge = typeof ProductListBadge[keyof typeof ProductListBadge];
export type ProductListBrand = {
  __typename?: 'ProductListBrand';
  id: Scalars['String']['output'];
  name: Scalars['String']['output'];
  path: Scalars['String']['output'];
};

/** Its children differ from list to list. */
export type ProductListCategory = {
  __typename?: 'ProductListCategory';
  children: Array<ProductListCategory>;
  id: Scalars['String']['output'];
  name: Scalars['String']['output'];
  path: Scalars['String']['output'];
};

export type ProductListColor = {
  __typename?: 'ProductListColor';
  id: Scalars['String']['output'];
  name: Scalars['String']['output'];
};

export type ProductListConnection = {
  __typename?: 'ProductListConnection';
  countdown: Maybe<Countdown>;
  edges: Array<ProductList>;
  filter: Maybe<ProductListFilter>;
  /** Only when asked for with isShowMainFilter. */
  mainFilter: Maybe<ProductListMainFilter>;
  pageInfo: Maybe<PageInfo>;
};

export const ProductListConnectionStatus = {
  NotFound: 'NOT_FOUND',
  Redirect: 'REDIRECT',
  Success: 'SUCCESS'
} as const;

export type ProductListConnectionStatus = typeof ProductListConnectionStatus[keyof typeof ProductListConnectionStatus];
export type ProductListCount = {
  __typename?: 'ProductListCount';
  count: Scalars['Int']['output'];
};

export type ProductListEvent = {
  __typename?: 'ProductListEvent';
  eventLegacyId: Scalars['Int']['output'];
  /** The share already sold, 0 to 100. */
  stockPercent: Maybe<Scalars['Float']['output']>;
  stockType: EventStockType;
  stockTypeText: Scalars['String']['output'];
};

/** The filter in force on a list. */
export type ProductListFilter = {
  __typename?: 'ProductListFilter';
  brand: Array<ProductListBrand>;
  category: Array<ProductListFilterCategory>;
  color: Array<ProductListColor>;
  stock: Array<ProductListLocation>;
};

export type ProductListFilterCategory = {
  __typename?: 'ProductListFilterCategory';
  name: Scalars['String']['output'];
  path: Scalars['String']['output'];
};

export type ProductListGroup = {
  __typename?: 'ProductListGroup';
  code: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
};

export type ProductListLocation = {
  __typename?: 'ProductListLocation';
  id: Scalars['String']['output'];
  name: Scalars['String']['output'];
};

/** The facets that a list offers. */
export type ProductListMainFilter = {
  __typename?: 'ProductListMainFilter';
  brand: Array<ProductListBrand>;
  category: Array<ProductListCategory>;
  color: Array<ProductListColor>;
  stock: Array<ProductListLocation>;
};

export type ProductListPrice = {
  __typename?: 'ProductListPrice';
  /** The price to pay. */
  bottom: Maybe<Scalars['Rupiah']['output']>;
  /** Such as 40%. */
  discount: Scalars['String']['output'];
  /** The normal price; 0 without a discount. */
  top: Maybe<Scalars['Rupiah']['output']>;
};

export const ProductListSort = {
  BestMatch: 'BEST_MATCH',
  NameAsc: 'NAME_ASC',
  Newest: 'NEWEST',
  PriceAsc: 'PRICE_ASC',
  PriceDesc: 'PRICE_DESC',
  StockDesc: 'STOCK_DESC'
} as const;

export type ProductListSort = typeof ProductListSort[keyof typeof ProductListSort];
/** The id is the location's, shared by all products. */
export type ProductListStock = {
  __typename?: 'ProductListStock';
  id: Scalars['String']['output'];
  initial: Scalars['String']['output'];
  type: ProductListStockType;
};

export const ProductListStockType = {
  Available: 'AVAILABLE',
  PreOrder: 'PRE_ORDER',
  /** The server's own spelling. */
  Remanining: 'REMANINING',
  SoldOut: 'SOLD_OUT'
} as const;

export type ProductListStockType = typeof ProductListStockType[keyof typeof ProductListStockType];
export const ProductListType = {
  BestBuy: 'BEST_BUY',
  ComingSoon: 'COMING_SOON',
  JustArrived: 'JUST_ARRIVED',
  LimitedDeal: 'LIMITED_DEAL',
  RelatedProduct: 'RELATED_PRODUCT',
  SeoKeyword: 'SEO_KEYWORD',
  SimilarProduct: 'SIMILAR_PRODUCT',
  TodayDeal: 'TODAY_DEAL',
  WhatsNew: 'WHATS_NEW'
} as const;

export type ProductListType = typeof ProductListType[keyof typeof ProductListType];
export type ProductListVariants = {
  __typename?: 'ProductListVariants';
  variant1: Maybe<Scalars['String']['output']>;
  variant2: Maybe<Scalars['String']['output']>;
  variantColor: Maybe<Scalars['String']['output']>;
};

export type ProductReview = {
  __typename?: 'ProductReview';
  content: Scalars['String']['output'];
  createdAt: Scalars['UnixTime']['output'];
  helpfulTotal: Scalars['Int']['output'];
  id: Scalars['String']['output'];
  isHelpful: Scalars['Boolean']['output'];
  /** Stars, 1 to 5. */
  rating: Scalars['Float']['output'];
  reviewerName: Scalars['String']['output'];
  title: Scalars['String']['output'];
};

export type ProductReviewAddProductReviewInput = {
  /** The product's id. */
  id: Scalars['String']['input'];
  /** Twice the number of stars. */
  rating: Scalars['Int']['input'];
  review: Scalars['String']['input'];
  title: Scalars['String']['input'];
};

export type ProductReviewConnection = {
  __typename?: 'ProductReviewConnection';
  edges: Array<ProductReview>;
  pageInfo: Maybe<PageInfo>;
};

/** The id is the SKU code. */
export type ProductSku = {
  __typename?: 'ProductSKU';
  color: Maybe<Color>;
  id: Scalars['String']['output'];
  images: Array<ProductImage>;
  isActive: Scalars['Boolean']['output'];
  isComingSoon: Scalars['Boolean']['output'];
  isWatched: Scalars['Boolean']['output'];
  prices: Array<Price>;
  product: Maybe<Product>;
  slug: Scalars['String']['output'];
  stockStatus: Array<StockStatus>;
  stocks: Array<BranchStock>;
  stores: Array<ProductStore>;
  volume: Maybe<Volume>;
};

export type ProductSkuConnection = {
  __typename?: 'ProductSKUConnection';
  edges: Array<ProductSku>;
  pageInfo: Maybe<PageInfo>;
};

export type ProductSkuAddProductSkuToRemindMeInput = {
  branchIds: Array<Scalars['String']['input']>;
  email: Scalars['String']['input'];
  id: Scalars['String']['input'];
};

export type ProductSpecification = {
  __typename?: 'ProductSpecification';
  name: Scalars['String']['output'];
  otherValue: Maybe<Scalars['String']['output']>;
  value: Scalars['String']['output'];
};

/** A collection point that orders the SKU from the warehouse. */
export type ProductStore = {
  __typename?: 'ProductStore';
  deliveries: Array<Delivery>;
  initial: Scalars['String']['output'];
  leadTime: Maybe<LeadTime>;
  name: Scalars['String']['output'];
  stockBranchId: Scalars['String']['output'];
  stockType: StoreStockType;
};

export type ProductVariant = {
  __typename?: 'ProductVariant';
  id: Scalars['String']['output'];
  options: Array<ProductVariantOption>;
};

/** Holds either further options or SKUs. */
export type ProductVariantOption = {
  __typename?: 'ProductVariantOption';
  label: Scalars['String']['output'];
  options: Array<ProductVariantOption>;
  skus: Array<ProductVariantSku>;
  value: Scalars['String']['output'];
};

export type ProductVariantSku = {
  __typename?: 'ProductVariantSku';
  color: Maybe<Color>;
  id: Scalars['String']['output'];
  image: Maybe<Scalars['String']['output']>;
  price: Maybe<Price>;
  slug: Scalars['String']['output'];
  stocks: Array<ProductVariantSkuStock>;
};

export type ProductVariantSkuStock = {
  __typename?: 'ProductVariantSkuStock';
  branchId: Scalars['String']['output'];
  isStockAvailable: Scalars['Boolean']['output'];
  name: Scalars['String']['output'];
};

/** Its city is that of the address, so one id comes with different cities. */
export type Province = {
  __typename?: 'Province';
  city: Maybe<City>;
  id: Scalars['String']['output'];
  name: Scalars['String']['output'];
};

export type Query = {
  __typename?: 'Query';
  allDepositBalances: DepositBalanceConnection;
  allHistoryDepositActivities: DepositActivityConnection;
  allLegacyBranches: LegacyBranchConnection;
  allOrderStatusList: OrderStatusListConnection;
  allOrders: OrderConnection;
  allPendingDepositActivities: DepositActivityConnection;
  allPopularProductsBySKUId: ProductConnection;
  allProductFAQsByProductId: ProductFaqConnection;
  allProductReviewsByProductId: ProductReviewConnection;
  allProductSKUByComingSoon: ComingSoonSkuConnection;
  allProductSKUByLaunchingDate: ProductSkuConnection;
  allRelatedProductsBySKUId: ProductConnection;
  allVideoShopping: VideoShoppingConnection;
  checkoutStockInfoBySKUId: Array<CheckoutStockInfo>;
  codeByActivationMemberLink: ActivationCode;
  countProductList: ProductListCount;
  currentAuthenticatedMember: Member;
  currentAuthenticatedMemberAddress: Array<LegacyMemberAddress>;
  currentAuthenticatedMemberPIN: Pin;
  currentCart: Cart;
  depositBalanceByBranchId: Maybe<DepositBalance>;
  getCategoryList: Array<CategoryListItem>;
  getEvent: EventConnection;
  getHomeData: HomeData;
  getMemberAddress: Array<MemberAddress>;
  getPageBanner: Maybe<PageBanner>;
  getParade: Parade;
  getPostalCodes: Array<Scalars['String']['output']>;
  getProductList: ProductListConnection;
  getRegions: Array<Region>;
  getStockGroupBySKUId: Array<StockGroup>;
  getWatchlist: WatchlistConnection;
  linkedEmailBySocialAccount: Maybe<LinkedEmail>;
  orderByCode: Order;
  processingDepositById: DepositActivity;
  productById: Maybe<Product>;
  productByLegacyItemId: Maybe<LegacyItem>;
  productBySKUId: Maybe<Product>;
};


export type QueryAllHistoryDepositActivitiesArgs = {
  branchId: Scalars['String']['input'];
  endDate?: InputMaybe<Scalars['String']['input']>;
  page?: InputMaybe<Scalars['Int']['input']>;
  startDate?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<Scalars['String']['input']>;
};


export type QueryAllOrdersArgs = {
  code?: InputMaybe<Scalars['String']['input']>;
  end?: InputMaybe<Scalars['String']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  page?: InputMaybe<Scalars['Int']['input']>;
  start?: InputMaybe<Scalars['String']['input']>;
  statusId?: InputMaybe<Scalars['String']['input']>;
  typeId?: InputMaybe<TypeId>;
};


export type QueryAllPendingDepositActivitiesArgs = {
  branchId: Scalars['String']['input'];
};


export type QueryAllPopularProductsBySkuIdArgs = {
  id: Scalars['String']['input'];
  limit?: InputMaybe<Scalars['Int']['input']>;
  page?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryAllProductFaQsByProductIdArgs = {
  id: Scalars['String']['input'];
  limit?: InputMaybe<Scalars['Int']['input']>;
  page?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryAllProductReviewsByProductIdArgs = {
  id: Scalars['String']['input'];
  limit?: InputMaybe<Scalars['Int']['input']>;
  page?: InputMaybe<Scalars['Int']['input']>;
  rating?: InputMaybe<Rating>;
};


export type QueryAllProductSkuByComingSoonArgs = {
  legacyCategoryId?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  page?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryAllProductSkuByLaunchingDateArgs = {
  categoryId?: InputMaybe<Scalars['String']['input']>;
  launchingDateType: LaunchingDateType;
  legacyCategoryId?: InputMaybe<Scalars['Int']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  page?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryAllRelatedProductsBySkuIdArgs = {
  id: Scalars['String']['input'];
  limit?: InputMaybe<Scalars['Int']['input']>;
  page?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryAllVideoShoppingArgs = {
  id?: InputMaybe<Scalars['String']['input']>;
  lastId?: InputMaybe<Scalars['String']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryCheckoutStockInfoBySkuIdArgs = {
  id: Scalars['String']['input'];
};


export type QueryCodeByActivationMemberLinkArgs = {
  link: Scalars['String']['input'];
};


export type QueryCountProductListArgs = {
  brand?: InputMaybe<Scalars['String']['input']>;
  brandLegacy?: InputMaybe<Scalars['Int']['input']>;
  category?: InputMaybe<Scalars['String']['input']>;
  color?: InputMaybe<Scalars['String']['input']>;
  isReadyStock?: InputMaybe<Scalars['Boolean']['input']>;
  keyword?: InputMaybe<Scalars['String']['input']>;
  maxPrice?: InputMaybe<Scalars['Int']['input']>;
  minPrice?: InputMaybe<Scalars['Int']['input']>;
  path?: InputMaybe<Scalars['String']['input']>;
  productListType?: InputMaybe<ProductListType>;
  stock?: InputMaybe<Scalars['String']['input']>;
  tag?: InputMaybe<Scalars['String']['input']>;
};


export type QueryDepositBalanceByBranchIdArgs = {
  branchId: Scalars['String']['input'];
};


export type QueryGetEventArgs = {
  isShowDetail?: InputMaybe<Scalars['Boolean']['input']>;
  key: Scalars['String']['input'];
  keyword?: InputMaybe<Scalars['String']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  page?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetHomeDataArgs = {
  homeDataTypes: Array<HomeDataTypesListItem>;
};


export type QueryGetPageBannerArgs = {
  id?: InputMaybe<Scalars['String']['input']>;
  pageBannerListType?: InputMaybe<PageBannerListType>;
  path?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetParadeArgs = {
  productListType?: InputMaybe<ProductListType>;
};


export type QueryGetPostalCodesArgs = {
  regionId?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetProductListArgs = {
  brand?: InputMaybe<Scalars['String']['input']>;
  brandLegacy?: InputMaybe<Scalars['Int']['input']>;
  category?: InputMaybe<Scalars['String']['input']>;
  color?: InputMaybe<Scalars['String']['input']>;
  isReadyStock?: InputMaybe<Scalars['Boolean']['input']>;
  isShowMainFilter?: InputMaybe<Scalars['Boolean']['input']>;
  isSimple?: InputMaybe<Scalars['Boolean']['input']>;
  keyword?: InputMaybe<Scalars['String']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  maxPrice?: InputMaybe<Scalars['Int']['input']>;
  minPrice?: InputMaybe<Scalars['Int']['input']>;
  page?: InputMaybe<Scalars['Int']['input']>;
  path?: InputMaybe<Scalars['String']['input']>;
  productListSort?: InputMaybe<ProductListSort>;
  productListType?: InputMaybe<ProductListType>;
  relatedSkuId?: InputMaybe<Scalars['String']['input']>;
  stock?: InputMaybe<Scalars['String']['input']>;
  tag?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetRegionsArgs = {
  keyword?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetStockGroupBySkuIdArgs = {
  id: Scalars['String']['input'];
};


export type QueryGetWatchlistArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  page?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryLinkedEmailBySocialAccountArgs = {
  cognitoUsername: Scalars['String']['input'];
  socialEmail: Scalars['String']['input'];
};


export type QueryOrderByCodeArgs = {
  code: Scalars['String']['input'];
};


export type QueryProcessingDepositByIdArgs = {
  id: Scalars['String']['input'];
};


export type QueryProductByIdArgs = {
  id: Scalars['String']['input'];
};


export type QueryProductByLegacyItemIdArgs = {
  eventId?: InputMaybe<Scalars['String']['input']>;
  eventLegacyId?: InputMaybe<Scalars['Int']['input']>;
  id: Scalars['Int']['input'];
};


export type QueryProductBySkuIdArgs = {
  eventId?: InputMaybe<Scalars['String']['input']>;
  skuId: Scalars['String']['input'];
};

export const Rating = {
  '1': '_1',
  '2': '_2',
  '3': '_3',
  '4': '_4',
  '5': '_5'
} as const;

export type Rating = typeof Rating[keyof typeof Rating];
export type Region = {
  __typename?: 'Region';
  id: Scalars['String']['output'];
  legacyId: Scalars['Int']['output'];
  name: Scalars['String']['output'];
};

export type ResetMemberPasswordInput = {
  code: Scalars['String']['input'];
  confirmNewPassword: Scalars['String']['input'];
  newPassword: Scalars['String']['input'];
};

export type ReviewCount = {
  __typename?: 'ReviewCount';
  rating1: Maybe<Scalars['Int']['output']>;
  rating2: Maybe<Scalars['Int']['output']>;
  rating3: Maybe<Scalars['Int']['output']>;
  rating4: Maybe<Scalars['Int']['output']>;
  rating5: Maybe<Scalars['Int']['output']>;
};

export type ReviewSummary = {
  __typename?: 'ReviewSummary';
  id: Scalars['String']['output'];
  rating: Maybe<Scalars['Float']['output']>;
  reviewCount: Maybe<ReviewCount>;
};

export type ShoppingMethod = {
  __typename?: 'ShoppingMethod';
  cod: Scalars['Boolean']['output'];
  online: Scalars['Boolean']['output'];
  pickUpStore: Scalars['Boolean']['output'];
};

export type SkuLineInput = {
  /** The SKU code. */
  id: Scalars['String']['input'];
  quantity: Scalars['Int']['input'];
};

export type SpecialEventValidation = {
  __typename?: 'SpecialEventValidation';
  isValid: Scalars['Boolean']['output'];
};

export type SsdStore = {
  __typename?: 'SsdStore';
  name: Scalars['String']['output'];
};

export type StockGroup = {
  __typename?: 'StockGroup';
  name: Scalars['String']['output'];
  selectBranchId: Scalars['String']['output'];
  stores: Array<Scalars['String']['output']>;
  text: Scalars['String']['output'];
  type: StockGroupType;
};

export const StockGroupType = {
  Available: 'AVAILABLE',
  SoldOut: 'SOLD_OUT'
} as const;

export type StockGroupType = typeof StockGroupType[keyof typeof StockGroupType];
export type StockInfoItem = {
  __typename?: 'StockInfoItem';
  initial: Scalars['String']['output'];
  isReminded: Scalars['Boolean']['output'];
  name: Scalars['String']['output'];
  stockBranchId: Scalars['String']['output'];
  text: Scalars['String']['output'];
  type: StockInfoItemType;
};

export const StockInfoItemType = {
  Available: 'AVAILABLE',
  PreOrder: 'PRE_ORDER',
  Remaining: 'REMAINING',
  Restock: 'RESTOCK',
  SoldOut: 'SOLD_OUT'
} as const;

export type StockInfoItemType = typeof StockInfoItemType[keyof typeof StockInfoItemType];
export type StockStatus = {
  __typename?: 'StockStatus';
  initial: Scalars['String']['output'];
  type: StockStatusType;
};

export const StockStatusType = {
  Available: 'AVAILABLE',
  PreOrder: 'PRE_ORDER',
  SoldOut: 'SOLD_OUT'
} as const;

export type StockStatusType = typeof StockStatusType[keyof typeof StockStatusType];
export const StoreStockType = {
  PreOrder: 'PRE_ORDER',
  SoldOut: 'SOLD_OUT'
} as const;

export type StoreStockType = typeof StoreStockType[keyof typeof StoreStockType];
export type SubscribeNewsletterInput = {
  email: Scalars['String']['input'];
};

export const TagSchemaType = {
  Cari: 'CARI',
  General: 'GENERAL',
  Homepage: 'HOMEPAGE',
  Product: 'PRODUCT'
} as const;

export type TagSchemaType = typeof TagSchemaType[keyof typeof TagSchemaType];
export const Type = {
  ProductView: 'PRODUCT_VIEW',
  VideoView: 'VIDEO_VIEW'
} as const;

export type Type = typeof Type[keyof typeof Type];
export const TypeId = {
  Cod: 'COD',
  Direct: 'DIRECT',
  Online: 'ONLINE',
  Pickup: 'PICKUP',
  Service: 'SERVICE'
} as const;

export type TypeId = typeof TypeId[keyof typeof TypeId];
export type UpdateMemberAddressRequestInput = {
  address: Scalars['String']['input'];
  isPrimary: Scalars['Boolean']['input'];
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  mapAddress?: InputMaybe<Scalars['String']['input']>;
  mapPostalCode?: InputMaybe<Scalars['String']['input']>;
  postalCode: Scalars['String']['input'];
  receiver: Scalars['String']['input'];
  /** 0 when no region is chosen. */
  regionId: Scalars['ID']['input'];
  telephone: Scalars['String']['input'];
};

export type ValidateCheckoutRequestInput = {
  dropship: Scalars['Boolean']['input'];
  eventId?: InputMaybe<Scalars['String']['input']>;
  /** The store option's id. */
  id: Scalars['String']['input'];
  items: Array<SkuLineInput>;
};

export type ValidateCheckoutSpecialEventInput = {
  eventId: Scalars['String']['input'];
};

export type ValidateCheckoutVoucherRequestInput = {
  deliveryTypeCode?: InputMaybe<Scalars['String']['input']>;
  items: Array<VoucherLineInput>;
  optionId?: InputMaybe<Scalars['String']['input']>;
  voucherCode: Scalars['String']['input'];
};

export type ValidateSsdInput = {
  token: Scalars['String']['input'];
};

export type VariantValue = {
  __typename?: 'VariantValue';
  label: Scalars['String']['output'];
  value: Scalars['String']['output'];
};

export type VerifyMemberOtpEmailRequestInput = {
  code: Scalars['String']['input'];
};

export type VerifyMemberOtpRequestInput = {
  code: Scalars['String']['input'];
  phoneNumber: Scalars['String']['input'];
};

export type VideoShoppingConnection = {
  __typename?: 'VideoShoppingConnection';
  edges: Array<VideoShoppingList>;
};

export type VideoShoppingList = {
  __typename?: 'VideoShoppingList';
  caption: Scalars['String']['output'];
  hashtags: Array<Scalars['String']['output']>;
  id: Scalars['String']['output'];
  pageUrl: Scalars['String']['output'];
  skus: Array<ProductList>;
  thumbnailUrl: Scalars['String']['output'];
  title: Scalars['String']['output'];
  videoUrl: Scalars['String']['output'];
};

export type VideoShoppingViewRequestInput = {
  id: Scalars['String']['input'];
  /** Only with PRODUCT_VIEW. */
  skuId?: InputMaybe<Scalars['String']['input']>;
  type: Type;
};

export type Volume = {
  __typename?: 'Volume';
  height: Maybe<Scalars['Float']['output']>;
  length: Maybe<Scalars['Float']['output']>;
  unit: Scalars['String']['output'];
  width: Maybe<Scalars['Float']['output']>;
};

export type VoucherLineInput = {
  quantity: Scalars['Int']['input'];
  skuCode: Scalars['String']['input'];
};

export type WatchlistConnection = {
  __typename?: 'WatchlistConnection';
  /** Inactive products that were taken off the list. */
  deletedCount: Maybe<Scalars['Int']['output']>;
  edges: Array<ProductList>;
  pageInfo: Maybe<PageInfo>;
};

export type Weight = {
  __typename?: 'Weight';
  unit: Scalars['String']['output'];
  value: Maybe<Scalars['Float']['output']>;
};

export type WithdrawalBank = {
  __typename?: 'WithdrawalBank';
  idv1: Id2;
  name: Scalars['String']['output'];
};

export type WithdrawalBankAccount = {
  __typename?: 'WithdrawalBankAccount';
  number: Scalars['String']['output'];
  owner: Scalars['String']['output'];
};

export type FieldNames = {
  ActivationCode: 'unpackedCode';
  AppScreen: 'title' | 'type' | 'value';
  AppScreenValue: 'brand' | 'eventId' | 'path' | 'skuCode' | 'tag';
  Bank: 'idv1' | 'image' | 'name';
  BankAccount: 'accountNumber' | 'bank' | 'id' | 'name';
  Branch: 'city' | 'contact' | 'groupId' | 'id' | 'latitude' | 'longitude' | 'onlineDeliveries' | 'publicInitial' | 'readableId' | 'shoppingMethod';
  BranchAddress: 'addressLocality' | 'addressRegion' | 'id' | 'postalCode' | 'streetAddress';
  BranchContact: 'address' | 'contacts' | 'email' | 'id' | 'map' | 'mapEmbed' | 'off' | 'operationHour';
  BranchContactDetail: 'id' | 'name' | 'value';
  BranchContactGroup: 'details' | 'id';
  BranchOperationDay: 'id' | 'labelId';
  BranchOperationHour: 'close' | 'day' | 'id' | 'open';
  BranchStock: 'branchId' | 'branchPublicInitial' | 'isMainWarehouse' | 'isReminded' | 'isStockAvailableSoon' | 'lastStockAt' | 'name' | 'stockAvailableAt' | 'stockRemaining';
  Cart: 'cartOwnerId' | 'id' | 'items' | 'total' | 'totalQuantity';
  CartItem: 'id' | 'productSKU' | 'quantity';
  CategoryBrand: 'appScreen' | 'image' | 'name';
  CategoryEntry: 'appScreen' | 'children' | 'name';
  CategoryListItem: 'appScreen' | 'banner' | 'brands' | 'categories' | 'children' | 'id' | 'name' | 'skus';
  CategoryPicture: 'appScreen' | 'image';
  CheckoutCodData: 'fee' | 'weight';
  CheckoutFee: 'fee' | 'isSelected' | 'range' | 'weight';
  CheckoutFeeRange: 'max' | 'min';
  CheckoutFeeWeight: 'max' | 'min';
  CheckoutOption: 'announcements' | 'cod' | 'online' | 'pickup' | 'selfRequestType';
  CheckoutResult: 'depositActivityId' | 'order';
  CheckoutStockInfo: 'items' | 'name';
  CheckoutStore: 'dropship' | 'name' | 'options' | 'warning';
  CheckoutStoreDropship: 'fee' | 'isAllow';
  CheckoutStoreOption: 'disabledText' | 'id' | 'isEnabled' | 'isSelected' | 'legacy' | 'outboundBranchId' | 'skuList' | 'stockBranchId' | 'stockBranchName' | 'text' | 'totalDisabledSku' | 'totalEnabledSku' | 'totalSku' | 'type' | 'warningText';
  CheckoutStoreOptionLegacy: 'outboundBranchId' | 'salesBranchId' | 'stockBranchId';
  CheckoutStoreOptionSku: 'id' | 'isEnabled' | 'price' | 'stockValue' | 'subtotal' | 'totalWeight' | 'weight';
  CheckoutTypeOption: 'disabledText' | 'fees' | 'isEnabled' | 'stores' | 'text' | 'type';
  CheckoutValidation: 'checkoutUrl' | 'checkoutUrlV2';
  CheckoutVoucher: 'deliveryTypeCode' | 'discountDeliveryPrice' | 'discountSkuPrice';
  City: 'id' | 'name';
  Color: 'border' | 'code' | 'colorCode' | 'colorCode2' | 'name';
  ComingSoonSKU: 'color' | 'group' | 'id' | 'image' | 'name' | 'price' | 'quickOverview' | 'slug' | 'stockAvailableAt' | 'variantValues';
  ComingSoonSKUConnection: 'edges' | 'pageInfo';
  Countdown: 'end' | 'start';
  Delivery: 'logo';
  DepositActivity: 'branch' | 'createdAt' | 'id' | 'order' | 'status' | 'type' | 'value' | 'withdrawal';
  DepositActivityConnection: 'edges' | 'pageInfo';
  DepositBalance: 'branch' | 'isUserWithdrawable' | 'value';
  DepositBalanceConnection: 'edges' | 'pageInfo';
  DepositBranch: 'id' | 'name';
  DepositOrder: 'code' | 'id';
  DepositWithdrawal: 'bank' | 'bankAccount';
  EventConnection: 'detail' | 'edges' | 'pageInfo';
  EventCounter: 'inPage' | 'total';
  EventDetail: 'counterPage' | 'description' | 'image' | 'key' | 'schedule' | 'termsAndCondition' | 'title';
  EventSchedule: 'end' | 'now' | 'start';
  Geocode: 'latitude' | 'longitude';
  HomeAnnouncement: 'link' | 'message';
  HomeBanner: 'side' | 'sideMedium' | 'slide';
  HomeData: 'announcement' | 'banner' | 'categoryPopular' | 'longBanner' | 'mostSearch' | 'parade' | 'torvakValue' | 'videoShopping';
  HomeLink: 'appScreen' | 'image' | 'link' | 'title';
  HomeLongBanner: 'link' | 'mobileImage' | 'webImage';
  HomeMostSearch: 'image' | 'link' | 'title' | 'totalProduct';
  HomeParade: 'countdown' | 'items' | 'link' | 'title' | 'type';
  HomeParadeItem: 'id' | 'imageUrl' | 'link' | 'price' | 'stockPercent' | 'stockType' | 'stockTypeText';
  LeadTime: 'max' | 'min';
  LegacyBranch: 'branch' | 'id';
  LegacyBranchConnection: 'edges';
  LegacyItem: 'id' | 'product' | 'selectedSku';
  LegacyMemberAddress: 'bottom' | 'encodedId' | 'id' | 'isPrimary' | 'mid' | 'postal' | 'province' | 'receiver' | 'region' | 'telephone' | 'top';
  LinkedEmail: 'email';
  Member: 'email' | 'id' | 'isPhoneVerified' | 'memberType' | 'name' | 'telephone';
  MemberAddress: 'address' | 'id' | 'isPrimary' | 'latitude' | 'longitude' | 'mapAddress' | 'mapPostalCode' | 'postalCode' | 'province' | 'receiver' | 'region' | 'telephone';
  MemberOutcome: 'success';
  MiniBanner: 'link' | 'mobile';
  Mutation: 'acceptDepositActivity' | 'activateCurrentAuthenticatedMember' | 'addDepositActivityWithdrawal' | 'addHelpfulProductReview' | 'addItemsToCart' | 'addMemberAddress' | 'addPIN' | 'addPINToken' | 'addPINVerification' | 'addPINVerificationCode' | 'addProductReview' | 'addProductSKUToRemindMe' | 'addProductSKUToWatchlist' | 'cancelDepositActivity' | 'cancelOrderByCode' | 'checkoutCOD' | 'checkoutEvent' | 'checkoutOnlineDropship' | 'checkoutOnlineStandard' | 'checkoutPickup' | 'checkoutSsd' | 'confirmDeleteAuthenticatedMember' | 'confirmEmailUpdateCurrentAuthenticatedMember' | 'createMemberOtp' | 'createMemberOtpEmail' | 'deleteAuthenticatedMember' | 'deleteItemsFromCart' | 'deleteMemberAddress' | 'getCheckoutCodData' | 'getCheckoutOptions' | 'getMemberOtp' | 'getMemberOtpEmail' | 'getOnlineData' | 'postSocialAuthenticate' | 'removeProductSKUFromWatchlist' | 'resetMemberPassword' | 'subscribeNewsletter' | 'updateEmailCurrentAuthenticatedMember' | 'updateItemFromCart' | 'updateMemberAddress' | 'updateNameCurrentAuthenticatedMember' | 'updatePhoneCurrentAuthenticatedMember' | 'updatePrimaryMemberAddress' | 'validateCheckoutOption' | 'validateCheckoutSpecialEvent' | 'validateCheckoutVoucher' | 'validateDeleteAuthenticatedMember' | 'validatePhoneNumber' | 'validateSsd' | 'verifyMemberOtp' | 'verifyMemberOtpEmail' | 'viewVideoShopping';
  OnlineData: 'list' | 'totalWeight';
  OnlineDataItem: 'code' | 'day' | 'fee' | 'information' | 'name' | 'totalFee' | 'totalWeight' | 'warningCode';
  Order: 'code' | 'createdAt' | 'detail' | 'id' | 'isDropship' | 'isHandledByKordavi' | 'items' | 'legacyId' | 'log' | 'outboundBranchName' | 'paymentInformation' | 'salesBranchName' | 'state' | 'status' | 'stockBranchName' | 'total' | 'type' | 'waitingPaymentExpiredAt';
  OrderAddress: 'address' | 'cityName' | 'postalCode' | 'provinceName' | 'receiver' | 'telephone';
  OrderBankTransfer: 'bankAccounts' | 'uniqueCode';
  OrderBilling: 'method' | 'value';
  OrderBillingPaymentMethod: 'idv1' | 'name';
  OrderCodDelivery: 'address';
  OrderConnection: 'edges' | 'pageInfo';
  OrderDeposit: 'isConfirmed' | 'usage' | 'value';
  OrderDetail: 'cod' | 'isPickupOnline' | 'online' | 'pickup' | 'pickupInformation' | 'pickupOnlineHistory' | 'totalBox' | 'totalInformation';
  OrderGuarantee: 'expiredAt' | 'isDownloadable';
  OrderItem: 'guarantee' | 'id' | 'imageUrl' | 'name' | 'price' | 'quantity' | 'weight';
  OrderLog: 'createdAt' | 'id' | 'status';
  OrderLogStatus: 'id' | 'information' | 'name' | 'title';
  OrderOnlineDelivery: 'address' | 'airWaybillCode' | 'deliveryType';
  OrderPaymentInformation: 'bankTransfer' | 'billing' | 'deposit' | 'paidAt' | 'totalPayment';
  OrderPickup: 'code';
  OrderPickupBox: 'boxCode';
  OrderPickupEntry: 'createdAt' | 'details' | 'pickerName' | 'pickerNumber' | 'pickerTelephone' | 'totalBox';
  OrderPickupHistory: 'list' | 'pickedBoxCount' | 'unpickedBoxCount';
  OrderPickupInformation: 'address' | 'branchId' | 'geocode' | 'name' | 'readableId';
  OrderState: 'isCancelable' | 'isCancelled' | 'isCompleted' | 'isFinished' | 'isNeedPaymentConfirmation';
  OrderStatus: 'color' | 'id' | 'name' | 'title';
  OrderStatusChoice: 'id' | 'name';
  OrderStatusColor: 'background' | 'text';
  OrderStatusList: 'id' | 'name' | 'status';
  OrderStatusListConnection: 'edges';
  OrderTotalInformation: 'additional' | 'dropship' | 'insurance' | 'items' | 'shipping' | 'voucher';
  OrderType: 'id';
  OrderUniqueCode: 'code' | 'total';
  OtpLimits: 'maxRequest' | 'requestInterval' | 'requestPenaltyTime';
  Outcome: 'isSuccess';
  PIN: 'id' | 'status';
  PINToken: 'token';
  PINVerificationCode: 'id';
  PageBanner: 'bannerLink' | 'miniBanners' | 'mobileLargeBanner' | 'mobilePageBanner';
  PageInfo: 'currentPage' | 'hasNextPage' | 'hasPreviousPage' | 'limit' | 'total' | 'totalPage';
  Parade: 'countdown' | 'edges' | 'title';
  PasswordReset: 'email';
  Price: 'bottom' | 'memberType' | 'name' | 'promoEndAt' | 'promoEndTimeRemaining' | 'promoName' | 'top';
  Product: 'categoryIds' | 'detail' | 'event' | 'group' | 'id' | 'name' | 'quickOverview' | 'rating' | 'reviewSummary' | 'reviewTotal' | 'skus' | 'variantValues' | 'variants' | 'weight';
  ProductBrand: 'brandPageUrl' | 'name';
  ProductConnection: 'edges' | 'pageInfo';
  ProductDetail: 'boxItem' | 'brand' | 'content' | 'displayVideoUrls' | 'guideUrl' | 'id' | 'info' | 'specification' | 'videoUrls' | 'warranty' | 'warrantyInfo';
  ProductEvent: 'end' | 'eventId' | 'eventLegacyId' | 'price' | 'skuId' | 'start' | 'stockPercent' | 'stockTypeText';
  ProductFAQ: 'answer' | 'question';
  ProductFAQConnection: 'edges' | 'pageInfo';
  ProductGroup: 'code' | 'name' | 'nameOnly';
  ProductImage: 'large' | 'medium' | 'original' | 'small';
  ProductList: 'appScreen' | 'badge' | 'event' | 'group' | 'id' | 'imageUrl' | 'isActive' | 'isAvailable' | 'isBestSeller' | 'isWatched' | 'legacyId' | 'price' | 'stocks' | 'url' | 'variants' | 'weight' | 'weightInKg';
  ProductListBrand: 'id' | 'name' | 'path';
  ProductListCategory: 'children' | 'id' | 'name' | 'path';
  ProductListColor: 'id' | 'name';
  ProductListConnection: 'countdown' | 'edges' | 'filter' | 'mainFilter' | 'pageInfo';
  ProductListCount: 'count';
  ProductListEvent: 'eventLegacyId' | 'stockPercent' | 'stockType' | 'stockTypeText';
  ProductListFilter: 'brand' | 'category' | 'color' | 'stock';
  ProductListFilterCategory: 'name' | 'path';
  ProductListGroup: 'code' | 'name';
  ProductListLocation: 'id' | 'name';
  ProductListMainFilter: 'brand' | 'category' | 'color' | 'stock';
  ProductListPrice: 'bottom' | 'discount' | 'top';
  ProductListStock: 'id' | 'initial' | 'type';
  ProductListVariants: 'variant1' | 'variant2' | 'variantColor';
  ProductReview: 'content' | 'createdAt' | 'helpfulTotal' | 'id' | 'isHelpful' | 'rating' | 'reviewerName' | 'title';
  ProductReviewConnection: 'edges' | 'pageInfo';
  ProductSKU: 'color' | 'id' | 'images' | 'isActive' | 'isComingSoon' | 'isWatched' | 'prices' | 'product' | 'slug' | 'stockStatus' | 'stocks' | 'stores' | 'volume';
  ProductSKUConnection: 'edges' | 'pageInfo';
  ProductSpecification: 'name' | 'otherValue' | 'value';
  ProductStore: 'deliveries' | 'initial' | 'leadTime' | 'name' | 'stockBranchId' | 'stockType';
  ProductVariant: 'id' | 'options';
  ProductVariantOption: 'label' | 'options' | 'skus' | 'value';
  ProductVariantSku: 'color' | 'id' | 'image' | 'price' | 'slug' | 'stocks';
  ProductVariantSkuStock: 'branchId' | 'isStockAvailable' | 'name';
  Province: 'city' | 'id' | 'name';
  Query: 'allDepositBalances' | 'allHistoryDepositActivities' | 'allLegacyBranches' | 'allOrderStatusList' | 'allOrders' | 'allPendingDepositActivities' | 'allPopularProductsBySKUId' | 'allProductFAQsByProductId' | 'allProductReviewsByProductId' | 'allProductSKUByComingSoon' | 'allProductSKUByLaunchingDate' | 'allRelatedProductsBySKUId' | 'allVideoShopping' | 'checkoutStockInfoBySKUId' | 'codeByActivationMemberLink' | 'countProductList' | 'currentAuthenticatedMember' | 'currentAuthenticatedMemberAddress' | 'currentAuthenticatedMemberPIN' | 'currentCart' | 'depositBalanceByBranchId' | 'getCategoryList' | 'getEvent' | 'getHomeData' | 'getMemberAddress' | 'getPageBanner' | 'getParade' | 'getPostalCodes' | 'getProductList' | 'getRegions' | 'getStockGroupBySKUId' | 'getWatchlist' | 'linkedEmailBySocialAccount' | 'orderByCode' | 'processingDepositById' | 'productById' | 'productByLegacyItemId' | 'productBySKUId';
  Region: 'id' | 'legacyId' | 'name';
  ReviewCount: 'rating1' | 'rating2' | 'rating3' | 'rating4' | 'rating5';
  ReviewSummary: 'id' | 'rating' | 'reviewCount';
  ShoppingMethod: 'cod' | 'online' | 'pickUpStore';
  SpecialEventValidation: 'isValid';
  SsdStore: 'name';
  StockGroup: 'name' | 'selectBranchId' | 'stores' | 'text' | 'type';
  StockInfoItem: 'initial' | 'isReminded' | 'name' | 'stockBranchId' | 'text' | 'type';
  StockStatus: 'initial' | 'type';
  VariantValue: 'label' | 'value';
  VideoShoppingConnection: 'edges';
  VideoShoppingList: 'caption' | 'hashtags' | 'id' | 'pageUrl' | 'skus' | 'thumbnailUrl' | 'title' | 'videoUrl';
  Volume: 'height' | 'length' | 'unit' | 'width';
  WatchlistConnection: 'deletedCount' | 'edges' | 'pageInfo';
  Weight: 'unit' | 'value';
  WithdrawalBank: 'idv1' | 'name';
  WithdrawalBankAccount: 'number' | 'owner';
};
