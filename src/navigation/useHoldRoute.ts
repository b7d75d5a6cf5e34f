import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useLayoutEffect } from 'react';
import { heldRoutes } from './navigator';

/**
 * Keeps the caller's screen open while a call runs that must not be abandoned. Other screens may open above it,
 * and the alert of an expired session lets go of it.
 */
export function useHoldRoute(isHeld: boolean) {
  const screen = useContext(NavigationContext);
  const key = useContext(NavigationRouteContext)?.key;

  // A layout effect has let go by the time that the call's listeners navigate.
  useLayoutEffect(() => {
    if (!isHeld) return undefined;
    heldRoutes.add(key);
    // iOS's back swipe closes the screen without asking the navigator.
    screen?.setOptions({ gestureEnabled: false });
    return () => {
      heldRoutes.delete(key);
      screen?.setOptions({ gestureEnabled: true });
    };
  }, [isHeld, screen, key]);

  // A call may fail before it is ever drawn as running.
  useLayoutEffect(() => {
    if (!isHeld) heldRoutes.delete(key);
  });
  // So may the draw itself, and the crash page must have a way back.
  useLayoutEffect(() => () => void heldRoutes.delete(key), [key]);

  return {
    /** Holds until the next draw. A delayed tap starts its call a moment before `isHeld` can say so. */
    hold: () => void heldRoutes.add(key),
    /** For a screen that leaves while `isHeld` is still true. */
    release: () => void heldRoutes.delete(key),
  };
}
