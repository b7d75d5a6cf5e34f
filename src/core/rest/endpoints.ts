import { fileUpload } from '@/platform/fileUpload';
import { api } from './api';
import { encodePath } from './encodePath';

type Token = string | null | undefined;
type Id = string | number;
type Params = object | null | undefined;

export const REFRESH_PATH = '/users/login/refresh';
export const LOGOUT_PATH = '/users/logout';

const authorization = (token: Token) => (token ? { Authorization: token } : {});

function senders(isRepeatable: boolean) {
  const withBody = (method: 'post' | 'put' | 'patch') => (url: string, data: unknown, token?: Token) =>
    api.request({ method, url, data, headers: authorization(token), isRepeatable });
  return {
    get: (url: string, params?: Params, token?: Token) =>
      api.request({ method: 'get', url, params, headers: authorization(token), isRepeatable }),
    delete: (url: string, token: Token) =>
      api.request({ method: 'delete', url, headers: authorization(token), isRepeatable }),
    post: withBody('post'),
    put: withBody('put'),
    patch: withBody('patch'),
  };
}

const once = senders(false);
/** For what only reads or sets a value, whatever its method: a lost call is sent again. */
const repeatable = senders(true);
/** A POST that only reads. */
const ask = (url: string, data: unknown, token?: Token) =>
  api.request({ method: 'post', url, data, headers: authorization(token), isRepeatable: true, isRead: true });

const postAddToCart = (data: { item_id: Id }, token?: Token) => once.post('/orders/add-to-cart', data, token);

