import { useState } from 'react';
import { Animated, Easing } from 'react-native';

interface Options<Name extends string> {
  duration?: number;
  outputRange: Record<Name, [from: number, to: number]>;
}

interface Run {
  isReverse?: boolean;
  onStart?: () => void;
  /** Not called when the run is interrupted. */
  onFinish?: () => void;
}

/** One animation that drives several named ranges. They may be sizes, so it is not natively driven. */
export function useAnimation<Name extends string>({ duration = 225, outputRange }: Options<Name>) {
  const [value] = useState(() => new Animated.Value(0));

  return {
    progress: (name: Name) => value.interpolate({ inputRange: [0, 1], outputRange: outputRange[name] }),
    play({ isReverse, onStart, onFinish }: Run) {
      Animated.timing(value, {
        toValue: isReverse ? 0 : 1,
        duration,
        easing: Easing.ease,
        useNativeDriver: false,
      }).start(({ finished }) => finished && onFinish?.());
      onStart?.();
    },
  };
}
