import { ApolloClient, ApolloLink, HttpLink } from '@apollo/client';
import { AppSettings } from '@/config/AppSettings';
import { fetchRead, fetchWrite } from '@/core/rest/fetchWithDeadline';
import type { StoreHandle } from '@/core/store/storeHandle';
import { followCustomers } from '@/core/view-model/customerChange';
import { createCache } from './cache';
import { clearCache } from './clearCache';
import { createEarlyAnswerLink } from './earlyAnswerLink';
import { emptyAnswerLink } from './emptyAnswerLink';
import { headerLink } from './headerLink';
import { memberLink } from './memberLink';
import { refreshTokenLink } from './refreshTokenLink';
import { isRead, retryLink } from './retryLink';
import { sentryLink } from './sentryLink';

export function createClient(store: StoreHandle) {
  const uri = () =>
    AppSettings.environments === 'production' ? AppSettings.apiGraphQL : AppSettings.apiGraphQLDev;
  const client = new ApolloClient({
    link: ApolloLink.from([
      emptyAnswerLink,
      refreshTokenLink,
      headerLink,
      createEarlyAnswerLink(),
      memberLink,
      retryLink,
      sentryLink,
      ApolloLink.split(
        isRead,
        new HttpLink({ uri, fetch: fetchRead }),
        new HttpLink({ uri, fetch: fetchWrite }),
      ),
    ]),
    cache: createCache(),
    devtools: { enabled: false },
    // Apollo compares variables only, and would share an answer between two branches, carts or members.
    queryDeduplication: false,
    defaultOptions: { watchQuery: { fetchPolicy: 'network-only', notifyOnNetworkStatusChange: true } },
  });
  followCustomers(store, () => clearCache(client.cache));
  return client;
}
