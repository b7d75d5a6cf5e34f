import { useEffect } from 'react';
import type { StackRouteName } from '@/navigation/routes';
import { STACK_SCREENS } from './stackScreens';

// The start's own work goes first, and has the thread again between two screens.
const FIRST_AFTER_MS = 300;
const PAUSE_MS = 100;

const WAY_TO_A_PURCHASE: StackRouteName[] = [
  'TabBarScreen',
  'BerandaScreen',
  'SearchScreen',
  'ProductListScreen2',
  'ProductDetailScreen',
  'KeranjangScreen',
  'ShippingMethodScreen',
  'CheckoutDetailScreen',
  'CheckoutScreen',
];

/** Evaluates the most visited screens while the splash screen waits, so that their first visit need not. */
export function usePreloadedScreens(): void {
  useEffect(() => {
    const timers = WAY_TO_A_PURCHASE.map((name, turn) =>
      setTimeout(STACK_SCREENS[name], FIRST_AFTER_MS + turn * PAUSE_MS),
    );
    return () => timers.forEach(clearTimeout);
  }, []);
}
