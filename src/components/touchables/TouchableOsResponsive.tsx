import { useDebounce } from '@/components/hooks/useDebounce';
import { isRunningOnJest } from '@/components/utils/isRunningOnJest';
import { isLate } from '@/platform/clock';
import { theme } from '@/theme/theme';
import { Touchable, type TouchableProps } from './Touchable';

export interface TouchableOsResponsiveProps extends TouchableProps {
  disableDebounce?: boolean;
}

/** Fires once, a moment after the last tap of a burst, so that a double tap never submits twice. */
export function TouchableOsResponsive({ onPress, disableDebounce, ...props }: TouchableOsResponsiveProps) {
  // The handler travels with the tap: by the time it fires, a recycled row may show another item.
  const deliverLater = useDebounce((tappedAt: number, handler?: () => void) => {
    if (!isLate(tappedAt)) handler?.();
  }, theme.time.medium);
  const isImmediate = disableDebounce || isRunningOnJest();
  return <Touchable {...props} onPress={isImmediate ? onPress : () => deliverLater(Date.now(), onPress)} />;
}
