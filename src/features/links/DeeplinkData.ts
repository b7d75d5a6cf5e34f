import { isRecord } from '@/core/errors/isRecord';
import type { RestTarget } from '@/state/restBody';

/** Where a link of the web shop leads. What `value` holds depends on the `type`. */
export type DeeplinkData = RestTarget;

export const NO_TARGET: DeeplinkData = { type: '', url: '', value: null };

export const isDeeplinkData = (data: unknown): data is DeeplinkData =>
  isRecord(data) && typeof data.type === 'string' && typeof (data.url ?? '') === 'string';

/** A field of the target's `value` as text; the server sends ids as texts or as numbers. Empty and 0 count as absent. */
export function fieldOf({ value }: DeeplinkData, name: string): string | undefined {
  const field = isRecord(value) ? value[name] : undefined;
  return field && typeof field !== 'object' ? String(field) : undefined;
}
