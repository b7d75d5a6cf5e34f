/*
 * Connects the older home's data to the shared list and adds a snackbar for the time-out; the
 * list's refresh and the snackbar's button run the same `reload`.
 */
import { Snackbar } from '@/components/dialogs/Snackbar';
import { Colors } from '@/theme/Colors';
import { type HomeFeedProps, HomeList } from '../HomeList';
import { RenderOlderItem } from './RenderOlderItem';
import { useOlderHomeFeed } from './useOlderHomeFeed';

/**
 * Only `scrollProps` belongs to the list; the remaining props are spread into each row beside its
 * entry.
 */
export function OlderHomeFeed({ scrollProps, ...rowProps }: HomeFeedProps) {
  const { entries, reload, hasTimedOut } = useOlderHomeFeed(rowProps.actions.showError);
  return (
    <>
      <HomeList
        entries={entries}
        renderItem={({ item }) => <RenderOlderItem {...item} {...rowProps} />}
        scrollProps={scrollProps}
        onRefresh={reload}
      />
      <Snackbar
        visible={hasTimedOut}
        message="Terjadi Kesalahan."
        action={{ label: 'Coba Lagi', onPress: reload }}
        backgroundColor={Colors.red30}
        color={Colors.black}
        top={0}
      />
    </>
  );
}
