import { type RefObject, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useScrollDrag } from '@/platform/scrollDrag';
import type { OverlayHutTorvakHandle } from './OverlayHutTorvak';

/** Lets the side banner follow the finger on the list, but not the list's coasting. */
export function useOverlayScroll(overlay: RefObject<OverlayHutTorvakHandle | null>) {
  const lastOffset = useRef(0);
  const hasDragEnded = useRef(false);

  const dragProps = useScrollDrag({
    onBegin() {
      hasDragEnded.current = false;
    },
    onEnd() {
      hasDragEnded.current = true;
    },
  });

  function onScroll({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    const offset = contentOffset.y;
    // An event that repeats the offset has no direction.
    if (!hasDragEnded.current && offset !== lastOffset.current) {
      overlay.current?.onScroll(offset > lastOffset.current ? 'down' : 'up');
    }
    lastOffset.current = offset;
  }

  return { ...dragProps, onScroll };
}
