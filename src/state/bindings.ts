/*
 * Maps each slice of the store to the action types that start work for it, and each of those types
 * to the handler that does the work. A dispatched request first passes its reducer, then the
 * handler found here calls the shop or changes stored data, and it finishes by putting a further
 * action that the reducer turns into the slice's new state. The table holds no logic of its own:
 * the slice modules supply both the types and the handlers, and `Bindings` fixes the shape that
 * joins them.
 */
import { type Bindings, local } from '@/core/store/requestWorker';
import { CartTypes, changeSelectedAll, changeSelectedItem, converterSKUAndMergeCart } from './cart/cart';
import { CartInformationMessageTypes, getCartInformationMessage } from './cart/cartInformationMessage';
import { addSavedCartToCart, addToCart, CartTypesOld, getSKUConverter } from './cart/cartOld';
import { CartValidationTypes, postCartValidation } from './cart/cartValidation';
import {
  deleteSavedCart,
  getSavedCart,
  postSavedCart,
  renameSavedCart,
  SavedCartTypes,
} from './cart/savedCart';
import { getSearchAutocomplete, SearchAutocompleteTypes } from './catalogue/autocomplete';
import { BrandsTypes, getBrands } from './catalogue/brands';
import { CategoryTypes, getCategory } from './catalogue/category';
import { ComingSoonTypes, getComingSoon } from './catalogue/comingsoon';
import { getPopulerSearch, PopulerSearchTypes } from './catalogue/populerSearch';
import { getKordaviInfo, KordaviInfoTypes } from './checkout/kordaviInfo';
import { getPayment, PaymentTypes } from './checkout/payment';
import { getPaymentWithId, PaymentWithIdTypes } from './checkout/paymentWithId';
import { PostShippingMethodsTypes, postShippingMethods } from './checkout/postShippingMethod';
import { getShippingCost, ShippingCostTypes } from './checkout/shippingCost';
import { getShippingFees, ShippingFeesTypes } from './checkout/shippingFees';
import { AnnouncementTypes, getAnnouncement } from './home/announcement';
import { ByBrandsHomeTypes, getByBrandsHome } from './home/byBrands';
import { ByCategoryTypes, getByCategoryHome } from './home/byCategory';
import { ExtensionHomeTypes, getExtensionHome } from './home/extension';
import { getParadeHome, ParadeHomeTypes } from './home/parade';
import { getPopUp, PopUpTypes } from './home/popUp';
import { getTodayDealData, TodaysDealTypes } from './home/todaysDeal';
import { ClosestLocationTypes, saveClosest, saveLocation } from './location/closestLocation';
import { DeviceLocationTypes, postDeviceLocation } from './location/deviceLocation';
import { getPostalCode, PostalCodeTypes } from './location/postalCode';
import { getRegion, RegionTypes } from './location/region';
import { getStore, StoreTypes } from './location/stores';
import { AddressTypes, deleteUsersAddress, postUsersMeAddress, putUsersMeAddress } from './member/address';
import { DeviceIdTypes, postDeviceId } from './member/deviceId';
import { getUsersMeProfile, ProfileTypes, putUsersMeProfile, usersMePhoto } from './member/profile';
import { PushNotificationSettingTypes, patchUsersMePushNotif } from './member/pushNotifSetting';
import { CancelInvoiceTypes, cancelInvoice } from './orders/cancelInvoice';
import { ConfirmPaymentTypes, postConfirmPayment } from './orders/confirmPayment';
import { getOrdersInvoiceDownload, InvoiceDownloadTypes } from './orders/downloadInvoice';
import { getOrderWarrantyCardDownload, WarrantyCardDownloadTypes } from './orders/downloadWarrantyCard';
import { DetailProductTypes, getProductDetail } from './product/detailProduct';
import { getMyReview, MyReviewTypes } from './product/myReview';
import { getProductId, ProductIdTypes } from './product/productId';
import { postRemindMe, RemindMeTypes } from './product/remindMe';
import { addWatchList, deleteWatchList, getWatchList, WatchListTypes } from './watch-list/watchList';
import { getWatchListCart, WatchListCartTypes } from './watch-list/watchListCart';

/**
 * The outer key is the slice's name in the root state, the inner key an action type. Types that a
 * reducer settles alone, such as those of `cartResponse` or `deleteCartAll`, have no entry. A
 * request type left out would still reach its reducer, but no handler from here would end it.
 * `local` is for handlers that take just the action, as `changeSelectedAll` does; the others get
 * the api first, as `addToCart` does. `cart` and `cartOld` each have a SKU conversion: the first
 * writes the ids into its lines, the second only keeps the answer. Within a slice, a repeated type
 * would silently replace the earlier handler.
 */
