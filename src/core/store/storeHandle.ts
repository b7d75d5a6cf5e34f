import type { Action } from '@reduxjs/toolkit';
import type { RootState } from './RootState';

export interface StoreHandle {
  getState(): RootState;
  dispatch<A extends Action>(action: A): A;
  subscribe(listener: () => void): () => void;
}

let current: StoreHandle | undefined;

function bound(): StoreHandle {
  if (!current) throw new Error('The store was used before it was built');
  return current;
}

/** The application's store, for code outside the view tree. */
export const store: StoreHandle = {
  getState: () => bound().getState(),
  dispatch: (action) => bound().dispatch(action),
  subscribe: (listener) => bound().subscribe(listener),
};

export function bindStore(built: StoreHandle): void {
  current = built;
}
