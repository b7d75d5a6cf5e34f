/*
 * Runs the hook by itself and checks that unmounting empties the shared set of held routes,
 * however the screen was last drawn.
 */
import { renderHook } from '@testing-library/react-native';
import { heldRoutes } from './navigator';
import { useHoldRoute } from './useHoldRoute';

test.each([true, false])(
  'a screen that a crash takes away lets go of its route (drawn as held: %s)',
  (isHeld) => {
    const { result, unmount } = renderHook(() => useHoldRoute(isHeld));
    // No navigator surrounds the hook, so its key is undefined. The set still counts that as one
    // entry, even when the effect has added it before.
    result.current.hold();
    expect(heldRoutes.size).toBe(1);
    unmount();
    expect(heldRoutes.size).toBe(0);
  },
);
