/*
 * Fades the content with a CSS mask, which shows it where the gradient is black and hides it where
 * that is transparent.
 */
import { View, type ViewStyle } from 'react-native';
import type { MaskedViewProps } from './MaskedView';

const edge = (isFaded: boolean) => (isFaded ? 'transparent' : 'black');

export function MaskedView({ fadeTop, fadeBottom, style, children }: MaskedViewProps) {
  const mask: ViewStyle & { maskImage: string } = {
    maskImage: `linear-gradient(${edge(fadeTop)}, black 10%, black 90%, ${edge(fadeBottom)})`,
  };
  return <View style={[style, mask]}>{children}</View>;
}
