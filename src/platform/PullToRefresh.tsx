import type { ReactNode } from 'react';
import { RefreshControl, type StyleProp, type ViewStyle } from 'react-native';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh?: () => void;
  color?: string;
  progressViewOffset?: number;
  testID?: string;
  /** A scroll view hands its refresh control these two. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The `refreshControl` of a scroll view or list. */
export function PullToRefresh({ color, ...props }: PullToRefreshProps) {
  return <RefreshControl {...props} tintColor={color} colors={color ? [color] : undefined} />;
}
