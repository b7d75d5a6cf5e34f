import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { KordaviInfoActions } from '@/state/checkout/kordaviInfo';
import type { Purchase } from './purchase';

/** Insurance and the partner dealer. The slice outlives a checkout, so an answer counts only for the same question. */
export function useInvoiceInformation({ route, invoiceType, total }: Purchase) {
  const dispatch = useAppDispatch();
  const { data: asked, payload } = useAppSelector((state) => state.kordaviInfo);
  const [query] = useState({
    branch_id: route.cityChosenMethod?.IDBranch,
    invoice_type: invoiceType,
    total_item_cost: total ?? 0,
  });
  useOnMount(() => void dispatch(KordaviInfoActions.kordaviInfoRequest(query)));
  return shallowEqual(asked, query) ? payload?.invoice_information : undefined;
}
