import { useState } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useBranchesForStock } from '@/core/branch/useBranchViewModel';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { useCurrentCart2ViewModel } from '@/features/cart/useCurrentCart';
import { useCurrentAuthenticatedMemberViewModel } from '@/features/member/useCurrentAuthenticatedMemberViewModel';
import type { StoreOption } from '@/navigation/params/checkout';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useCheckoutDetail, useCheckoutDetailViewModel } from './detailViewModels';

const isEmpty = ({ skuList }: StoreOption) => skuList.length === 0;

/** The chosen store, its option on show, and what that option makes of the cart. */
export function useStoreDetail() {
  const { shippingMethodType: way, optionId, itemsSelected = [] } = useRouteParams('CheckoutDetailScreen');
  const [getMember, member] = useCurrentAuthenticatedMemberViewModel();
  const [getBranches, branches] = useBranchesForStock();
  const [getCart, cart] = useCurrentCart2ViewModel();
  const [getShippingMethod, options] = useCheckoutDetailViewModel(way, optionId);

  /** The chosen lines that the cart still has. */
  const items =
    cart.data &&
    itemsSelected.flatMap(({ skuID: id, qty }) => {
      const line = cart.data?.items.find(({ productSKU }) => productSKU?.id === id);
      return id && line ? [{ id, quantity: line.quantity ?? qty }] : [];
    });

  function loadOptions() {
    // Once none is left, they have just been ordered, and this screen is about to close.
    if (items && (items.length > 0 || !options.data.store)) void getShippingMethod({ input: { items } });
  }

  /** Asks for whatever is missing. The options follow the cart. */
  function load() {
    if (!member.data?.memberType) getMember();
    if (!branches.data) getBranches();
    if (cart.data) loadOptions();
    else getCart();
  }
  useOnMount(load);
  useOnChange(cart.data, loadOptions);
  useOnReturn(options.error ? loadOptions : undefined);

  const { store } = options.data;
  const [chosen, setChosen] = useState<StoreOption>();
  const option =
    // One that has been emptied since then gives way, but an empty one can be looked at.
    store?.options.find((each) => each.id === chosen?.id && (isEmpty(chosen) || !isEmpty(each))) ??
    store?.options.find(({ isSelected }) => isSelected) ??
    store?.options[0];
  const detail = useCheckoutDetail(option, cart.data, member.data?.memberType ?? undefined);
  const isWaiting =
    member.loading !== false || cart.loading !== false || options.loading || (cart.data && !options.called);

  return {
    ...options.data,
    ...detail,
    hasFailed: !isWaiting && !detail.dataList,
    error: cart.error ?? member.error ?? options.error,
    load,
    way,
    option,
    optionIndex: option && store ? store.options.indexOf(option) : 0,
    selectOption: (index: number) => setChosen(store?.options[index]),
    branches: branches.data,
    isReloading: options.loading,
    isFirstLoading: [cart, member, branches].some(({ loading, data }) => loading !== false && !data),
  };
}
