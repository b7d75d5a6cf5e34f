import { type Action, freeze, type Reducer } from '@reduxjs/toolkit';

type Creator<Handled extends Action> = ((...args: never) => Handled) & Action;

/** Registers a handler, which answers with the fields to replace. */
export type On<State> = <Handled extends Action>(
  creators: Creator<Handled> | readonly Creator<Handled>[],
  handler: (state: State, action: Handled) => Partial<State>,
) => void;

function merge<State extends object>(state: State, fields: Partial<State>): State {
  const keys = Object.keys(fields) as (keyof State)[];
  if (keys.every((key) => Object.is(state[key], fields[key]))) return state;
  return freeze({ ...state, ...fields }, true);
}

/** A reducer over a frozen record. A later handler for a type replaces an earlier one. */
export function sliceReducer<State extends object>(
  initialState: State,
  addHandlers: (on: On<State>) => void,
): Reducer<State> {
  const handlers = new Map<string, (state: State, action: never) => Partial<State>>();
  addHandlers((creators, handler) => {
    for (const { type } of [creators].flat()) handlers.set(type, handler);
  });
  const firstState = freeze(initialState, true);

  return (state = firstState, action) => {
    const handler = handlers.get(action.type);
    // The handler was filed under this action's type, so the action is the one it expects.
    return handler ? merge(state, handler(state, action as never)) : state;
  };
}
