import { appState } from './appState';

/** How long ago that was by the phone's clock, which the customer may have set back meanwhile. */
export const timeSince = (moment: number) => Math.abs(Date.now() - moment);

/**
 * Whether what the customer pressed at that moment must not act any more. The phone may have stopped the app since, and
 * nobody expects it to buy, pay or change anything hours after the press.
 */
export const isLate = (pressedAt: number) => timeSince(pressedAt) > 60_000;

/**
 * Ends early once the customer leaves the app, and does not begin while they are away: the phone stops an app's timers,
 * so what waits would go on in the middle of whatever the customer comes back to, hours later.
 */
export function pause(ms: number): Promise<void> {
  if (appState.current() !== 'active') return Promise.resolve();
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(end, ms);
    const unsubscribe = appState.subscribe((status) => status !== 'active' && end());
  });
}
