import { useMemo } from 'react';
import { animateNextLayout } from '@/components/utils/animateNextLayout';
import { useOperation } from '@/core/view-model/useOperation';
import { GetCheckoutOptionsDocument } from '@/graphql/generated/operations';
import type { CheckoutTypeOptionType } from '@/graphql/generated/schema';
import { type ShippingWay, toShippingWays } from './shippingWays';

export function useShippingMethodViewModel() {
  const [getShippingMethod, { called, loading, data: answer, error }] =
    useOperation(GetCheckoutOptionsDocument);
  const data = useMemo(() => {
    const options = answer?.getCheckoutOptions ?? undefined;
    return { announcements: options?.announcements ?? [], types: toShippingWays(options) };
  }, [answer]);
  return [getShippingMethod, { called, loading, data, error }] as const;
}

interface Selection {
  shippingMethod: { types: readonly ShippingWay[] };
  shippingType: CheckoutTypeOptionType;
}

export function useShippingMethodSelectedViewModel({ shippingMethod, shippingType }: Selection) {
  return useMemo(() => {
    // An effect would come too late: the animation is for the commit of this very render.
    animateNextLayout();
    return shippingMethod.types.find(({ type }) => type === shippingType);
  }, [shippingMethod, shippingType]);
}
