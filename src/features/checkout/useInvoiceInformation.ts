import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useOnChange } from '@/components/hooks/useOnChange';
import type { IDInvoiceType } from '@/config/constants';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { goesByCourier } from '@/features/orders/placing/invoiceTypes';
import { KordaviInfoActions } from '@/state/checkout/kordaviInfo';

/** Insurance and the partner dealer. The slice outlives a checkout, so an answer counts only for the same question. */
export function useInvoiceInformation(legacyBranchId?: number, invoiceType?: IDInvoiceType, total = 0) {
  const dispatch = useAppDispatch();
  const { data: asked, payload, isFetching } = useAppSelector((state) => state.kordaviInfo);
  const [query] = useState({ branch_id: legacyBranchId, invoice_type: invoiceType, total_item_cost: total });
  const isAsked = shallowEqual(asked, query);
  const information = isAsked ? payload?.invoice_information : undefined;
  // A link can lead to a second checkout above this one, which asks its own question.
  const [isDisplaced, setDisplaced] = useState(false);
  useOnChange(isAsked, () => setDisplaced(!isAsked));

  const load = () => void dispatch(KordaviInfoActions.kordaviInfoRequest(query));
  // The shop insures a parcel, and charges for it, whether or not it has told the price.
  const isPriceMissing = goesByCourier(invoiceType) && !information?.insurance_information;
  const isLost = (isPriceMissing || !information) && (isAsked ? !isFetching : isDisplaced);
  useOnReturn(isLost ? load : undefined);

  return {
    information,
    isLoading: isAsked && Boolean(isFetching),
    lacksInsurance: isPriceMissing && isLost,
    /** There is no total yet. */
    awaitsInsurance: isPriceMissing && !isLost,
    load,
  };
}
