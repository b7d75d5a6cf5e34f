import { put } from 'redux-saga/effects';
import type { AppError } from '@/core/errors/AppError';
import { createActions, typesOf, withData, withError } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { failure, IDLE, type RequestState, success } from '@/core/store/requestSlice';
import { fetchBody, guarded, read } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { LoginBody } from './LoginPayload';
import { isLoginBody } from './legacyRefresh';
import { LoginActions } from './login';

type Resend = { readonly access_token: string } | undefined;

const INITIAL_STATE: RequestState<never, LoginBody | null> = { ...IDLE, isFetching: false, payload: null };

declare module '@/core/store/RootState' {
  interface RootState {
    register: typeof INITIAL_STATE;
  }
}

export const RegisterActions = createActions({
  registerRequest: withData<object>(),
  registerSuccess: withData<LoginBody>(),
  registerFailure: withError<AppError>(),
  resendEmailRequest: withData<Resend>(),
  resendEmailSuccess: withData<unknown>(),
  resendEmailFailure: withError<AppError>(),
});

export const RegisterTypes = typesOf(RegisterActions);

export const registerReducer = sliceReducer(INITIAL_STATE, (on) => {
  const actions = RegisterActions;

  on(actions.registerRequest, () => ({ isFetching: true }));
  on(actions.resendEmailRequest, () => ({ isFetching: true }));
  on(actions.registerSuccess, (state, { data }) => success(state, { payload: data }));
  on(actions.resendEmailSuccess, () => ({ isFetching: false, isFailure: false, error: null }));
  on([actions.registerFailure, actions.resendEmailFailure], failure);
});

function loginBody(answer: unknown): LoginBody {
  if (!isLoginBody(answer)) throw new TypeError('The answer holds no session');
  return answer;
}

const RegisterSelectors = {
  getRegisterToken: (state: RootState) => state.register.payload?.data?.access_token,
};

export const register = guarded(RegisterActions.registerFailure, function* (api, { data }: { data: object }) {
  const body = yield* fetchBody(() => api.register(data), loginBody);
  yield put(LoginActions.loginEmailSuccess(body));
  yield put(RegisterActions.registerSuccess(body));
});

export const resendEmail = guarded(
  RegisterActions.resendEmailFailure,
  function* (api, { data }: { data: Resend }) {
    const token = data ? data.access_token : yield* read(RegisterSelectors.getRegisterToken);
    if (!token) return;
    yield put(
      RegisterActions.resendEmailSuccess(yield* fetchBody(() => api.getUsersResendVerification(token))),
    );
  },
);
