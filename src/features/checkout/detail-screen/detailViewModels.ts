/*
 * Supplies the data behind the detail screen in three steps: the options of one store, the cart
 * lines priced for the chosen option, and the check of that option before checkout. The store from
 * the first hook provides the option that the second one needs. Results are memoized, so they keep
 * their identity until an input changes.
 */
import { useMemo } from 'react';
import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import { useOperation } from '@/core/view-model/useOperation';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import { GetCheckoutOptionsDocument, ValidateCheckoutOptionDocument } from '@/graphql/generated/operations';
import type { CheckoutTypeOptionType, MemberType } from '@/graphql/generated/schema';
import type { StoreOption } from '@/navigation/params/checkout';
import { WAYS } from './checkoutParams';
import { type Cart, type CheckoutDetailData, translateDataCheckoutDetail } from './detailLines';
import { withShownOptions } from './storeOptions';

/** The options of the store whose first option has that id. */
export function useCheckoutDetailViewModel(wayType: CheckoutTypeOptionType, optionId: string) {
  // The function is handed on to the caller and not called here. An error discards the previous
  // answer too, so old options do not stay beside it.
  const [getShippingMethod, { called, loading, data: current, previousData, error }] =
    useOperation(GetCheckoutOptionsDocument);
  // What is shown stays until the next answer.
  const answer = error ? undefined : (current ?? previousData);
  // The store is found by its first option as the server sent it, before `withShownOptions` can
  // reorder the options. Swapping these steps could miss the store.
  const data = useMemo(() => {
    const way = answer?.getCheckoutOptions?.[WAYS[wayType].field];
    const store = way?.stores.find(({ options }) => options[0]?.id === optionId);
    const allFee = way?.fees ?? [];
    return {
      store: store && withShownOptions(store),
      codFee: allFee.find(({ isSelected }) => isSelected),
      allFee,
    };
  }, [answer, wayType, optionId]);
  // `as const` makes this a tuple, so each part keeps its own type when taken apart.
  return [getShippingMethod, { called, loading, data, error }] as const;
}

/** A line without a price would pass for free, and be charged all the same. */
const isPriced = ({ skuList }: StoreOption) =>
  skuList.every(({ isEnabled, price }) => !isEnabled || price !== null);

/**
 * Tell "no data" by the missing `dataList`, not by the sums, which are 0 then. One enabled SKU
 * with a null price withholds the whole list; a disabled one does not.
 */
export function useCheckoutDetail(
  option?: StoreOption,
  cart?: Cart,
  memberType?: MemberType,
): CheckoutDetailData {
  // The inputs are compared by identity, so a cart changed in place would keep the old sums.
  return useMemo(
    () =>
      option && isPriced(option) && cart && memberType
        ? translateDataCheckoutDetail(option, cart, memberType)
        : { subtotalPrice: 0, totalItem: 0 },
    [option, cart, memberType],
  );
}

/**
 * The listener is typed for `unknown`, so it must narrow the answer before reading it.
 */
export function useValidateCheckoutOption(listener: ViewModelListener<unknown>) {
  return createGraphqlViewModel({
    service: ValidateCheckoutOptionDocument,
    param: { ignoreWhileLoading: true, isOneOff: true },
    listener,
  });
}
