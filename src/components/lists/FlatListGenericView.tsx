import { Fragment, type ReactNode } from 'react';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { random } from '@/platform/random';
import { List, type ListProps } from './List';
import { usePullToRefresh } from './usePullToRefresh';

export interface FlatListGenericItem<Data = unknown> {
  /** Made by `flatlistGenerateKey`; it names the row's renderer. */
  key: string;
  isSticky?: boolean;
  data: Data;
}

export interface FlatListGenericMediator<Data = unknown> {
  /** The kind of row; it holds no "-". */
  id: string;
  onRender(data: Data): ReactNode;
}

export function flatlistGenerateKey(id: string, suffix: string | number = random.uuid()): string {
  return `${id}-${suffix}`;
}

interface Props {
  data?: readonly FlatListGenericItem[];
  registerMediator?: readonly FlatListGenericMediator[];
  isLoading?: boolean;
  isLoadingMore?: boolean;
  onRefresh?: () => void;
  onLoadMore?: () => void;
  flatListProps?: Partial<ListProps<FlatListGenericItem>>;
}

const keyOf = (row: FlatListGenericItem) => row.key;
const kindOf = (row: FlatListGenericItem) => row.key.split('-')[0];
const isSticky = (row: FlatListGenericItem) => row.isSticky;
const INDICATOR_INSETS = { top: 1, bottom: 1, right: 1 };

/** A list of rows of many kinds, each drawn by the renderer that is registered for its kind. */
export function FlatListGenericView({
  data = [],
  registerMediator = [],
  isLoading,
  isLoadingMore,
  onRefresh,
  onLoadMore,
  flatListProps,
}: Props) {
  return (
    <List
      {...flatListProps}
      {...usePullToRefresh(isLoading, onRefresh)}
      data={data}
      keyExtractor={keyOf}
      getItemType={kindOf}
      isSticky={isSticky}
      renderItem={({ item }) => (
        // Keyed, so that a row's own state never passes to the row that reuses its view.
        <Fragment key={item.key}>
          {registerMediator.find(({ id }) => id === kindOf(item))?.onRender(item.data)}
        </Fragment>
      )}
      ListFooterComponent={isLoadingMore ? <LoadingIndicator /> : null}
      onEndReached={onLoadMore}
      onEndReachedThreshold={0.1}
      scrollIndicatorInsets={INDICATOR_INSETS}
    />
  );
}
