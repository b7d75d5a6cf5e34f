/*
 * Draws one digit as a split card that flips from the previous digit to the new one. Two still
 * halves lie at the back, the new digit above and the old one below, and two turning halves lie
 * over them. As the shared progress runs from 0 to 1, the old upper half turns away and the new
 * lower half turns into place.
 */
import { useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';

interface HalfProps {
  digit: string;
  size: number;
  half: 'upper' | 'lower';
}

/**
 * Shorter than the countdown's 1000 ms tick, so a flip can end before the next begins.
 */
const FLIP_MS = 800;
const PERSPECTIVE = 250;
/**
 * Angles at progress 0 and 1. They stay 180 degrees apart and back faces are hidden, so one half
 * shows at a time; at 0.5 both stand edge-on.
 */
const TURNS = { upper: ['0deg', '-180deg'], lower: ['180deg', '0deg'] };

const heightOf = (size: number) => 1.2 * size;

/**
 * Each half is a window that clips a face of full height. For size 20 the height is 24: the lower
 * window starts at 12 and moves its face up by 12, so the digit's lower part shows.
 */
function Card({ digit, size, half }: HalfProps) {
  const height = heightOf(size);
  const isUpper = half === 'upper';
  return (
    <View style={[styles.half, { top: isUpper ? 0 : height / 2, height: height / 2 }]}>
      <View style={[styles.face, { top: isUpper ? 0 : -height / 2, height, borderRadius: size / 10 }]}>
        <AppText font="base14Bold" color={Colors.white} style={{ fontSize: size / 1.5 }}>
          {digit}
        </AppText>
      </View>
    </View>
  );
}

/** It fills the whole card, so that its half turns around the card's middle line. */
function FlipCard({ progress, ...card }: HalfProps & { progress: Animated.Value }) {
  const rotateX = progress.interpolate({ inputRange: [0, 1], outputRange: TURNS[card.half] });
  return (
    <Animated.View style={[styles.turning, { transform: [{ perspective: PERSPECTIVE }, { rotateX }] }]}>
      <Card {...card} />
    </Animated.View>
  );
}

export function NumberCard({ digit, previous, size }: { digit: string; previous: string; size: number }) {
  const [progress] = useState(() => new Animated.Value(0));

  // A layout effect resets the progress before the new digits are painted; a plain effect could
  // first show them with the flip already finished.
  useLayoutEffect(() => {
    progress.setValue(0);
    // `isInteraction: false` keeps the endless flipping from holding up work that waits in
    // InteractionManager.
    const flip = Animated.timing(progress, {
      toValue: 1,
      duration: FLIP_MS,
      isInteraction: false,
      useNativeDriver: device.supportsNativeAnimation,
    });
    flip.start();
    return () => flip.stop();
  }, [progress, digit]);

  // Later siblings are drawn on top, so the still halves have to come first.
  return (
    <View style={{ width: 0.8 * size, height: heightOf(size) }}>
      <Card half="upper" digit={digit} size={size} />
      <Card half="lower" digit={previous} size={size} />
      <FlipCard half="upper" digit={previous} size={size} progress={progress} />
      <FlipCard half="lower" digit={digit} size={size} progress={progress} />
    </View>
  );
}

const styles = StyleSheet.create({
  half: { position: 'absolute', left: 0, right: 0, overflow: 'hidden' },
  face: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.black700 },
  turning: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backfaceVisibility: 'hidden' },
});
