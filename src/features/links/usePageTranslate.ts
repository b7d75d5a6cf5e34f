import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { GroupID } from '@/config/constants';
import { useBranchContext } from '@/core/branch/AppProvider';
import type { ErrorListener } from '@/core/errors/AppError';
import { RestServices } from '@/core/rest/RestServices';
import { createViewModel } from '@/core/view-model/createViewModel';
import { translate } from '@/i18n/translator';
import { type DeeplinkData, isDeeplinkData } from './DeeplinkData';

interface PageTranslateListener extends ErrorListener {
  onSuccess?: (target: DeeplinkData) => void;
  /** Called in place of `onSuccess` for a link that only selects a branch group. Its target is the home tab. */
  onGroupLink?: (target: DeeplinkData) => void;
}

export const mayBeGroupLink = (url: string) => url.includes('/r/l');

function groupNamedBy(url: string) {
  if (!mayBeGroupLink(url)) return undefined;
  const name = url.split('?')[0]?.split('/').at(-1);
  return name === GroupID.ONLINE
    ? GroupID.JABODETABEK
    : Object.values(GroupID).find((group) => group === name);
}

/** Asks the server which screen a link of the web shop stands for. */
export function usePageTranslate(listener: PageTranslateListener = {}) {
  const { setSelectedGroupId } = useBranchContext();

  const [request, { loading }] = createViewModel({
    service: RestServices.page.deepLink<unknown>,
    listener: {
      onSuccess(target) {
        if (isDeeplinkData(target)) listener.onSuccess?.(target);
        else listener.onError?.('', translate('error.undefined'));
      },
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
