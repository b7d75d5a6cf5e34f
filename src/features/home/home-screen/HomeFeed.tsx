/*
 * Joins the feed's data to the shared home list, drawing each entry with RenderBerandaItem. A
 * failure shows as a retry view in the footer, below whatever entries there are.
 */
import { useCallback } from 'react';
import { RetryView } from '@/components/feedback/RetryView';
import { type HomeFeedProps, HomeList } from '../HomeList';
import type { HomeEntry } from './homeEntries';
import { RenderBerandaItem } from './RenderBerandaItem';
import { useHomeFeed } from './useHomeFeed';

export function HomeFeed({ actions, isShowEmailVerification, scrollProps }: HomeFeedProps) {
  const { entries, failure, reload, loadMore } = useHomeFeed();
  // Stays the same function until the actions or the email flag change, so other renders hand the
  // list an unchanged renderItem.
  const renderItem = useCallback(
    ({ item }: { item: HomeEntry }) => (
      <RenderBerandaItem entry={item} actions={actions} isShowEmailVerification={isShowEmailVerification} />
    ),
    [actions, isShowEmailVerification],
  );
  return (
    <HomeList
      entries={entries}
      renderItem={renderItem}
      scrollProps={scrollProps}
      onRefresh={reload}
      onEndReached={loadMore}
      ListFooterComponent={failure && <RetryView message={failure.message} onRetry={reload} />}
    />
  );
}
