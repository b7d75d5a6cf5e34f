import { ApolloLink, Observable } from '@apollo/client';
import { MEMBER_CHANGED, watchSession } from '@/core/session/sessionWatch';
import { store } from '@/core/store/storeHandle';

/** Gives an operation up the moment its sender leaves: no further attempt is made, and no answer is read. */
export const memberLink = new ApolloLink(
  (operation, forward) =>
    new Observable((observer) => {
      const hasEnded = watchSession();
      const stopWatching = store.subscribe(() => hasEnded() && observer.error(MEMBER_CHANGED));
      const sending = forward(operation).subscribe(observer);
      return () => {
        stopWatching();
        sending.unsubscribe();
      };
    }),
);
