import type { NavState } from '@/core/store/nav';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';

const EXIT_WINDOW_MS = 2000;
const EXIT_ROUTES = ['BERANDA', 'MySplashScreen', 'OnboardingScreen', 'ChooseBranchScreen'];

/** Whether the back key leaves the application from here. */
export function isOnExitScreen(nav: NavState): boolean {
  return !nav.isTransitioning && EXIT_ROUTES.includes(getCurrentRouteFromState(nav)?.routeName ?? '');
}

/** Warns at the first back press, and leaves at a second one soon after it. */
export function createExitGuard({ warn, exit }: { warn(): void; exit(): void }) {
  let lastPress: number | undefined;
  let pendingExit: number | undefined;

  return {
    recordPress(): void {
      lastPress = Date.now();
      setTimeout(() => {
        pendingExit = undefined;
      }, EXIT_WINDOW_MS);
    },

    /** Judges the latest press: at once on an exit screen, else when one is reached. */
    judge(): void {
      if (lastPress === undefined || Date.now() - lastPress >= EXIT_WINDOW_MS) return;
      if (pendingExit === undefined) {
        pendingExit = lastPress;
        warn();
      } else if (lastPress > pendingExit && lastPress - pendingExit < EXIT_WINDOW_MS) {
        // Android keeps the process, which would otherwise warn about this press from the background.
        lastPress = undefined;
        exit();
      }
    },
  };
}
