/*
 * Renders text in a font preset with a few style shortcuts. Text with the role "alert" is also
 * wrapped in `Announcement`, which has it spoken.
 */
import { memo, type Ref } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { Announcement } from './Announcement';

/**
 * Follows the keys of `Fonts.style`, so a preset added there can be used here at once.
 */
export type FontPreset = keyof typeof Fonts.style;

export interface AppTextProps extends TextProps {
  font?: FontPreset;
  color?: string;
  align?: TextStyle['textAlign'];
  lineHeight?: number;
  /** Struck through, as a former price is. */
  struck?: boolean;
  ref?: Ref<Text>;
}

export const AppText = memo(function AppText({
  font = 'base14Regular',
  color = Colors.black700,
  align,
  lineHeight,
  struck,
  style,
  ...textProps
}: AppTextProps) {
  // Overrides the preset, and is itself overridden by the caller's `style`.
  const look: TextStyle = {
    color,
    textAlign: align,
    lineHeight,
    textDecorationLine: struck ? 'line-through' : undefined,
  };
  const text = <Text {...textProps} style={[Fonts.style[font], look, style]} />;
  return textProps.role === 'alert' ? <Announcement>{text}</Announcement> : text;
});
