import { addressesArea } from './graphql/addresses';
import { branchesArea } from './graphql/branches';
import { cartArea } from './graphql/cart';
import { catalogueCategoriesArea } from './graphql/catalogueCategories';
import { catalogueListsArea } from './graphql/catalogueLists';
import { catalogueProductsArea } from './graphql/catalogueProducts';
import { checkoutArea } from './graphql/checkout';
import { checkoutOptionsArea } from './graphql/checkoutOptions';
import { depositArea } from './graphql/deposit';
import { homeArea } from './graphql/home';
import { memberArea } from './graphql/member';
import { oneTimeCodesArea } from './graphql/oneTimeCodes';
import { ordersArea } from './graphql/orders';
import { reviewsArea } from './graphql/reviews';
import { socialSignInArea } from './graphql/socialSignIn';
import { videosArea } from './graphql/videos';
import { watchlistArea } from './graphql/watchlist';
import type { Area } from './http/area';
import { identityArea } from './identity/identityArea';
import { mediaArea } from './media/mediaArea';
import { productVideosArea } from './media/productVideosArea';
import { legacyAddressesArea } from './rest/addresses';
import { appStatusArea } from './rest/appStatus';
import { checkoutCostsArea } from './rest/checkoutCosts';
import { homeSectionsArea } from './rest/homeSections';
import { mapsArea } from './rest/maps';
import { memberListsArea } from './rest/memberLists';
import { orderDocumentsArea } from './rest/orderDocuments';
import { orderPaymentsArea } from './rest/orderPayments';
import { paymentMethodsArea } from './rest/paymentMethods';
import { placesArea } from './rest/places';
import { productsArea } from './rest/products';
import { profileArea } from './rest/profile';
import { savedCartsArea } from './rest/savedCarts';
import { version2Area } from './rest/version2';
import { webShopArea } from './web-shop/webShopArea';

/** Routes are tried in this order. */
export const AREAS: Area[] = [
  appStatusArea,
  branchesArea,
  catalogueCategoriesArea,
  catalogueListsArea,
  catalogueProductsArea,
  mediaArea,
  identityArea,
  profileArea,
  videosArea,
  homeArea,
  homeSectionsArea,
  version2Area,
  productsArea,
  memberListsArea,
  watchlistArea,
  reviewsArea,
  productVideosArea,
  cartArea,
  savedCartsArea,
  placesArea,
  addressesArea,
  legacyAddressesArea,
  mapsArea,
  paymentMethodsArea,
  checkoutOptionsArea,
  checkoutArea,
  checkoutCostsArea,
  depositArea,
  ordersArea,
  orderDocumentsArea,
  orderPaymentsArea,
  memberArea,
  oneTimeCodesArea,
  socialSignInArea,
  webShopArea,
];
