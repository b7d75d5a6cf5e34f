/*
 * A scroll view that takes its pull to refresh as plain props and builds the control from them.
 * Passed props override the defaults above the spread, but not the control, which is set last.
 */
import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { type RefreshProps, refreshControl } from './refreshControl';

interface Props extends Omit<ScrollViewProps, 'refreshControl'>, RefreshProps {
  ref?: Ref<ScrollView>;
}

export function ScrollArea({ onRefresh, refreshing, refreshColor, progressViewOffset, ...props }: Props) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      {...props}
      refreshControl={refreshControl({ onRefresh, refreshing, refreshColor, progressViewOffset })}
    />
  );
}
