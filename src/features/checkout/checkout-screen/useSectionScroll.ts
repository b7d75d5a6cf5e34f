import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

export type Section = 'address' | 'delivery';

/** Remembers where the sections lie, so that a message can lead to one. */
export function useSectionScroll() {
  const ref = useRef<ScrollView>(null);
  const tops = useRef({ address: 0, delivery: 0 });
  return {
    ref,
    track: (section: Section) => (event: LayoutChangeEvent) => {
      tops.current[section] = event.nativeEvent.layout.y;
    },
    scrollTo: (section: Section) => ref.current?.scrollTo({ y: tops.current[section], animated: true }),
  };
}
