import type { IDInvoiceType } from '@/config/constants';
import type {
  CheckoutOnlineDropshipInput,
  CheckoutOnlineStandardInput,
  CheckoutPickupInput,
  DepositActivityAddDepositActivityWithdrawalInput,
  DepositActivityType,
  ValidateCheckoutVoucherRequestInput,
} from '@/graphql/generated/schema';
import type { CartMirrorLine } from '@/state/cart/cart';
import type { SavedAddress } from './address';

/** What the PIN set-up screen is asked to do. */
export enum Feature {
  NEW_PIN = 0,
  FORGOT_PIN = 1,
  UPDATE_PIN = 2,
}

/** An order that the deposit can pay for. */
export type OrderData = CheckoutPickupInput | CheckoutOnlineStandardInput | CheckoutOnlineDropshipInput;

/** What is ordered from the cart, as it was there, at the price that the customer was shown. */
export interface ShownGoods {
  productSKU: CartMirrorLine['productSKU'] | null;
  price: number;
}

/** What the customer was shown of the things that an order names only by id or code. */
export interface ShownOrder {
  /** A flash sale has none. */
  goods: readonly ShownGoods[];
  address?: SavedAddress;
  /** One that gives a discount, which is already capped. */
  voucher?: { request: ValidateCheckoutVoucherRequestInput; discount: number };
}

type MessageListener = (message: string) => void;

export type DepositRoutes = {
  DepositScreen: { successMessage?: string; isRefresh?: boolean } | undefined;
  DepositPinSetupScreen: { feature?: Feature; onSuccessListener?: MessageListener } | undefined;
  DepositPinInputScreen: {
    depositActivityType: DepositActivityType;
    /** A waiting activity to accept. It wins over the two below. */
    depositActivityId?: string;
    withdrawData?: DepositActivityAddDepositActivityWithdrawalInput;
    orderData?: OrderData;
    /** That of `orderData`. */
    shown?: ShownOrder;
    invoiceType?: IDInvoiceType;
    /** Hears that the PIN was right: from then on deposit may have moved, whatever answer follows. */
    onSpendListener?: () => void;
  };
  DepositPinLockScreen: { isTooManyRequest?: boolean; onSuccessListener?: MessageListener } | undefined;
  DepositProcessingScreen: {
    id: string;
    depositActivityType: DepositActivityType;
    /** The order that was placed for this payment. */
    orderCode?: string;
    onFailListener?: MessageListener;
  };
  /** Without `code`, the order is the stored `invoiceCode`. `createdAt` is in unix seconds; `addListener` hears the screen close. */
  ConfirmPaymentScreen: { code?: string; createdAt?: number; addListener?: () => void } | undefined;
  PembayaranCreditCardScreen: undefined;
  SuksesKonfirmasiPembayaranScreen: undefined;
};
