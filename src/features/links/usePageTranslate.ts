import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { GroupID } from '@/config/constants';
import { useBranchContext } from '@/core/branch/AppProvider';
import type { ErrorListener } from '@/core/errors/AppError';
import { RestServices } from '@/core/rest/RestServices';
import { needed, record, text } from '@/core/rest/readers';
import { createViewModel } from '@/core/view-model/createViewModel';
import { TARGET } from '@/state/restBody';
import type { DeeplinkData } from './DeeplinkData';
import { isSiteLink } from './linkParsing';

const target = record({ ...TARGET, type: needed(text) });

interface PageTranslateListener extends ErrorListener {
  onSuccess?: (target: DeeplinkData) => void;
  /** Called in place of `onSuccess` for a link that only selects a branch group. Its target is the home tab. */
  onGroupLink?: (target: DeeplinkData) => void;
}

/** The branch group that a link only selects. */
export function groupNamedBy(url: string) {
  if (!url.includes('/r/l')) return undefined;
  const name = url.split('?')[0]?.split('/').at(-1);
  return name === GroupID.ONLINE
    ? GroupID.JABODETABEK
    : Object.values(GroupID).find((group) => group === name);
}

/** A page that comes without its address is the one that was asked for. */
function withAddress(found: DeeplinkData, asked: string): DeeplinkData {
  // The system would hand the shop's own address straight back.
  if (found.type === 'outbound' && isSiteLink(found.url)) return { ...found, type: 'webview' };
  return found.type === 'webview' || found.type === 'event' ? { ...found, url: found.url || asked } : found;
}

/**
 * Asks the server which screen a link of the web shop stands for. The answer usually serves a press on the caller's
 * screen; a link that must open from anywhere is asked about again when its answer was lost.
 */
export function usePageTranslate(listener: PageTranslateListener = {}, { isOneOff = true } = {}) {
  const { setSelectedGroupId } = useBranchContext();

  const [request, { loading }] = createViewModel({
    isPublic: true,
    isOneOff,
    async service(asked: { url: string }) {
      const { data } = await RestServices.page.deepLink(asked);
      return { data: withAddress(target(data), asked.url) };
    },
    listener: {
      onSuccess: (found) => listener.onSuccess?.(found),
      onError: ({ message }) => listener.onError?.('', message ?? ''),
    },
  });

  const pageTranslate = useLatestCallback((url: string) => {
    const group = groupNamedBy(url);
    if (!group) return request({ url });
    setSelectedGroupId(group);
    listener.onGroupLink?.({ type: 'home', url, value: null });
  });

  return [pageTranslate, { isLoadingPageTranslate: loading === true }] as const;
}
