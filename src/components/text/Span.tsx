import { useId } from 'react';
import { Text, type TextProps } from 'react-native';
import { isStrayTap } from '@/components/touchables/secondTap';
import { Fonts } from '@/theme/Fonts';

interface SpanProps extends TextProps {
  face?: keyof typeof Fonts.type;
  color?: string;
}

/** A run inside an `AppText`. It inherits whatever it does not set. */
export function Span({ face, color, style, onPress, ...textProps }: SpanProps) {
  const id = useId();
  return (
    <Text
      {...textProps}
      onPress={onPress && ((event) => (event && isStrayTap(event, id)) || onPress(event))}
      style={[face && { fontFamily: Fonts.type[face] }, color ? { color } : null, style]}
    />
  );
}
