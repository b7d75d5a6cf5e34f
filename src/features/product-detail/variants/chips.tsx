/*
 * Provides the two chip styles of the variant views: a pressable pill for making a choice and
 * small static chips for naming what is chosen. ChoicePill keeps no state; the caller decides
 * which pill is active and reacts to the press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

export interface ChoicePillProps {
  text?: string;
  isActive: boolean;
  /**
   * `before` and `after` sit on either side of the text, such as a colour swatch and a sold-out
   * mark.
   */
  before?: ReactNode;
  after?: ReactNode;
  testID: string;
  onPress: () => void;
}

/**
 * The rest props carry testID and onPress. They are spread first, so the role and checked state
 * set here win. The role fits the radiogroup that GridView puts around its items.
 */
export function ChoicePill({ text, isActive, before, after, ...touchable }: ChoicePillProps) {
  return (
    <Touchable
      {...touchable}
      role="radio"
      aria-checked={isActive}
      style={[styles.pill, isActive && styles.active]}
    >
      {before}
      <AppText
        font="base12Regular"
        color={isActive ? Colors.blue500 : Colors.black900}
        numberOfLines={1}
        style={styles.text}
      >
        {text}
      </AppText>
      {after}
    </Touchable>
  );
}

/** The small grey chips that name what is chosen. Empty texts are left out. */
export function ValueChips({ texts }: { texts: readonly (string | undefined)[] }) {
  // Positions are counted after empty texts are dropped, so a missing middle value shifts the key
  // of the next chip.
  return (
    <View style={styles.values}>
      {texts.filter(Boolean).map((text, level) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two levels can share a value
        <AppText key={level} font="base12SemiBold" color={Colors.black300} style={styles.value}>
          {text}
        </AppText>
      ))}
    </View>
  );
}

/**
 * The pill's radius is half its height of 32, which makes the ends fully round. The text may
 * shrink and is held to one line, so a long name is cut off before it pushes the swatch or mark
 * out.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.small,
    minWidth: 52,
    height: 32,
    paddingHorizontal: theme.space.medium,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.black100,
    backgroundColor: Colors.white,
  },
  active: { borderColor: Colors.blue500, backgroundColor: Colors.blue160 },
  text: { flexShrink: 1 },
  values: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.xxs },
  value: {
    overflow: 'hidden',
    paddingHorizontal: theme.space.xs,
    paddingVertical: theme.space.xxxs,
    borderRadius: theme.radius.medium,
    backgroundColor: Colors.black30,
  },
});
