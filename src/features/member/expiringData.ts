import dayjs from 'dayjs';
import { useMemo, useSyncExternalStore } from 'react';
import { storage } from '@/platform/storage';

const now = () => dayjs().unix();

/** A lifetime of 0 never ends. */
const hasExpired = (setAt: number | undefined, seconds: number) =>
  seconds > 0 && setAt !== undefined && now() > setAt + seconds;

const entries = new Map<string, { value: unknown; setAt: number }>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function temporaryData<Value>(key: string, seconds: number) {
  // Each key has one owner, which names the type of its value.
  const data = () => entries.get(key)?.value as Value | undefined;

  function getData() {
    if (hasExpired(entries.get(key)?.setAt, seconds)) entries.delete(key);
    return data();
  }

  function setData(value: Value | undefined) {
    if (value) entries.set(key, { value, setAt: now() });
    else entries.delete(key);
    for (const listener of listeners) listener();
  }

  return [getData, setData, { data }] as const;
}

/** A value in memory that all screens share; setting it redraws them. `data()` ignores the lifetime. */
export function useTemporaryData<Value>(key: string, seconds = 0) {
  const access = useMemo(() => temporaryData<Value>(key, seconds), [key, seconds]);
  useSyncExternalStore(subscribe, access[2].data);
  return access;
}

const readJson = <Value>(key: string): Promise<Value | undefined> =>
  storage
    .getItem(key)
    .then((text) => (text ? JSON.parse(text) : undefined))
    .catch(() => undefined);

const writeJson = (key: string, value: unknown) =>
  void (value ? storage.setItem(key, JSON.stringify(value)) : storage.removeItem(key)).catch(() => {});

function localData<Value>(key: string, seconds: number) {
  const timeKey = `${key}Expired`;

  async function getData(callback: (value: Value | undefined) => void) {
    const isExpired = hasExpired(await readJson<number>(timeKey), seconds);
    callback(isExpired ? undefined : await readJson<Value>(key));
  }

  function setData(value: Value | undefined) {
    writeJson(key, value);
    writeJson(timeKey, value && now());
  }

  return [getData, setData, () => setData(undefined)] as const;
}

/** A value in the phone's storage, as `[getData, setData, clearData]`. What cannot be read counts as absent. */
export function useLocalData<Value>(key: string, seconds = 0) {
  return useMemo(() => localData<Value>(key, seconds), [key, seconds]);
}
