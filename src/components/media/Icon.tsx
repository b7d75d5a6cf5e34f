/*
 * Draws a glyph of one of two icon fonts, Material unless `set` says otherwise. Icons are hidden
 * from screen readers, so the label belongs on whatever holds them.
 */
import Entypo from '@expo/vector-icons/Entypo';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Colors } from '@/theme/Colors';

type MaterialGlyph = keyof typeof MaterialIcons.glyphMap;
export type EntypoGlyph = keyof typeof Entypo.glyphMap;

/**
 * Pairs each name with its font, so a glyph of the wrong set fails to compile. `Icon` keeps both
 * in `glyph`, because testing `set` there narrows `name` too.
 */
type Glyph = { set?: 'material'; name: MaterialGlyph } | { set: 'entypo'; name: EntypoGlyph };

type IconProps = Glyph & {
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

/** Otherwise a set's first icons are blank until its font has come, and are drawn a second time. */
export const preloadIconFonts = () => void Promise.allSettled([MaterialIcons.loadFont(), Entypo.loadFont()]);

export const Icon = memo(function Icon({
  size = 20,
  color = Colors.black700,
  style,
  testID,
  ...glyph
}: IconProps) {
  const look = { size, color, style, testID, 'aria-hidden': true };
  return glyph.set === 'entypo' ? (
    <Entypo name={glyph.name} {...look} />
  ) : (
    <MaterialIcons name={glyph.name} {...look} />
  );
});
