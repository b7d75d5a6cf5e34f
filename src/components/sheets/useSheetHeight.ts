import { useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useAppNavigation } from '@/navigation/useAppNavigation';

const SLIDE_MS = 225;

/** The sheet's shown height: it follows the content's, and falls to 0 before `onClosed` runs. */
export function useSheetHeight(onClosed?: () => void) {
  const navigation = useAppNavigation();
  const [height] = useState(() => new Animated.Value(0));
  const target = useRef<number>(undefined);
  const isClosing = useRef(false);
  const reportClosed = useLatestCallback(() => onClosed?.());
  useOnMount(() => () => height.stopAnimation());
  // Covering the screen cuts a slide short, so the next measure has to start it again.
  useOnMount(() =>
    navigation.addListener('blur', () => {
      target.current = undefined;
    }),
  );

  const slideTo = (toValue: number) =>
    Animated.timing(height, { toValue, duration: SLIDE_MS, useNativeDriver: false });

  function resize(measured: number) {
    const next = Math.round(measured);
    if (next === target.current) return;
    target.current = next;
    if (!isClosing.current) slideTo(next).start();
  }

  function close() {
    if (isClosing.current) return;
    isClosing.current = true;
    slideTo(0).start(({ finished }) => {
      isClosing.current = false;
      // A sheet that was covered while closing must not be back with its screen.
      if (finished || !navigation.isFocused()) reportClosed();
    });
  }

  return { height, resize, close };
}
