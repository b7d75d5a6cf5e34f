import { useState } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useOnChange } from '@/components/hooks/useOnChange';
import type { AppError } from '@/core/errors/AppError';
import { CognitoSignInActions } from '@/core/session/cognitoSignIn';
import { CognitoSignUpActions, type SignUpForm } from '@/core/session/cognitoSignUp';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { ResultListener } from './ResultListener';

/** A sign-up that is refused for one attribute is reported under that attribute's name. */
function report(error: AppError | null, listener: ResultListener<void>) {
  listener.onError?.(String(error?.field || error?.code || ''), error?.message ?? '');
}

/**
 * Reports the end of every sign-in, whatever started it: a password, a social account or a sign-up.
 * Closing the hosted page is a failure without a message.
 */
export function useSignIn(listener: ResultListener<void>) {
  const dispatch = useAppDispatch();
  const { isFetching, isFailure, payload, error } = useAppSelector((state) => state.cognitoSignIn);

  // Not the flag's fall: closing the hosted page lowers it, while the page's answer may be on its way.
  useOnChange(Boolean(payload), (hasUser) => hasUser && listener.onSuccess?.());
  useFlagFell(isFetching, () => {
    if (!payload && isFailure) report(error, listener);
  });

  const signInRequest = (credentials: { username: string; password: string }) => {
    dispatch(CognitoSignInActions.signInRequest(credentials));
  };
  return [signInRequest, { isLoadingSignIn: Boolean(isFetching) }] as const;
}

/** Succeeds only once the sign-in that follows the sign-up has. */
export function useSignUp(listener: ResultListener<void>) {
  const dispatch = useAppDispatch();
  const { isFetching, isFailure, error } = useAppSelector((state) => state.cognitoSignUp);
  // An earlier visit's registration, and a sign-in from the login screen, are not this form's to tell of.
  const [isOwn, setIsOwn] = useState(false);
  const ownListener: ResultListener<void> = {
    onSuccess: listener.onSuccess,
    onError(...failure) {
      setIsOwn(false);
      if (isOwn) listener.onError?.(...failure);
    },
  };
  const [, { isLoadingSignIn }] = useSignIn(ownListener);

  useFlagFell(isFetching, () => {
    if (isFailure) report(error, ownListener);
  });

  const signUpRequest = (form: SignUpForm) => {
    setIsOwn(true);
    dispatch(CognitoSignUpActions.signUpRequest(form));
  };
  return [signUpRequest, { isLoadingSignUp: Boolean(isFetching) || (isOwn && isLoadingSignIn) }] as const;
}
