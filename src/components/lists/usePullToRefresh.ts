import { useState } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';

/** List props whose spinner shows from a pull until `isLoading` next falls. */
export function usePullToRefresh(isLoading: boolean | null | undefined, reload?: () => void) {
  const [refreshing, setRefreshing] = useState(false);
  useFlagFell(isLoading, () => setRefreshing(false));

  const onRefresh = () => {
    setRefreshing(true);
    reload?.();
  };
  return { refreshing, onRefresh: reload && onRefresh };
}
