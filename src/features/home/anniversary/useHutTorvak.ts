import dayjs from 'dayjs';
import { useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useDeepLinkContext } from '@/features/links/DeeplinkContext';
import { storage } from '@/platform/storage';

const LAST_CLOSE_KEY = 'HUT_TORVAK_LAST_CLOSE';

// The campaign's hours are Jakarta's wall clock written as UTC, and the time is shifted to match.
const START = Date.UTC(2023, 8, 7, 12);
const END = Date.UTC(2023, 8, 30, 23, 59, 59);
const JAKARTA_OFFSET_MS = 25_200_000;

const shiftedNow = () => Date.now() + JAKARTA_OFFSET_MS;

type Due = 'popUp' | 'overlay' | undefined;

/** The pop-up once a day, and the side banner for the rest of that day. */
export function dueAt(shiftedTime: number, lastClose: string | null): Due {
  if (shiftedTime < START || shiftedTime > END) return undefined;
  return lastClose && dayjs(lastClose).isSame(shiftedTime, 'day') ? 'overlay' : 'popUp';
}

export function useHutTorvak() {
  const { deepLinkUrl } = useDeepLinkContext();
  const [due, setDue] = useState<Due>();

  useOnMount(() => {
    storage.getItem(LAST_CLOSE_KEY).then(
      (lastClose) => setDue(dueAt(shiftedNow(), lastClose)),
      () => {},
    );
  });

  async function closeHutTorvak() {
    setDue(undefined);
    await storage.setItem(LAST_CLOSE_KEY, new Date(shiftedNow()).toISOString());
    setDue('overlay');
  }

  return [closeHutTorvak, { popUp: due === 'popUp' && !deepLinkUrl, overlay: due === 'overlay' }] as const;
}
