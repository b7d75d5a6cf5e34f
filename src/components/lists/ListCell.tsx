import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';

/**
 * FlashList 2.0.2 throws when a row's layout event arrives after the list has become shorter than that row's
 * position. This cell reports under its present position only, and not at all once it has been removed.
 */
export function ListCell({
  index: _index,
  onLayout,
  ...props
}: ComponentProps<typeof View> & { index: number }) {
  const isMounted = useRef(false);
  useLayoutEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  const report = useLatestCallback((event: LayoutChangeEvent) => isMounted.current && onLayout?.(event));
  return <View {...props} onLayout={report} />;
}
