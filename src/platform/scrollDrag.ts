import type { ScrollViewProps } from 'react-native';

export interface ScrollDragListener {
  onBegin?(): void;
  onEnd?(): void;
}

export type ScrollDragProps = Pick<
  ScrollViewProps,
  'onScrollBeginDrag' | 'onScrollEndDrag' | 'onTouchMove' | 'onTouchEnd'
>;

/** Props for a scroll view or list that report when the customer starts and stops dragging it. */
export function useScrollDrag({ onBegin, onEnd }: ScrollDragListener): ScrollDragProps {
  return { onScrollBeginDrag: onBegin, onScrollEndDrag: onEnd };
}
