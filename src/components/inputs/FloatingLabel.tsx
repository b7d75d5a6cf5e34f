/*
 * Slides and shrinks a field's label between its resting place inside the field and the outline.
 * Both moves follow `isRaised`, and the label takes no touches, so a tap on it reaches the field
 * beneath.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useAnimatedNumber } from '@/components/hooks/useAnimatedNumber';
import { AppText, type FontPreset } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';

interface Props {
  text: string;
  font: FontPreset;
  color: string;
  /** On the outline; otherwise inside the field, like a placeholder. */
  isRaised: boolean;
  /** From the outline to the middle of the field's first line. */
  restingOffset: number;
}

const LINE_HEIGHT = 20;
/**
 * Brings a font size of 14 down to 12.
 */
const RAISED_SCALE = 12 / 14;

export function FloatingLabel({ text, font, color, isRaised, restingOffset }: Props) {
  const translateY = useAnimatedNumber(isRaised ? 0 : restingOffset);
  const scale = useAnimatedNumber(isRaised ? RAISED_SCALE : 1);
  return (
    <View aria-hidden style={styles.place}>
      <Animated.View style={[styles.patch, { transform: [{ translateY }, { scale }] }]}>
        <View style={styles.notch} />
        <AppText font={font} color={color} lineHeight={LINE_HEIGHT} numberOfLines={1}>
          {text}
        </AppText>
      </Animated.View>
    </View>
  );
}

/**
 * The label's line of 20 starts 10 above the top edge, so at offset 0 its middle lies on the
 * outline. The notch begins 1 above that middle and so covers an outline of 1 or 2.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: -LINE_HEIGHT / 2,
    left: 9,
    right: 9,
    alignItems: 'flex-start',
    pointerEvents: 'none',
  },
  patch: { maxWidth: '100%', paddingHorizontal: 4, transformOrigin: 'left center' },
  // Hides the outline behind the raised label.
  notch: {
    position: 'absolute',
    top: LINE_HEIGHT / 2 - 1,
    left: 0,
    right: 0,
    height: 4,
    backgroundColor: Colors.white,
  },
});
