import type { ComponentProps } from 'react';
import { AppText } from './AppText';
import { highlight } from './highlight';
import { Span } from './Span';

interface Props extends Omit<ComponentProps<typeof AppText>, 'children'> {
  text: string;
  query: string;
}

/** One line of a search result, with what was typed in bold. */
export function HighlightedText({ text, query, ...look }: Props) {
  return (
    <AppText numberOfLines={1} {...look}>
      {highlight(text, query).map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces hold no state, and may repeat
        <Span key={index} face={piece.isMatch ? 'OpenSansBold' : undefined}>
          {piece.text}
        </Span>
      ))}
    </AppText>
  );
}
