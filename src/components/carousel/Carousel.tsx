/*
 * Shows a horizontal row of slides and leaves it to `useSnapping` to decide which one is current
 * and when scrolling has ended. In a loop, a copy of the last slide goes before the first and a
 * copy of the first after the last. A swipe past an end therefore lands on a copy, and the hook
 * then jumps to the original without animation. Autoplay is a separate child, mounted only while
 * no finger holds the slider, that calls back into `snapToItem`.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useAnimatedNumber } from '@/components/hooks/useAnimatedNumber';
import { useIsInFront } from '@/components/hooks/useIsInFront';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useTimeout } from '@/components/hooks/useTimeout';
import { Metrics } from '@/theme/Metrics';
import { type SnapHandle, useSnapping } from './useSnapping';

interface Props<Item> {
  ref?: Ref<SnapHandle>;
  data: readonly Item[];
  renderItem: (slide: { item: Item; index: number }) => ReactNode;
  sliderWidth?: number;
  /** A slide narrower than the slider is centred, and its neighbours peek in. */
  itemWidth?: number;
  /**
   * Read on the first render only, as the initial state of `useSnapping`; changing it later does
   * not move the slider.
   */
  firstItem?: number;
  /** Swiping past either end goes round. Without it, autoplay rewinds after the last slide. */
  loop?: boolean;
  autoplay?: boolean;
  /** Added to the interval at the start and after each touch. */
  autoplayDelay?: number;
  autoplayInterval?: number;
  inactiveSlideOpacity?: number;
  scrollEnabled?: boolean;
  /**
   * Receives the index of an original slide, never of a copy. A move made through the ref or by
   * autoplay is reported when it starts, a swipe once it has settled.
   */
  onSnapToItem?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Carousel<Item>({
  ref,
  data,
  renderItem,
  sliderWidth = Metrics.screenWidth,
  itemWidth = sliderWidth,
  firstItem = 0,
  loop = false,
  autoplay = false,
  autoplayDelay = 1000,
  autoplayInterval = 5000,
  inactiveSlideOpacity = 1,
  scrollEnabled = true,
  onSnapToItem,
  style,
  testID,
}: Props<Item>) {
  const scroller = useRef<ScrollView>(null);
  const count = data.length;
  // A single slide has nothing to go round to, so it gets no copies and its offset stays 0.
  const wraps = loop && count > 1;
  const { index, isHeld, snapToItem, scrollProps, realign } = useSnapping({
    axis: 'x',
    count,
    itemSize: itemWidth,
    firstItem,
    wraps,
    onSnapToItem,
    scrollTo: (x, animated) => scroller.current?.scrollTo({ x, animated }),
  });
  useImperativeHandle(ref, () => ({ snapToItem }));

  // With the defaults the first slide stays for 1000 + 5000 ms. Each automatic move then clears
  // the extra delay, leaving 5000 ms until a touch restores it.
  const [startDelay, setStartDelay] = useState(autoplayDelay);
  useOnChange(isHeld, () => setStartDelay(autoplayDelay));
  function advance() {
    setStartDelay(0);
    // In a loop, `index + 1` may equal `count`, the position of the trailing copy, so the slider
    // keeps moving forward. Without one, the remainder takes the last of three slides to (2 + 1) %
    // 3 = 0.
    snapToItem(wraps ? index + 1 : (index + 1) % count);
  }

  const slides = data.map((item, position) => ({
    item,
    index: position,
    key: String(position),
    isCopy: false,
  }));
  // The key prefix keeps a copy apart from its original in React. The copy keeps the original's
  // `index`, so both have the same opacity and content when the slider jumps between them.
  const copiesOf = (originals: typeof slides) =>
    wraps ? originals.map((slide) => ({ ...slide, key: `copy${slide.key}`, isCopy: true })) : [];
  // `pagingEnabled` steps by the scroller's own width, so it suits only slides that fill it;
  // narrower ones snap by `itemWidth`.
  const fillsSlider = itemWidth === sliderWidth;

  // `realign` runs whenever the content changes size, which also brings the slider to `firstItem`
  // after the first layout. The `key` on `Autoplay` remounts it for each new index, so every slide
  // gets a fresh timer.
  return (
    <>
      <ScrollView
        {...scrollProps}
        ref={scroller}
        testID={testID}
        horizontal
        scrollEnabled={scrollEnabled && count > 1}
        showsHorizontalScrollIndicator={false}
        pagingEnabled={fillsSlider}
        snapToInterval={fillsSlider ? undefined : itemWidth}
        disableIntervalMomentum
        decelerationRate="fast"
        onContentSizeChange={realign}
        style={[styles.slider, { width: sliderWidth }, style]}
        contentContainerStyle={{ paddingHorizontal: (sliderWidth - itemWidth) / 2 }}
      >
        {[...copiesOf(slides.slice(-1)), ...slides, ...copiesOf(slides.slice(0, 1))].map(
          ({ key, isCopy, ...slide }) => (
            <Slide
              key={key}
              width={itemWidth}
              isCopy={isCopy}
              opacity={slide.index === index ? 1 : inactiveSlideOpacity}
            >
              {renderItem(slide)}
            </Slide>
          ),
        )}
      </ScrollView>
      {autoplay && count > 1 && !isHeld && (
        <Autoplay key={index} delay={startDelay + autoplayInterval} onAdvance={advance} />
      )}
    </>
  );
}

/** A component of its own, so that covering the screen does not redraw the slides. */
function Autoplay({ delay, onAdvance }: { delay: number; onAdvance: () => void }) {
  useTimeout(onAdvance, useIsInFront() ? delay : null);
  return null;
}

interface SlideProps {
  width: number;
  opacity: number;
  /**
   * Copies are hidden from screen readers, which would otherwise meet the first and last slides
   * twice.
   */
  isCopy: boolean;
  children: ReactNode;
}

function Slide({ width, opacity, isCopy, children }: SlideProps) {
  const shownOpacity = useAnimatedNumber(opacity, { duration: 300, delay: 100 });
  return (
    <Animated.View aria-hidden={isCopy} style={{ width, flexGrow: 1, opacity: shownOpacity }}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ slider: { flexGrow: 0, flexShrink: 0 } });
