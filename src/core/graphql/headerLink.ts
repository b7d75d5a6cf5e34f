import { ApolloLink } from '@apollo/client';
import { BRANCH_HEADER, MemoizeKey } from '@/core/branch/MemoizeKey';
import { releaseVersion } from '@/core/reporting/releaseVersion';
import { LoginSelectors } from '@/core/session/login';
import { store } from '@/core/store/storeHandle';
import { device } from '@/platform/device';

export const headerLink = new ApolloLink((operation, forward) => {
  const token = LoginSelectors.getLoginToken(store.getState());
  const branchId = MemoizeKey.get(MemoizeKey.BRANCH_ID);
  operation.setContext({
    sentAt: Date.now(),
    headers: {
      ...operation.getContext().headers,
      'Cache-Control': 'no-store',
      'X-Client-Platform': device.os,
      'X-Client-Version': releaseVersion(),
      ...(branchId && { [BRANCH_HEADER]: branchId }),
      ...(token && { authorization: `Bearer ${token}` }),
    },
  });
  return forward(operation);
});
