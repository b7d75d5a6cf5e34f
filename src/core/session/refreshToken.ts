import type { RootState } from '@/core/store/RootState';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import type { LoginBody } from './LoginPayload';

// No worker is bound to this slice: both refresh flows report on `cognitoSignIn`.
const INITIAL_STATE: RequestState<unknown, LoginBody | null> = { ...IDLE, payload: null };

declare module '@/core/store/RootState' {
  interface RootState {
    refreshToken: typeof INITIAL_STATE;
  }
}

/** @public */
export const { types: RefreshTokenTypes, reducer: refreshTokenReducer } = requestSlice(
  'refreshToken',
  INITIAL_STATE,
);

/** @public */
export const RefreshTokenSelectors = { getIsFetching: (state: RootState) => state.refreshToken.isFetching };
