import type { ScrollViewProps } from 'react-native';

export interface ScrollDragListener {
  onBegin?(): void;
  onEnd?(): void;
  /** For a view that snaps to pages. The phones turn them by themselves; the browser asks for it by `turnTo`. */
  pages?: { axis: 'x' | 'y'; size: number; turnTo(page: number): void };
}

export type ScrollDragProps = Pick<
  ScrollViewProps,
  'onScrollBeginDrag' | 'onScrollEndDrag' | 'onTouchMove' | 'onTouchEnd'
>;

/** Props for a scroll view or list that report when the customer starts and stops dragging it. */
export function useScrollDrag({ onBegin, onEnd }: ScrollDragListener): ScrollDragProps {
  return { onScrollBeginDrag: onBegin, onScrollEndDrag: onEnd };
}
