import { fileUpload } from '@/platform/fileUpload';
import { api } from './api';
import { encodePath } from './encodePath';

type Token = string | null | undefined;
type Id = string | number;
type Params = object | null | undefined;

export const REFRESH_PATH = '/users/login/refresh';
export const LOGOUT_PATH = '/users/logout';

const authorization = (token: Token) => (token ? { Authorization: token } : {});

const withBody = (method: 'post' | 'put' | 'patch') => (url: string, data: unknown, token?: Token) =>
  api.request({ method, url, data, headers: authorization(token) });

const post = withBody('post');
const put = withBody('put');
const patch = withBody('patch');
const get = (url: string, params?: Params, token?: Token) =>
  api.request({ method: 'get', url, params, headers: authorization(token) });
const remove = (url: string, token: Token) =>
  api.request({ method: 'delete', url, headers: authorization(token) });

const postAddToCart = (data: { item_id: Id }, token?: Token) => post('/orders/add-to-cart', data, token);

/** The legacy REST API. The shape of each body is declared by the slice that keeps it. */
export const endpoints = {
  getRoot: () => get(''),
  checkStatus: () => get('/apps/check-status'),

  register: (data: unknown) => post('/users/register', data),
  resendEmail: (token: Token) => get('/users/register/email/resend', null, token),
  usersPasswordReset: (data: unknown) => put('/users/password/reset', data),
  getUsersResendVerification: (token: Token) => get('/users/resend-email-verification', null, token),
  postRefreshToken: (data: { refresh_token: string }) => post(REFRESH_PATH, data),
  postLogout: (data: unknown, token: Token) => post(LOGOUT_PATH, data, token),

  getUsersMeProfile: (token: Token) => get('/users/me/profile', null, token),
  putUsersMeProfile: (data: unknown, token: Token) => put('/users/me/profile', data, token),
  patchUsersMePushNotif: (data: unknown, token: Token) => patch('/users/me/push-notif', data, token),
  postDeviceId: (data: unknown, token: Token) => post('/users/me/device', data, token),
  async usersMePhoto(photo: { data: string; type: string }, token: Token) {
    const data = await fileUpload.toFormData('photo', {
      uri: photo.data,
      name: 'omgitsme.jpg',
      type: photo.type,
    });
    const headers = { 'Content-Type': 'multipart/form-data', ...authorization(token) };
    return api.request({ method: 'post', url: '/users/me/photo', data, headers });
  },

  postUsersMeAddress: (data: unknown, token: Token) => post('/users/me/address', data, token),
  putUsersMeAddress: ({ id_address, data }: { id_address: Id; data: unknown }, token: Token) =>
    put(encodePath`/users/me/address/${id_address}`, data, token),
  deleteAddress: (id: Id, token: Token) => remove(encodePath`/users/me/address/${id}`, token),
  getRegion: (name: string) => get(encodePath`/region/list?name=${name}`),
  getPostalCode: (regionId: Id) => get(encodePath`/region/postal-code?region_id=${regionId}`),
  getStore: () => get('/stores/group'),
  postDeviceLocation: (data: unknown, token?: Token) => post('/device-location', data, token),

  getHomeScreenData: (params: { type: string }, token?: Token) =>
    get(params.type === 'slider_banner' ? '/v2/products/homescreen' : '/products/homescreen', params, token),
  getPopUp: () => get('/products/homescreen?type=popup'),
  getAnnouncement: () => get('/announcement/header'),
  getCartInformationMessage: (params?: Params) => get('/announcement/checkout', params),

  getBrandsData: (params: Params) => get('/products/brand', params),
  getProductCategory: () => get('/products/category'),
  getComingSoon: (params: Params) => get('/products/discovery?type=coming_soon', params),
  getSearchTagCollection: (params: Params) => get('/products/discovery?type=tag_collection', params),
  getPopulerSearch: () => get('/products/popular-search'),
  getProductsAutoComplete: (keyword: string) => get(encodePath`/products/autocomplete?q=${keyword}`),
  getSKUConverter: (data: unknown) => post('/products/sku-converter', data),
  postRemindMe: (data: unknown, token?: Token) => post('/products/remind-me', data, token),
  getproductDetail(product: { id: Id; type?: string | null; isCartActions?: boolean }, token?: Token) {
    const { id, type, isCartActions } = product;
    if (isCartActions) void postAddToCart({ item_id: id }, token);
    return get(encodePath`/products/${id}`, type ? { type } : null, token);
  },

  postReviewProduct: (data: unknown, token: Token) => post('/products/review', data, token),
  getMyReview: (params: Params, token: Token) => get('/products/review', params, token),
  getWatchList: (params: Params, token: Token) => get('/products/watchlist', params, token),
  addWatchList: (data: unknown, token: Token) => post('/products/watchlist', data, token),
  deleteWatchList: ({ IDItem }: { IDItem: Id }, token: Token) =>
    remove(encodePath`/products/watchlist/${IDItem}`, token),

  postAddToCart,
  postCartValidation: (data: unknown, token: Token) => post('/orders/cart-validation', data, token),
  getSavedCart: (token: Token) => get('/orders/saved-cart', null, token),
  postSavedCart: (data: unknown, token: Token) => post('/orders/saved-cart', data, token),
  deleteSavedCart: (id: Id, token: Token) => remove(encodePath`/orders/saved-cart/${id}`, token),
  renameSavedCart: ({ id, title }: { id: Id; title: { title: string } }, token: Token) =>
    patch(encodePath`/orders/saved-cart/${id}`, title, token),

  postShippingMethods: (data: unknown) => post('/shipping-methods', data),
  getShippingCost: (params: Params, token: Token) => get('/shipping-methods', params, token),
  getShippingFees: (data: unknown, token: Token) => post('/delivery-fees', data, token),
  getPayment: () => get('/payment-methods/'),
  getPaymentWithId: (id: Id, token: Token) => get(encodePath`/payment-methods/${id}`, null, token),
  postConfirmPayment: (data: unknown, token: Token) => post('/orders/payment/confirmation', data, token),

  deleteOrders: (id: Id, token: Token) => remove(encodePath`/orders/${id}`, token),
  getKordaviInfo: (params: Params, token: Token) => get('/orders/invoice-information', params, token),
  getOrdersInvoiceDownload: (id: Id, token: Token) =>
    get(encodePath`/orders/invoice-download/${id}`, null, token),
  getOrderWarrantyCardDownload: (
    { invoiceId, skuCode }: { invoiceId: Id; skuCode?: string | null },
    token: Token,
  ) =>
    get(
      encodePath`/orders/invoice-warranty-download/${invoiceId}`,
      skuCode ? { sku_code: skuCode } : null,
      token,
    ),
};

export type Endpoints = typeof endpoints;