export const stateBindings: Bindings = {
  extension: { [ExtensionHomeTypes.EXTENSION_HOME_REQUEST]: getExtensionHome },
  parade: { [ParadeHomeTypes.PARADE_HOME_REQUEST]: getParadeHome },
  byBrands: { [ByBrandsHomeTypes.BY_BRANDS_HOME_REQUEST]: getByBrandsHome },
  byCategory: { [ByCategoryTypes.BY_CATEGORY_REQUEST]: getByCategoryHome },
  todaysDeal: { [TodaysDealTypes.TODAYS_DEAL_REQUEST]: getTodayDealData },
  popUp: { [PopUpTypes.POP_UP_REQUEST]: getPopUp },
  announcement: { [AnnouncementTypes.ANNOUNCEMENT_REQUEST]: getAnnouncement },
  populerSearch: { [PopulerSearchTypes.POPULER_SEARCH_REQUEST]: getPopulerSearch },
  category: { [CategoryTypes.CATEGORY_REQUEST]: getCategory },
  brands: { [BrandsTypes.BRANDS_REQUEST]: getBrands },
  comingsoon: { [ComingSoonTypes.COMING_SOON_REQUEST]: getComingSoon },
  autocomplete: { [SearchAutocompleteTypes.SEARCH_AUTOCOMPLETE_REQUEST]: getSearchAutocomplete },
  detailProduct: { [DetailProductTypes.DETAIL_PRODUCT_REQUEST]: getProductDetail },
  myReview: { [MyReviewTypes.MY_REVIEW_REQUEST]: getMyReview },
  remindMe: { [RemindMeTypes.REMIND_ME_REQUEST]: postRemindMe },
  productId: { [ProductIdTypes.PRODUCT_ID_REQUEST]: getProductId },
  cartOld: {
    [CartTypesOld.CART_REQUEST]: addToCart,
    [CartTypesOld.ADD_SAVED_CART_TO_CART]: local(addSavedCartToCart),
    [CartTypesOld.SKU_CONVERTER_REQUEST]: getSKUConverter,
  },
  cart: {
    [CartTypes.CHANGE_CART_ITEM_SELECTED]: local(changeSelectedItem),
    [CartTypes.CHANGE_CART_SELECTED_ALL]: local(changeSelectedAll),
    [CartTypes.CONVERTER_CART_SKU]: converterSKUAndMergeCart,
  },
  cartInformationMessage: {
    [CartInformationMessageTypes.CART_INFORMATION_MESSAGE_REQUEST]: getCartInformationMessage,
  },
  cartValidation: { [CartValidationTypes.CART_VALIDATION_REQUEST]: postCartValidation },
  savedCart: {
    [SavedCartTypes.POST_SAVED_CART_REQUEST]: postSavedCart,
    [SavedCartTypes.SAVED_CART_REQUEST]: getSavedCart,
    [SavedCartTypes.DELETE_SAVED_CART_REQUEST]: deleteSavedCart,
    [SavedCartTypes.RENAME_SAVED_CART_REQUEST]: renameSavedCart,
  },
  postShippingMethod: { [PostShippingMethodsTypes.POST_SHIPPING_METHODS_REQUEST]: postShippingMethods },
  shippingCost: { [ShippingCostTypes.SHIPPING_COST_REQUEST]: getShippingCost },
  shippingFees: { [ShippingFeesTypes.SHIPPING_FEES_REQUEST]: getShippingFees },
  payment: { [PaymentTypes.PAYMENT_REQUEST]: getPayment },
  paymentWithId: { [PaymentWithIdTypes.PAYMENT_WITH_ID_REQUEST]: getPaymentWithId },
  confirmPayment: { [ConfirmPaymentTypes.CONFIRM_PAYMENT_REQUEST]: postConfirmPayment },
  cancelInvoice: { [CancelInvoiceTypes.CANCEL_INVOICE_REQUEST]: cancelInvoice },
  kordaviInfo: { [KordaviInfoTypes.KORDAVI_INFO_REQUEST]: getKordaviInfo },
  downloadInvoice: { [InvoiceDownloadTypes.INVOICE_DOWNLOAD_REQUEST]: getOrdersInvoiceDownload },
  downloadWarrantyCard: {
    [WarrantyCardDownloadTypes.WARRANTY_CARD_DOWNLOAD_REQUEST]: getOrderWarrantyCardDownload,
  },
  profile: {
    [ProfileTypes.GET_PROFILE_REQUEST]: getUsersMeProfile,
    [ProfileTypes.PROFILE_REQUEST]: putUsersMeProfile,
    [ProfileTypes.PHOTO_REQUEST]: usersMePhoto,
  },
  pushNotifSetting: {
    [PushNotificationSettingTypes.PUSH_NOTIFICATION_SETTING_REQUEST]: patchUsersMePushNotif,
  },
  address: {
    [AddressTypes.ADDRESS_REQUEST]: postUsersMeAddress,
    [AddressTypes.EDIT_ADDRESS_REQUEST]: putUsersMeAddress,
    [AddressTypes.DELETE_ADDRESS_REQUEST]: deleteUsersAddress,
  },
  deviceId: { [DeviceIdTypes.DEVICE_ID_REQUEST]: postDeviceId },
  stores: { [StoreTypes.STORE_REQUEST]: getStore },
  closestLocation: {
    [ClosestLocationTypes.CLOSEST_REQUEST]: local(saveClosest),
    [ClosestLocationTypes.LOCATION_REQUEST]: local(saveLocation),
  },
  deviceLocation: { [DeviceLocationTypes.DEVICE_LOCATION_REQUEST]: postDeviceLocation },
  region: { [RegionTypes.REGION_REQUEST]: getRegion },
  postalCode: { [PostalCodeTypes.POSTAL_CODE_REQUEST]: getPostalCode },
  watchList: {
    [WatchListTypes.WATCH_LIST_REQUEST]: getWatchList,
    [WatchListTypes.WATCH_LIST_DELETE_REQUEST]: deleteWatchList,
    [WatchListTypes.WATCH_LIST_ADD_REQUEST]: addWatchList,
  },
  watchListCart: { [WatchListCartTypes.WATCH_LIST_CART_REQUEST]: getWatchListCart },
};
