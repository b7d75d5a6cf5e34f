type Key = 'branch_id' | 'group_id';

const values = new Map<Key, string>();

export const BRANCH_HEADER = 'X-Client-Selected-Branch-Id';

/** Carries the selected branch from the view tree to the clients. Never persisted. */
export const MemoizeKey = {
  BRANCH_ID: 'branch_id',
  GROUP_ID: 'group_id',
  get: (key: Key) => values.get(key),
  set(key: Key, value: string) {
    values.set(key, value);
  },
  clear: () => values.clear(),
} as const;
