import { PullToRefresh } from '@/platform/PullToRefresh';
import { Colors } from '@/theme/Colors';

export interface RefreshProps {
  /** Without it there is no pull to refresh. Adding it later remounts the content. */
  onRefresh?: () => void;
  refreshing?: boolean | null;
  refreshColor?: string;
  progressViewOffset?: number;
}

export function refreshControl({
  onRefresh,
  refreshing,
  refreshColor = Colors.blue130,
  progressViewOffset,
}: RefreshProps) {
  return (
    onRefresh && (
      <PullToRefresh
        refreshing={Boolean(refreshing)}
        onRefresh={onRefresh}
        color={refreshColor}
        progressViewOffset={progressViewOffset}
      />
    )
  );
}
