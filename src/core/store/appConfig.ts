import { createActions, withData } from './actions';
import type { RootState } from './RootState';
import { sliceReducer } from './sliceReducer';

interface AppConfigState {
  readonly payload: { readonly isProduction?: boolean };
}

declare module '@/core/store/RootState' {
  interface RootState {
    appConfig: AppConfigState;
  }
}

export const AppConfigActions = createActions({ setProduction: withData<boolean>() });

const INITIAL_STATE: AppConfigState = { payload: { isProduction: true } };

export const appConfigReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(AppConfigActions.setProduction, ({ payload }, { data }) => ({
    payload: { ...payload, isProduction: data },
  }));
});

/** Production unless development was chosen explicitly. */
export const selectIsProduction = (state: RootState) => state.appConfig.payload.isProduction !== false;
