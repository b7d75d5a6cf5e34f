import type { DocumentNode } from '@apollo/client';
import { useSyncExternalStore } from 'react';
import { isBeingChanged, onWrite } from './staleQueries';

/** Whether a write that may change the query's answer is under way, sent from whichever screen. */
export const useIsBeingChanged = (query: DocumentNode) =>
  useSyncExternalStore(onWrite, () => isBeingChanged(query));
