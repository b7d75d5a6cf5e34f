import { useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  type CartParams,
  NavigationParamsActions,
  NavigationParamsSelectors,
} from '@/state/checkout/navigationParams';
import type { Purchase } from './purchase';

/** What was chosen when this cart was last at the checkout, and how to keep a new choice. A flash sale keeps none. */
export function useKeptChoices({ flashItem }: Purchase) {
  const dispatch = useAppDispatch();
  const latest = useAppSelector(NavigationParamsSelectors.getCartParams);
  const [kept] = useState<CartParams>((!flashItem && latest) || {});
  const keep = useLatestCallback((choice: CartParams) => {
    if (!flashItem) dispatch(NavigationParamsActions.saveCartParams(choice));
  });
  return { kept, keep };
}

export type KeptChoices = ReturnType<typeof useKeptChoices>;
