import { useTimeout } from '@/components/hooks/useTimeout';
import { preloadIconFonts } from '@/components/media/Icon';
import { STACK_SCREENS } from './stackScreens';

/** The start's own work goes first. */
const DELAY_MS = 300;

/** Evaluates the tabs and the home, and loads their icons, while the splash screen waits, instead of after it. */
export function usePreloadedHome(): void {
  useTimeout(() => {
    STACK_SCREENS.TabBarScreen();
    STACK_SCREENS.BerandaScreen();
    preloadIconFonts();
  }, DELAY_MS);
}
