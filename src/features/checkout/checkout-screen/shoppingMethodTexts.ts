/*
 * Picks the title and explanation of the shopping method from the purchase. The order of the tests
 * decides: the named method comes first, then a pickup invoice type, then a scanned request, and a
 * purchase that fits none gets an empty object.
 */
import { IDInvoiceType } from '@/config/constants';
import { isPickup } from '@/features/orders/placing/invoiceTypes';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import type { Purchase } from './purchase';

export interface ShoppingMethodTexts {
  shoppingMethod?: string;
  boldTitle?: string;
  info?: string;
}

export function shoppingMethodTexts({ method, route }: Purchase, counterName: string): ShoppingMethodTexts {
  if (method.method === 'cod')
    return { shoppingMethod: translate('checkout.cod'), info: translate('checkout.cod_info') };
  if (method.method === 'online')
    return { shoppingMethod: translate('checkout.online'), info: translate('checkout.online_info') };
  if (method.method === 'dropship') {
    // A missing dropship fee is shown as 0.
    const info = translate('checkout.dropship_info', { dropshipFee: formatRupiah(method.name?.Fee ?? 0) });
    return { shoppingMethod: translate('checkout.dropship'), info };
  }
  if (isPickup(method.invoice_type)) {
    // For pickup in store only a leading "Toko " is cut: "Toko Satu" becomes "Satu", while a name
    // with the word further on stays whole.
    const isInStore = method.invoice_type === IDInvoiceType.PICKUP_IN_STORE;
    return {
      shoppingMethod: translate(isInStore ? 'checkout.pickup_in_store' : 'checkout.pickup_online'),
      // "Pickup di Toko" says the word that most stores' names begin with.
      boldTitle: isInStore ? method.name?.Name.replace(/^Toko /, '') : method.name?.Name,
      info: translate('checkout.pickup_in_store_info'),
    };
  }
  if (!route.qrData) return {};
  return {
    shoppingMethod: translate('checkout.self_request'),
    boldTitle: counterName,
    info: translate('checkout.self_request_info'),
  };
}
