import { createActions, withData } from './actions';
import type { RootState } from './RootState';
import { sliceReducer } from './sliceReducer';

interface AppConfigState {
  readonly payload: { readonly isProduction?: boolean };
  /** The environment of the latest start, in which any stored session was made. */
  readonly wasProduction?: boolean;
}

declare module '@/core/store/RootState' {
  interface RootState {
    appConfig: AppConfigState;
  }
}

export const AppConfigActions = createActions({
  setProduction: withData<boolean>(),
  environmentBooted: withData<boolean>(),
});

const INITIAL_STATE: AppConfigState = { payload: { isProduction: true } };

export const appConfigReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(AppConfigActions.setProduction, ({ payload }, { data }) => ({
    payload: { ...payload, isProduction: data },
  }));
  on(AppConfigActions.environmentBooted, (_state, { data }) => ({ wasProduction: data }));
});

/** Production unless development was chosen explicitly. */
export const selectIsProduction = (state: RootState) => state.appConfig.payload.isProduction !== false;
