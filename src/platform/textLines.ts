import type { Ref } from 'react';
import type { Text, TextProps } from 'react-native';

export type TextLinesProps = Pick<TextProps, 'onTextLayout' | 'onLayout'> & { ref?: Ref<Text> };

/** Props for a `Text` that report the text of each line that it is laid out in. */
export function useTextLines(onLines: (lines: string[]) => void): TextLinesProps {
  return { onTextLayout: (event) => onLines(event.nativeEvent.lines.map((line) => line.text)) };
}
