/*
 * Shows one page at a time in a `FlatList`, with `useSnapping` deciding on the y axis which page
 * is current. Touch and scroll events reach the hook through `scrollProps`, and it answers with
 * offsets through `scrollTo`. There are no copies, so page n lies at n times `height`.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { useOnChange } from '@/components/hooks/useOnChange';
import { type SnapHandle, useSnapping } from './useSnapping';

interface Props<Item>
  extends Pick<
    FlatListProps<Item>,
    | 'renderItem'
    | 'keyExtractor'
    | 'extraData'
    | 'windowSize'
    | 'onEndReached'
    | 'onEndReachedThreshold'
    | 'ListEmptyComponent'
    | 'ListFooterComponent'
    | 'scrollEnabled'
    | 'testID'
  > {
  ref?: Ref<SnapHandle>;
  data: readonly Item[];
  /** The height of the pager and of every page. */
  height: number;
  onSnapToItem?: (index: number) => void;
}

/** Full-height pages, of which only a window around the shown one is mounted. Pages are never reused. */
export function VerticalPager<Item>({ ref, height, onSnapToItem, ...listProps }: Props<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const { snapToItem, scrollProps, realign } = useSnapping({
    axis: 'y',
    count: listProps.data.length,
    itemSize: height,
    firstItem: 0,
    onSnapToItem,
    scrollTo: (offset, animated) => list.current?.scrollToOffset({ offset, animated }),
  });
  useImperativeHandle(ref, () => ({ snapToItem }));
  // A new height moves every page but the first: page 2 goes from 1200 to 1400 when the height
  // grows from 600 to 700, so the list must be put there again.
  useOnChange(height, realign);

  // `getItemLayout` lets the list jump to a page that has not been mounted or measured; it relies
  // on each page being exactly `height` tall.
  return (
    <FlatList
      {...listProps}
      {...scrollProps}
      ref={list}
      snapToInterval={height}
      disableIntervalMomentum
      decelerationRate="fast"
      showsVerticalScrollIndicator={false}
      initialNumToRender={1}
      getItemLayout={(_, index) => ({ index, length: height, offset: height * index })}
      style={{ height }}
    />
  );
}
