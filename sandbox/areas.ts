import { addressesArea } from './graphql/addresses';
import { branchesArea } from './graphql/branches';
import { cartArea } from './graphql/cart';
import { catalogueCategoriesArea } from './graphql/catalogueCategories';
import { catalogueListsArea } from './graphql/catalogueLists';
import { catalogueProductsArea } from './graphql/catalogueProducts';
import { checkoutOptionsArea } from './graphql/checkoutOptions';
import { depositArea } from './graphql/deposit';
import { homeArea } from './graphql/home';
import { memberArea } from './graphql/member';
import { ordersArea } from './graphql/orders';
import { socialSignInArea } from './graphql/socialSignIn';
import { videosArea } from './graphql/videos';
import { watchlistArea } from './graphql/watchlist';
import type { Area } from './http/area';
import { identityArea } from './identity/identityArea';
import { mediaArea } from './media/mediaArea';
import { legacyAddressesArea } from './rest/addresses';
import { appStatusArea } from './rest/appStatus';
import { homeSectionsArea } from './rest/homeSections';
import { mapsArea } from './rest/maps';
import { memberListsArea } from './rest/memberLists';
import { orderDocumentsArea } from './rest/orderDocuments';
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
  cartArea,
  savedCartsArea,
  placesArea,
  addressesArea,
  legacyAddressesArea,
  mapsArea,
  paymentMethodsArea,
  checkoutOptionsArea,
  depositArea,
  ordersArea,
  orderDocumentsArea,
  memberArea,
  socialSignInArea,
  webShopArea,
];
