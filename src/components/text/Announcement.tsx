import { Children, isValidElement, type PropsWithChildren, type ReactNode, useEffect, useRef } from 'react';
import { useIsInFront } from '@/components/hooks/useIsInFront';
import { screenReader } from '@/platform/screenReader';

/** A screen reader that moves on, as into a dialog that has just opened, cuts short what it is saying. */
const SETTLE_MS = 500;

const textOf = (node: ReactNode): string =>
  Children.toArray(node)
    .map((part) => (isValidElement<PropsWithChildren>(part) ? textOf(part.props.children) : part))
    .join(' ');

/**
 * Draws its children, and has phones say their texts once they appear or change. Phones pass over the role "alert",
 * which browsers read out.
 */
export function Announcement({ children }: PropsWithChildren) {
  const isInFront = useIsInFront();
  const text = textOf(children);
  const said = useRef('');

  useEffect(() => {
    if (!isInFront || text === said.current) return;
    const timer = setTimeout(() => {
      said.current = text;
      screenReader.say(text);
    }, SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isInFront, text]);

  return children;
}
