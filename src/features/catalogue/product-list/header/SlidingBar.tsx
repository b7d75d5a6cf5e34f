import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useAnimatedNumber } from '@/components/hooks/useAnimatedNumber';
import { PLP_CATEGORY_HEIGHT } from '@/config/constants';
import { Colors } from '@/theme/Colors';

export enum AnimationState {
  SHOW = 'SHOW',
  HIDE = 'HIDE',
}

export interface SlidingBarHandle {
  toggleAnimation(state: AnimationState): void;
}

interface Props {
  ref: Ref<SlidingBarHandle>;
  distance: number;
  durations: Record<AnimationState, number>;
  children: ReactNode;
}

/** Lies over the top of the list and slides out of its way. */
export function SlidingBar({ ref, distance, durations, children }: Props) {
  const [position, setPosition] = useState(AnimationState.SHOW);
  useImperativeHandle(ref, () => ({ toggleAnimation: setPosition }), []);
  const translateY = useAnimatedNumber(position === AnimationState.HIDE ? -distance : 0, {
    duration: durations[position],
  });
  return <Animated.View style={[styles.bar, { transform: [{ translateY }] }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: PLP_CATEGORY_HEIGHT,
    backgroundColor: Colors.white,
  },
});
