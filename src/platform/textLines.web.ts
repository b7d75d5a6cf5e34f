/*
 * Finds where the browser broke a text into lines and reports them to the caller. The hook
 * measures after each render and on layout, and reports only when the width or the text differs
 * from the last time.
 */
import { useLayoutEffect, useRef } from 'react';
import type { Text } from 'react-native';
import type { TextLinesProps } from './textLines';
import { elementOf } from './virtual-device/dom';

function measureLines(element: HTMLElement): string[] {
  const lines: string[] = [];
  const range = document.createRange();
  const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  let lineMiddle = Number.NEGATIVE_INFINITY;
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const text = node.textContent ?? '';
    for (let index = 0; index < text.length; index++) {
      range.setStart(node, index);
      range.setEnd(node, index + 1);
      const box = [...range.getClientRects()].at(-1);
      // A new line starts when a character's top is below the middle of the line's first one. If
      // that one spans 0 to 20, a top of 20 starts a line and a top of 4 does not.
      if (lines.length === 0 || (box && box.top > lineMiddle)) {
        lines.push('');
        lineMiddle = box ? box.top + box.height / 2 : lineMiddle;
      }
      lines[lines.length - 1] += text.charAt(index);
    }
  }
  return lines;
}

export function useTextLines(onLines: (lines: string[]) => void): TextLinesProps {
  const ref = useRef<Text>(null);
  const measured = useRef('');

  function measure(): void {
    const element = elementOf(ref.current);
    // Not laid out yet; `onLayout` fires when it is.
    if (!element?.offsetWidth) return;
    // A face that is still loading is laid out in a fallback, whose lines break elsewhere.
    if (document.fonts.status === 'loading') return void document.fonts.ready.then(measure);
    const layout = `${element.offsetWidth} ${element.textContent}`;
    if (layout === measured.current) return;
    // Stored before the callback, so a render that it sets off finds the same layout and stops.
    measured.current = layout;
    onLines(measureLines(element));
  }

  useLayoutEffect(measure);

  return { ref, onLayout: measure };
}
