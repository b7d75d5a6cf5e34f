import type { Action } from '@reduxjs/toolkit';
import { demoMember } from '@sandbox/shop/members';
import type { Shop } from '@sandbox/shop/shop';
import { issueTokens } from '@sandbox/shop/tokens';
import { waitFor } from '@testing-library/react-native';
import { createStore } from '@/app/store/buildStore';
import { reducers } from '@/app/store/reducers';
import { LoginActions } from '@/core/session/login';
import type { RootState } from '@/core/store/RootState';

type RequestKey = {
  [Key in keyof RootState]: RootState[Key] extends { isFetching: unknown } ? Key : never;
}[keyof RootState];

/** The real store with its workers running and the regular member signed in. */
export function workerStore(shop: Shop) {
  const { store } = createStore(reducers);
  const { accessToken } = issueTokens(shop, demoMember(shop, 'verified'));
  store.dispatch(LoginActions.loginEmailSuccess({ data: { access_token: accessToken } }));

  /** Dispatches a request and gives the slice once that request has ended. */
  async function ask<Key extends RequestKey>(key: Key, request: Action): Promise<RootState[Key]> {
    store.dispatch(request);
    await waitFor(() => expect(store.getState()[key].isFetching).toBe(false), { interval: 5 });
    return store.getState()[key];
  }

  return { ...store, ask };
}
