/*
 * Turns the choice made on the detail screen into the parameters for the checkout that follows.
 * Dropship overrides the way of checkout in the invoice type, the method and the name. The branch
 * ids under `option.legacy` are sent beside the option's own, in separate fields that must not be
 * swapped.
 */
import { CHEKOUT_TYPE, IDInvoiceType } from '@/config/constants';
import type { StockBranchRecord } from '@/core/branch/branchGroups';
import type { CheckoutTypeOptionType } from '@/graphql/generated/schema';
import type {
  CheckoutDetailLine,
  CheckoutParams,
  FeeBand,
  Store,
  StoreOption,
} from '@/navigation/params/checkout';

/**
 * `field` is both the key under which the options answer holds this way and the method sent to
 * checkout. `as const` keeps the literal types that this indexing needs.
 */
export const WAYS = {
  ONLINE: { label: 'Online', field: 'online' },
  PICKUP: { label: 'Pickup', field: 'pickup' },
  COD: { label: 'Cod', field: 'cod' },
} as const;

interface Choice {
  way: CheckoutTypeOptionType;
  store: Store;
  option: StoreOption;
  isDropship: boolean;
  availableItems: CheckoutDetailLine[];
  subtotalPrice: number;
  codFee?: FeeBand;
  allFee: FeeBand[];
  branches?: readonly StockBranchRecord[];
}

/**
 * Dropship is asked first, so an `ONLINE` order with dropship counts as `DROPSHIP`. What is left
 * at the end is pickup: an outbound id of 14 gives `PICKUP_ONLINE`, null gives `PICKUP_IN_STORE`.
 */
function invoiceTypeOf({ way, option, isDropship }: Choice): IDInvoiceType {
  if (isDropship) return IDInvoiceType.DROPSHIP;
  if (way === 'ONLINE') return IDInvoiceType.ONLINE;
  if (way === 'COD') return IDInvoiceType.COD;
  return option.legacy?.outboundBranchId ? IDInvoiceType.PICKUP_ONLINE : IDInvoiceType.PICKUP_IN_STORE;
}

/**
 * A stock branch that is not found leaves the coordinates and `IDBranch` undefined instead of
 * failing. The two fees differ: `Fee` is the store's dropship fee, `fee` the one in `codFee`.
 */
export function toCheckoutParams(choice: Choice): CheckoutParams {
  const { way, store, option, isDropship } = choice;
  const invoiceType = invoiceTypeOf(choice);
  const method = isDropship ? 'dropship' : WAYS[way].field;
  const stockBranch = choice.branches?.find(({ branch }) => branch.id === option.stockBranchId);
  const { latitude, longitude } = stockBranch?.branch ?? {};
  const cod = way === 'COD';

  return {
    shipping_method: {
      method,
      invoice_type: invoiceType,
      name: {
        IDInvoiceType: invoiceType,
        CheckoutType: !isDropship && option.legacy?.outboundBranchId ? CHEKOUT_TYPE.PICKUP_ONLINE : method,
        name: isDropship ? 'Dropship' : WAYS[way].label,
        Name: store.name,
        // The branches for stock come without their contacts.
        Method: [{ latitude, longitude, Name: store.name, IDBranch: stockBranch?.id, linkMap: '' }],
        Fee: store.dropship?.fee ?? 0,
        cod,
        ExtraData: { fee_list: choice.allFee },
      },
      fee: choice.codFee?.fee ?? 0,
      cod,
    },
    total: choice.subtotalPrice,
    cityChosenMethod: {
      IDBranch: option.legacy?.stockBranchId ?? undefined,
      branchId: option.stockBranchId,
      stock_item: 1,
      City: store.name,
    },
    outboundBranchId: option.legacy?.outboundBranchId,
    outboundBranchIdNew: option.outboundBranchId,
    availableItems: choice.availableItems,
    optionId: option.id,
  };
}
