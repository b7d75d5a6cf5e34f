import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useDebounce } from '@/components/hooks/useDebounce';
import type { Tab } from '@/components/layout/TabStrip';
import { translate } from '@/i18n/translator';
import { useScrollDrag } from '@/platform/scrollDrag';

const GALLERY = 'BannerDetail';
const TAB_NAMES: Record<string, string | undefined> = {
  [GALLERY]: translate('product_detail_tab.info'),
  Description: translate('product_detail_tab.detail'),
  Review: translate('product_detail_tab.review'),
  Faq: translate('product_detail_tab.faq'),
  ProductRelated: translate('product_detail_tab.recomendation'),
  ProductPopular: translate('product_detail_tab.recomendation'),
};
/** A section is in view while this share of it is. */
const VISIBLE_SHARE = 0.1;
const REST_MS = 500;

/** Keeps the tab bar and the scroll position of these sections in step. */
export function useSectionTabs(keys: readonly string[]) {
  const scroller = useRef<ScrollView>(null);
  // Heights, not positions: not every platform reports a layout when a view only moves.
  const heights = useRef<Record<string, number>>({});
  // A pressed tab stays current until the next drag, even if its section is too short to reach the top.
  const followsScroll = useRef(true);
  const [currentKey, setCurrentKey] = useState(GALLERY);
  const [isGalleryOnScreen, setIsGalleryOnScreen] = useState(true);

  const heightOf = (key: string) => heights.current[key] ?? 0;
  const topOf = (key: string) =>
    keys.slice(0, keys.indexOf(key)).reduce((top, each) => top + heightOf(each), 0);

  const settleAt = useDebounce((offset: number) => {
    const topKey = keys.find((key) => topOf(key) + heightOf(key) * (1 - VISIBLE_SHARE) > offset);
    if (!topKey) return;
    setIsGalleryOnScreen(topKey === GALLERY);
    if (followsScroll.current) setCurrentKey(TAB_NAMES[topKey] ? topKey : GALLERY);
  }, REST_MS);

  const dragProps = useScrollDrag({
    onBegin() {
      followsScroll.current = true;
    },
  });

  return {
    tabData: keys.flatMap((key): Tab[] => (TAB_NAMES[key] ? [{ key, name: TAB_NAMES[key] }] : [])),
    currentKey,
    isGalleryOnScreen,
    measure: (key: string) => (event: LayoutChangeEvent) => {
      heights.current[key] = event.nativeEvent.layout.height;
    },
    onChangeTab(_index: number, key: string) {
      if (key === currentKey) return;
      followsScroll.current = false;
      setCurrentKey(key);
      scroller.current?.scrollTo({ y: topOf(key) });
    },
    scrollProps: {
      ...dragProps,
      ref: scroller,
      onScroll({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
        if (contentOffset.y === 0 && followsScroll.current) setCurrentKey(GALLERY);
        settleAt(contentOffset.y);
      },
    },
  };
}
