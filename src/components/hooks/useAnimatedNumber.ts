import { useState } from 'react';
import { Animated } from 'react-native';
import { device } from '@/platform/device';
import { useOnChange } from './useOnChange';

interface Timing {
  duration?: number;
  delay?: number;
}

/** An animated number that follows `target`, for opacity and transforms. */
export function useAnimatedNumber(target: number, { duration = 150, delay = 0 }: Timing = {}) {
  const [value] = useState(() => new Animated.Value(target));
  useOnChange(target, (toValue) => {
    Animated.timing(value, {
      toValue,
      duration,
      delay,
      useNativeDriver: device.supportsNativeAnimation,
    }).start();
  });
  return value;
}
