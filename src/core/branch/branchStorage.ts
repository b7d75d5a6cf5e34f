import { storage } from '@/platform/storage';

function storedText(key: string) {
  // The app carries on with what it holds in memory when the storage fails.
  return {
    /** Null when there is none, undefined when it cannot be read. */
    read: () => storage.getItem(key).catch(() => undefined),
    write: (value: string) => void storage.setItem(key, value).catch(() => {}),
  };
}

export const storedBranchId = storedText('branch_id');
export const storedBranchGroupId = storedText('branch_group_id');
