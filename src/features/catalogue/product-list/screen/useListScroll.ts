import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useDebounce } from '@/components/hooks/useDebounce';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import type { ListHandle } from '@/components/lists/List';
import { FeatureFlags } from '@/config/FeatureFlags';
import { AnimationState, type SlidingBarHandle } from '../header/SlidingBar';

const TO_TOP_DELAY_MS = 50;
const COUNTDOWN_SPREADS_AT = 125;

/** Slides the bar with the scrolling, and returns to the top when the list is emptied, as for another search. */
export function useListScroll<Row>(hasProducts: boolean, isLoading: boolean) {
  const list = useRef<ListHandle<Row>>(null);
  const bar = useRef<SlidingBarHandle>(null);
  const lastOffset = useRef(0);
  const [isScrolled, setIsScrolled] = useState(false);

  const scrollToTop = useDebounce(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    bar.current?.toggleAnimation(AnimationState.SHOW);
  }, TO_TOP_DELAY_MS);
  useFlagFell(hasProducts, scrollToTop);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    if (isLoading || y < 0 || y === lastOffset.current) return;
    bar.current?.toggleAnimation(y > lastOffset.current ? AnimationState.HIDE : AnimationState.SHOW);
    lastOffset.current = y;
    if (!FeatureFlags.plp) setIsScrolled(y > COUNTDOWN_SPREADS_AT);
  };

  return { list, bar, isScrolled, onScroll };
}
