import { type ReactElement, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { List, type ListHandle, type ListProps } from '@/components/lists/List';
import type { ScrollDragProps } from '@/platform/scrollDrag';
import { Colors } from '@/theme/Colors';
import type { HomeActions } from './useHomeActions';
import { useHomeTabHandlers } from './useHomeTabHandlers';

type ScrollProps = ScrollDragProps & Pick<ListProps<unknown>, 'onScroll'>;

/** What the screen hands to either form of its list. */
export interface HomeFeedProps {
  actions: HomeActions;
  isShowEmailVerification: boolean;
  scrollProps: ScrollProps;
}

interface Section {
  name: string;
  /** For a name that the list holds more than once. */
  key?: string;
}

interface Props<Entry> {
  entries: readonly Entry[];
  renderItem(row: { item: Entry }): ReactElement;
  scrollProps: ScrollProps;
  onRefresh(): void;
  onEndReached?(): void;
  ListFooterComponent?: ReactElement;
}

const keyOf = ({ key, name }: Section) => key ?? name;
const typeOf = ({ name }: Section) => name;

export function HomeList<Entry extends Section>({ entries, scrollProps, ...listProps }: Props<Entry>) {
  const list = useRef<ListHandle<Entry>>(null);
  // By index, as rows that change their height on the way up would end a scroll to an offset.
  useHomeTabHandlers(() => list.current?.scrollToIndex({ index: 0, animated: true }));

  return (
    <List
      {...scrollProps}
      {...listProps}
      ref={list}
      testID="listHome"
      data={entries}
      keyExtractor={keyOf}
      getItemType={typeOf}
      // A section that appears above the visible ones, as a sale does, must not push them away.
      maintainVisibleContentPosition={undefined}
      // The control returns at once: each section reloads by itself.
      refreshing={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { backgroundColor: Colors.white } });
