import { defineState } from '../shop';

export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The moment from which seeded dates count, so that they stay put while one shop runs. */
export const seededAt = defineState((shop) => shop.now());

/** A whole number below `sides` that looks random but depends on `key` alone. */
export function roll(key: string, sides: number): number {
  let hash = 0x811c9dc5;
  for (const letter of key) hash = Math.imul(hash ^ letter.charCodeAt(0), 0x01000193);
  return (hash >>> 8) % sides;
}

export const slugOf = (text: string) => (text.toLowerCase().match(/[a-z0-9]+/g) ?? []).join('-');
