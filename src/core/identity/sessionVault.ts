import type { ICognitoStorage } from 'amazon-cognito-identity-js';
import { isRecord } from '@/core/errors/isRecord';
import { storage } from '@/platform/storage';

type Entries = ReadonlyMap<string, string>;

/** A private copy of the stored session, in the synchronous form that the identity library needs. */
export interface SessionDraft extends ICognitoStorage {
  /** Keeps what was written. Throws when a sign-out or a newer sign-in came first. */
  commit(): void;
}

function parseEntries(text: string | null): Entries {
  try {
    const stored: unknown = JSON.parse(text ?? '{}');
    return new Map(
      Object.entries(isRecord(stored) ? stored : {}).map(([key, value]) => [key, String(value)]),
    );
  } catch {
    return new Map();
  }
}

/**
 * The identity session in encrypted storage. The library writes tokens whenever an answer arrives,
 * however late, so each operation works on a draft and only one that is still wanted is kept.
 */
export function createSessionVault(storageKey: string) {
  let generation = 0;

  function draftOf(initial: Entries, openedIn: number): SessionDraft {
    const entries = new Map(initial);
    return {
      getItem: (key) => entries.get(key) ?? null,
      setItem: (key, value) => void entries.set(key, value),
      removeItem: (key) => void entries.delete(key),
      clear: () => entries.clear(),
      commit() {
        if (openedIn !== generation) throw new Error('The session ended before the answer arrived');
        if ([...entries].every(([key, value]) => initial.get(key) === value)) return;
        void storage.setItem(storageKey, JSON.stringify(Object.fromEntries(entries)));
      },
    };
  }

  function clear(): Promise<void> {
    generation += 1;
    return storage.removeItem(storageKey);
  }

  return {
    clear,

    /** Rejects while the storage cannot be read, which is no reason to end the session. */
    async open(): Promise<SessionDraft> {
      const openedIn = generation;
      return draftOf(parseEntries(await storage.getItem(storageKey)), openedIn);
    },

    /** For a sign-in, which replaces whatever session there was. */
    startOver(): SessionDraft {
      void clear();
      return draftOf(new Map(), generation);
    },
  };
}

export type SessionVault = ReturnType<typeof createSessionVault>;
