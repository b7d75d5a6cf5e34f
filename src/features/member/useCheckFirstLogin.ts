import { useRef } from 'react';
import { CognitoSignInActions } from '@/core/session/cognitoSignIn';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useSubscribeNewsletter } from './useProfileUpdate';
import { useVerify } from './useVerify';

/** Gives `check(email)`, which subscribes a new member who asked for the newsletter when signing up. */
export function useCheckFirstLogin() {
  const dispatch = useAppDispatch();
  const dataRegister = useAppSelector((state) => state.cognitoSignIn.dataRegister);
  const [subscribeNewsletter] = useSubscribeNewsletter();
  const checkedEmail = useRef('');

  useVerify({
    onSuccess: () =>
      dispatch(CognitoSignInActions.deleteDataRegisterRequest({ email: checkedEmail.current })),
  });

  return (email: string) => {
    checkedEmail.current = email.toLowerCase();
    if (dataRegister[checkedEmail.current]?.isSubscribeNewsletter) void subscribeNewsletter({ email });
  };
}
