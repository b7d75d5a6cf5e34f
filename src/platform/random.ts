/*
 * Draws random bytes and UUIDs from the phone's cryptographic generator through `expo-crypto`.
 */
import { getRandomValues, randomUUID } from 'expo-crypto';

/** Cryptographically strong. */
export interface Random {
  bytes(count: number): Uint8Array;
  uuid(): string;
}

export const random: Random = {
  bytes: (count) => getRandomValues(new Uint8Array(count)),
  uuid: () => randomUUID(),
};
