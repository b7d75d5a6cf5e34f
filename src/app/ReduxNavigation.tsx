/*
 * Joins the navigator to the store: each navigation state it reports is dispatched there, where
 * useBackKey reads it to tell exit screens from others.
 */
import { memo } from 'react';
import { type NavState, updateStateNavigation } from '@/core/store/nav';
import { store } from '@/core/store/storeHandle';
import { useBackKey } from './back-key/useBackKey';
import { PrimaryNav } from './routes/PrimaryNav';

const mirrorState = (state: NavState) => store.dispatch(updateStateNavigation(state));

export const ReduxNavigation2 = memo(function ReduxNavigation2() {
  useBackKey();
  return <PrimaryNav onStateChange={mirrorState} />;
});
