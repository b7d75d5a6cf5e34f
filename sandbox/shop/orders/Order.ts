import type { Branch } from '../branches';
import type { Sku } from '../catalogue/types';
import type { StatusId } from './statuses';

export type OrderType = 'ONLINE' | 'DIRECT' | 'COD' | 'PICKUP' | 'SERVICE';

export interface OrderLine {
  sku: Sku;
  quantity: number;
  /** Per piece: the normal price and the price paid. */
  price: { top: number; bottom: number };
  /** A year from the purchase unless it says otherwise. Only a year's warranty has a card. */
  warranty?: 'year' | 'openEnded' | 'none';
}

/** What comes on top of the goods. All are positive; the voucher is taken off. */
export interface OrderCosts {
  shipping: number;
  additional: number;
  insurance: number;
  dropship: number;
  voucher: number;
}

export interface OrderAddress {
  receiver: string;
  telephone: string;
  address: string;
  cityName: string;
  provinceName: string;
  postalCode: string;
}

export interface HandOver {
  createdAt: number;
  pickerName: string;
  pickerTelephone: string;
  boxCodes: string[];
}

export interface TransferConfirmation {
  bankId: number;
  amount: number;
  /** DD/MM/YYYY. */
  date: string;
  email: string;
  note?: string;
}

/** What a checkout knows of an order. */
export interface OrderDraft {
  memberId: number;
  type: OrderType;
  /** The branch that sells. */
  branch: Branch;
  lines: OrderLine[];
  costs?: Partial<OrderCosts>;
  /** For goods that are sent. Cash on delivery names no courier. */
  delivery?: { address: OrderAddress; courier?: string; note?: string };
  /** For goods that are collected. */
  pickupBranch?: Branch;
  isDropship?: boolean;
  isHandledByKordavi?: boolean;
  /** The deposit's share of the total. It is unconfirmed until `confirmDeposit`. */
  depositAmount?: number;
}

/** The one record from which every view of an order is derived. */
export interface Order extends Omit<OrderDraft, 'costs' | 'depositAmount'> {
  readonly code: string;
  readonly legacyId: number;
  readonly createdAt: number;
  costs: OrderCosts;
  deposit?: { amount: number; isConfirmed: boolean };
  paidAt?: number;
  confirmations: TransferConfirmation[];
  waybill?: string;
  boxCount?: number;
  pickupCode?: string;
  handOvers: HandOver[];
  /** Oldest first; the last entry is the order's status. */
  log: { status: StatusId; createdAt: number }[];
}
