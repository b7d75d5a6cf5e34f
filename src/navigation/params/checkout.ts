import type { IDInvoiceType } from '@/config/constants';
import type { CheckoutTypeFragment } from '@/graphql/generated/operations';
import type { CheckoutEventInput, CheckoutTypeOptionType } from '@/graphql/generated/schema';
import type { ServerLine } from '@/state/cart/cart';
import type { DropshipAddress } from './address';
import type { OrderData, ShownOrder } from './deposit';

export type FeeBand = NonNullable<CheckoutTypeFragment['fees']>[number];
export type Store = CheckoutTypeFragment['stores'][number];
export type StoreOption = Store['options'][number];

/** A ticked cart line, as `recapCartOrder` gives it. */
export interface SelectedItem {
  qty: number;
  item_id?: number;
  skuID?: string;
}

/** A cart line with a store option's entry for its SKU, at that option's price. */
export type CheckoutDetailLine = ServerLine & {
  dataCheckout: StoreOption['skuList'][number];
  price: { original: number; value: number; total: number };
};

/** The way of receiving the goods. A self-service request holds only `invoice_type`. */
export interface CheckoutShippingMethod {
  method?: 'online' | 'dropship' | 'pickup' | 'cod';
  invoice_type?: IDInvoiceType;
  name?: {
    IDInvoiceType: IDInvoiceType;
    CheckoutType: string;
    name?: string;
    /** The store. */
    Name: string;
    Method: {
      Name: string;
      latitude?: number | null;
      longitude?: number | null;
      IDBranch?: number;
      IDDeliveryService?: number;
      linkMap?: string;
    }[];
    /** The store's dropship fee, also when the order is no dropship. */
    Fee: number;
    Disable?: boolean;
    cod?: boolean;
    ExtraData?: { fee_list: FeeBand[] };
  };
  fee?: number;
  cod?: boolean;
}

export interface CheckoutParams {
  shipping_method?: CheckoutShippingMethod;
  /** The items' total. */
  total?: number;
  /** The stock branch: `IDBranch` is its legacy id, `City` the store's name. */
  cityChosenMethod?: { IDBranch?: number; branchId?: string; stock_item?: number; City?: string };
  /** A legacy id. */
  outboundBranchId?: number | null;
  outboundBranchIdNew?: string | null;
  availableItems?: CheckoutDetailLine[];
  optionId?: string;
  qrData?: { method: CheckoutShippingMethod; token: string };
}

declare module '@/state/checkout/navigationParams' {
  interface CartParams {
    /** The `encodedId` of a three-line address, or the `id` of one that may carry a pin. */
    addressKey?: string;
    dropshipAddress?: DropshipAddress;
    voucherCode?: string;
    acceptedVoucher?: string;
  }
}

export interface CheckoutPaymentParams {
  shippingMethod: CheckoutShippingMethod;
  /** The items' total. */
  total: number;
  /** The shipping fee. */
  totalBiayaPengiriman: number;
  /** The legacy id of the branch whose deposit may pay. A flash sale has none. */
  branchId?: number;
  /** Ready to send. Only a flash sale's has `eventLegacyId`. */
  input: OrderData | CheckoutEventInput;
  shown: ShownOrder;
  /** Closes the checkout screen and everything above it. */
  goBack?: () => void;
}

export type CheckoutRoutes = {
  ShippingMethodScreen: { itemsSelected?: readonly SelectedItem[] } | undefined;
  CheckoutDetailScreen: {
    shippingMethodType: CheckoutTypeOptionType;
    /** The store is known by the id of its first option. */
    optionId: string;
    itemsSelected?: readonly SelectedItem[];
  };
  QrCodeScreen: { shipping_method?: CheckoutShippingMethod } | undefined;
  CheckoutScreen: CheckoutParams;
  CheckoutPaymentScreen: CheckoutPaymentParams;
  CheckoutFinishScreen: { code: string };
  CheckoutFinishQrssdScreen: undefined;
  KonfirmasiPembelianScreen: undefined;
};
