/*
 * Draws random bytes and UUIDs from the browser's Web Crypto.
 */
import type { Random } from './random';

export const random: Random = {
  bytes: (count) => crypto.getRandomValues(new Uint8Array(count)),
  uuid: () => crypto.randomUUID(),
};