/** The legacy REST API. The shape of each body is declared by the slice that keeps it. */
export const endpoints = {
  getRoot: () => repeatable.get(''),
  checkStatus: () => repeatable.get('/apps/check-status'),

  register: (data: unknown) => once.post('/users/register', data),
  resendEmail: (token: Token) => once.get('/users/register/email/resend', null, token),
  usersPasswordReset: (data: unknown) => once.put('/users/password/reset', data),
  getUsersResendVerification: (token: Token) => once.get('/users/resend-email-verification', null, token),
  postRefreshToken: (data: { refresh_token: string }) => once.post(REFRESH_PATH, data),
  postLogout: (data: unknown, token: Token) => repeatable.post(LOGOUT_PATH, data, token),

  getUsersMeProfile: (token: Token) => repeatable.get('/users/me/profile', null, token),
  putUsersMeProfile: (data: unknown, token: Token) => repeatable.put('/users/me/profile', data, token),
  patchUsersMePushNotif: (data: unknown, token: Token) =>
    repeatable.patch('/users/me/push-notif', data, token),
  postDeviceId: (data: unknown, token: Token) => repeatable.post('/users/me/device', data, token),
  async usersMePhoto(photo: { data: string; type: string }, token: Token) {
    const data = await fileUpload.toFormData('photo', {
      uri: photo.data,
      name: 'omgitsme.jpg',
      type: photo.type,
    });
    const headers = { 'Content-Type': 'multipart/form-data', ...authorization(token) };
    // On a weak network a photo takes longer than the client waits by itself.
    return api.request({ method: 'post', url: '/users/me/photo', data, headers, timeout: 60_000 });
  },

  postUsersMeAddress: (data: unknown, token: Token) => once.post('/users/me/address', data, token),
  putUsersMeAddress: ({ id_address, data }: { id_address: Id; data: unknown }, token: Token) =>
    repeatable.put(encodePath`/users/me/address/${id_address}`, data, token),
  deleteAddress: (id: Id, token: Token) => repeatable.delete(encodePath`/users/me/address/${id}`, token),
  getRegion: (name: string) => repeatable.get(encodePath`/region/list?name=${name}`),
  getPostalCode: (regionId: Id) => repeatable.get(encodePath`/region/postal-code?region_id=${regionId}`),
  getStore: () => repeatable.get('/stores/group'),
  postDeviceLocation: (data: unknown, token?: Token) => repeatable.post('/device-location', data, token),

  getHomeScreenData: (params: { type: string }, token?: Token) =>
    repeatable.get(
      params.type === 'slider_banner' ? '/v2/products/homescreen' : '/products/homescreen',
      params,
      token,
    ),
  getPopUp: () => repeatable.get('/products/homescreen?type=popup'),
  getAnnouncement: () => repeatable.get('/announcement/header'),
  getCartInformationMessage: (params?: Params) => repeatable.get('/announcement/checkout', params),

  getBrandsData: (params: Params) => repeatable.get('/products/brand', params),
  getProductCategory: () => repeatable.get('/products/category'),
  getComingSoon: (params: Params) => repeatable.get('/products/discovery?type=coming_soon', params),
  getSearchTagCollection: (params: Params) =>
    repeatable.get('/products/discovery?type=tag_collection', params),
  getPopulerSearch: () => repeatable.get('/products/popular-search'),
  getProductsAutoComplete: (keyword: string) =>
    repeatable.get(encodePath`/products/autocomplete?q=${keyword}`),
  getSKUConverter: (data: unknown) => ask('/products/sku-converter', data),
  // The shop refuses to add a reminder or a watched product that it holds already.
  postRemindMe: (data: unknown, token?: Token) => once.post('/products/remind-me', data, token),
  getproductDetail(product: { id: Id; type?: string | null; isCartActions?: boolean }, token?: Token) {
    const { id, type, isCartActions } = product;
    if (isCartActions) void postAddToCart({ item_id: id }, token);
    return repeatable.get(encodePath`/products/${id}`, type ? { type } : null, token);
  },

  postReviewProduct: (data: unknown, token: Token) => once.post('/products/review', data, token),
  getMyReview: (params: Params, token: Token) => repeatable.get('/products/review', params, token),
  getWatchList: (params: Params, token: Token) => repeatable.get('/products/watchlist', params, token),
  addWatchList: (data: unknown, token: Token) => once.post('/products/watchlist', data, token),
  deleteWatchList: ({ IDItem }: { IDItem: Id }, token: Token) =>
    repeatable.delete(encodePath`/products/watchlist/${IDItem}`, token),

  postAddToCart,
  postCartValidation: (data: unknown, token: Token) => ask('/orders/cart-validation', data, token),
  getSavedCart: (token: Token) => repeatable.get('/orders/saved-cart', null, token),
  postSavedCart: (data: unknown, token: Token) => once.post('/orders/saved-cart', data, token),
  deleteSavedCart: (id: Id, token: Token) => repeatable.delete(encodePath`/orders/saved-cart/${id}`, token),
  renameSavedCart: ({ id, title }: { id: Id; title: { title: string } }, token: Token) =>
    repeatable.patch(encodePath`/orders/saved-cart/${id}`, title, token),

  postShippingMethods: (data: unknown) => ask('/shipping-methods', data),
  getShippingCost: (params: Params, token: Token) => repeatable.get('/shipping-methods', params, token),
  getShippingFees: (data: unknown, token: Token) => ask('/delivery-fees', data, token),
  getPayment: () => repeatable.get('/payment-methods/'),
  getPaymentWithId: (id: Id, token: Token) => repeatable.get(encodePath`/payment-methods/${id}`, null, token),
  postConfirmPayment: (data: unknown, token: Token) => once.post('/orders/payment/confirmation', data, token),

  deleteOrders: (id: Id, token: Token) => once.delete(encodePath`/orders/${id}`, token),
  getKordaviInfo: (params: Params, token: Token) =>
    repeatable.get('/orders/invoice-information', params, token),
  getOrdersInvoiceDownload: (id: Id, token: Token) =>
    repeatable.get(encodePath`/orders/invoice-download/${id}`, null, token),
  getOrderWarrantyCardDownload: (
    { invoiceId, skuCode }: { invoiceId: Id; skuCode?: string | null },
    token: Token,
  ) =>
    repeatable.get(
      encodePath`/orders/invoice-warranty-download/${invoiceId}`,
      skuCode ? { sku_code: skuCode } : null,
      token,
    ),
};

export type Endpoints = typeof endpoints;
