import type { AppError } from '@/core/errors/AppError';
import type {
  GetEventQuery,
  MainfilterFragment,
  PageInfoWithTotalFragment,
  ProductListFilterFragmentFragment,
} from '@/graphql/generated/operations';

export type EventDetail = NonNullable<GetEventQuery['getEvent']['detail']>;

/** Each list hook fills the fields that its query answers. */
export interface ProductListState<Entry> {
  data: Entry[];
  /** Absent until a page has arrived; null when that page came without its numbers. */
  meta?: PageInfoWithTotalFragment | null;
  /** Stays false through a reload, so that a list is never blanked. */
  loading?: boolean;
  filter?: ProductListFilterFragmentFragment | null;
  mainFilter?: MainfilterFragment | null;
  eventDetail?: EventDetail | null;
  /** Inactive products that the server took off the watchlist. */
  deletedCount?: number;
  title?: string;
  countdown?: { start: number; end: number } | null;
  error?: AppError;
}
