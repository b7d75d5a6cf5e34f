import { useApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { prefetchPicture } from '@/components/media/Picture';
import { FeatureFlags } from '@/config/FeatureFlags';
import { useBranchContext } from '@/core/branch/AppProvider';
import { MemoizeKey } from '@/core/branch/MemoizeKey';
import { EARLY } from '@/core/graphql/earlyAnswerLink';
import { GetHomeDataDocument } from '@/graphql/generated/operations';
import { TOP_SECTIONS } from './homeData';

/** Sends the requests for the top of the home ahead of it, once the customer's branch is known. */
export function usePrefetchedHome(isHomeNext: boolean): void {
  const client = useApolloClient();
  const hasBranch = Boolean(useBranchContext().selectedBranch ?? MemoizeKey.get(MemoizeKey.BRANCH_ID));

  useEffect(() => {
    if (!isHomeNext || !hasBranch || !FeatureFlags.home_new) return;
    for (const homeDataTypes of TOP_SECTIONS) {
      client
        .query({
          query: GetHomeDataDocument,
          variables: { homeDataTypes },
          context: EARLY,
          fetchPolicy: 'no-cache',
        })
        .then(({ data }) => prefetchPicture(data.getHomeData.banner?.slide?.[0]?.image))
        // The home asks again, and deals with the failure.
        .catch(() => {});
    }
  }, [client, isHomeNext, hasBranch]);
}
