/*
 * Draws a small promotion banner at the right edge that slides between fully in, half out and
 * fully out. One state, the current move, sets both the target shift and the duration of the
 * animation. The toggle and the handle's two methods change it, and a ref remembers whether the
 * banner was collapsed by hand, so that scrolling back up returns it to the form it was left in.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useAnimatedNumber } from '@/components/hooks/useAnimatedNumber';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics, useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

export interface OverlayHutTorvakHandle {
  swipeInFull(): void;
  onScroll(direction: 'up' | 'down'): void;
}

/** How far the banner is shifted to the right, and how long it takes to get there. */
const MOVES = {
  inFull: { shift: -10, duration: 500 },
  outHalf: { shift: 55, duration: 500 },
  inHalf: { shift: 55, duration: 300 },
  outFull: { shift: 120, duration: 300 },
};

const TAB_BAR_HEIGHT = 60;
const LIST_ROOM = Metrics.screenHeight - Metrics.navBarHeight - TAB_BAR_HEIGHT;

interface Props {
  ref: Ref<OverlayHutTorvakHandle>;
  onPress(): void;
}

export function OverlayHutTorvak({ ref, onPress }: Props) {
  const { navBarPaddingTop, navBarPaddingBottom } = useBarMetrics();
  // With a room of 700 and bar paddings of 24 and 16, the banner sits 0.4 * 660 = 264 from the
  // bottom.
  const bottom = 0.4 * (LIST_ROOM - navBarPaddingTop - navBarPaddingBottom);
  const [move, setMove] = useState(MOVES.outFull);
  const translateX = useAnimatedNumber(move.shift, move);
  // A ref, as no rendering reads it: only the next upward scroll does.
  const collapsedByMember = useRef(false);
  // Moves are compared by identity, so the state must hold the objects of MOVES themselves and not
  // copies.
  const inFull = move === MOVES.inFull;

  function swipeInFull() {
    collapsedByMember.current = false;
    setMove(MOVES.inFull);
  }
  function swipeOutHalf() {
    collapsedByMember.current = true;
    setMove(MOVES.outHalf);
  }
  useImperativeHandle(ref, () => ({
    swipeInFull,
    onScroll(direction) {
      // The ref stays untouched here, so hiding on the way down does not count as collapsing.
      if (direction === 'down') setMove(MOVES.outFull);
      else setMove(collapsedByMember.current ? MOVES.inHalf : MOVES.inFull);
    },
  }));

  return (
    <Animated.View
      testID="viewOverlayHutTorvak"
      style={[styles.banner, { bottom, transform: [{ translateX }] }]}
    >
      <Touchable accessibilityLabel="Promo HUT Torvak" disabled={!inFull} onPress={onPress}>
        <Picture source={Images.hutTorvakGif} width={72.61} height={90} />
      </Touchable>
      <Touchable
        accessibilityLabel={inFull ? 'Sembunyikan promo' : 'Tampilkan promo'}
        hitSlop={theme.space.medium}
        onPress={inFull ? swipeOutHalf : swipeInFull}
        style={styles.toggle}
      >
        <Icon name={inFull ? 'chevron-right' : 'chevron-left'} size={18} color={Colors.white} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // The padding keeps the toggle inside the view: Android gives no touches to what lies outside its parent.
  banner: { position: 'absolute', right: 0, paddingLeft: theme.space.small },
  toggle: { position: 'absolute', left: 0, bottom: 10, borderRadius: 9, backgroundColor: Colors.orange40 },
});
