import { Text, type TextProps } from 'react-native';
import { Fonts } from '@/theme/Fonts';

interface SpanProps extends TextProps {
  face?: keyof typeof Fonts.type;
  color?: string;
}

/** A run inside an `AppText`. It inherits whatever it does not set. */
export function Span({ face, color, style, ...textProps }: SpanProps) {
  return (
    <Text
      {...textProps}
      style={[face && { fontFamily: Fonts.type[face] }, color ? { color } : null, style]}
    />
  );
}
