/*
 * Collects the reducers of the state's slices into one plain object, keyed by slice name. It calls
 * none of them and holds no state: an action goes to a slice's reducer, the result lies under the
 * slice's key, and the slice's selectors read it from there. A slice therefore has three parts
 * that must agree: the reducer in its own file, the field that the file adds to `RootState`, and
 * the entry here. These imports are of values, so loading this object also runs the slice files. A
 * slice that needs the shape of the whole state should import the `RootState` type, as the watch
 * lists do, since importing this object would close a circle.
 */
import { cartReducer } from './cart/cart';
import { cartInformationMessageReducer } from './cart/cartInformationMessage';
import { cartOldReducer } from './cart/cartOld';
import { cartOwnerIdReducer } from './cart/cartOwnerId';
import { cartValidationReducer } from './cart/cartValidation';
import { savedCartReducer } from './cart/savedCart';
import { autocompleteReducer } from './catalogue/autocomplete';
import { brandsReducer } from './catalogue/brands';
import { categoryReducer } from './catalogue/category';
import { comingsoonReducer } from './catalogue/comingsoon';
import { lastSearchReducer } from './catalogue/lastSearch';
import { populerSearchReducer } from './catalogue/populerSearch';
import { productListRouteReducer } from './catalogue/productListRoute';
import { kordaviInfoReducer } from './checkout/kordaviInfo';
import { navigationParamsReducer } from './checkout/navigationParams';
import { paymentReducer } from './checkout/payment';
import { paymentWithIdReducer } from './checkout/paymentWithId';
import { postShippingMethodReducer } from './checkout/postShippingMethod';
import { shippingCostReducer } from './checkout/shippingCost';
import { shippingFeesReducer } from './checkout/shippingFees';
import { announcementReducer } from './home/announcement';
import { byBrandsReducer } from './home/byBrands';
import { byCategoryReducer } from './home/byCategory';
import { extensionReducer } from './home/extension';
import { paradeReducer } from './home/parade';
import { popUpReducer } from './home/popUp';
import { todaysDealReducer } from './home/todaysDeal';
import { closestLocationReducer } from './location/closestLocation';
import { deviceLocationReducer } from './location/deviceLocation';
import { postalCodeReducer } from './location/postalCode';
import { regionReducer } from './location/region';
import { storesReducer } from './location/stores';
import { addressReducer } from './member/address';
import { deviceIdReducer } from './member/deviceId';
import { profileReducer } from './member/profile';
import { pushNotifSettingReducer } from './member/pushNotifSetting';
import { cancelInvoiceReducer } from './orders/cancelInvoice';
import { confirmPaymentReducer } from './orders/confirmPayment';
import { downloadInvoiceReducer } from './orders/downloadInvoice';
import { downloadWarrantyCardReducer } from './orders/downloadWarrantyCard';
import { detailProductReducer } from './product/detailProduct';
import { detailRouteReducer } from './product/detailRoute';
import { lastSeenReducer } from './product/lastSeen';
import { myReviewReducer } from './product/myReview';
import { productIdReducer } from './product/productId';
import { remindMeReducer } from './product/remindMe';
import { watchListReducer } from './watch-list/watchList';
import { watchListCartReducer } from './watch-list/watchListCart';

/**
 * A key here is part of the state's contract, not a label. The watch list's selectors read
 * `state.watchList.payload`, for example, so under another key `state.watchList` would be
 * undefined and reading `payload` from it would throw. Rename a key together with the slice's
 * `RootState` field and its selectors. Two slices may share code and still need their own entries:
 * `watchList` and `watchListCart` both handle success with `keepActive` and start from the same
 * empty list, but only the first has the flags for adding and deleting, so their reducers cannot
 * change places. The order of the entries has no meaning for a lookup by key.
 */
export const stateReducers = {
  extension: extensionReducer,
  parade: paradeReducer,
  byBrands: byBrandsReducer,
  byCategory: byCategoryReducer,
  todaysDeal: todaysDealReducer,
  popUp: popUpReducer,
  announcement: announcementReducer,
  populerSearch: populerSearchReducer,
  category: categoryReducer,
  brands: brandsReducer,
  comingsoon: comingsoonReducer,
  autocomplete: autocompleteReducer,
  lastSearch: lastSearchReducer,
  productListRoute: productListRouteReducer,
  detailProduct: detailProductReducer,
  detailRoute: detailRouteReducer,
  lastSeen: lastSeenReducer,
  myReview: myReviewReducer,
  remindMe: remindMeReducer,
  productId: productIdReducer,
  cartOld: cartOldReducer,
  cart: cartReducer,
  cartInformationMessage: cartInformationMessageReducer,
  cartValidation: cartValidationReducer,
  cartOwnerId: cartOwnerIdReducer,
  savedCart: savedCartReducer,
  postShippingMethod: postShippingMethodReducer,
  shippingCost: shippingCostReducer,
  shippingFees: shippingFeesReducer,
  payment: paymentReducer,
  paymentWithId: paymentWithIdReducer,
  confirmPayment: confirmPaymentReducer,
  cancelInvoice: cancelInvoiceReducer,
  kordaviInfo: kordaviInfoReducer,
  downloadInvoice: downloadInvoiceReducer,
  downloadWarrantyCard: downloadWarrantyCardReducer,
  navigationParams: navigationParamsReducer,
  profile: profileReducer,
  pushNotifSetting: pushNotifSettingReducer,
  address: addressReducer,
  deviceId: deviceIdReducer,
  stores: storesReducer,
  closestLocation: closestLocationReducer,
  deviceLocation: deviceLocationReducer,
  region: regionReducer,
  postalCode: postalCodeReducer,
  watchList: watchListReducer,
  watchListCart: watchListCartReducer,
};
