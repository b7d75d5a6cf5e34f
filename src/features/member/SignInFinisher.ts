import { useRef } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useAppSelector } from '@/core/store/hooks';
import { useCheckFirstLogin } from './useCheckFirstLogin';
import { useLoadAllProfile } from './useLoadAllProfile';
import { useSignIn } from './useSignIn';
import { useHostedPageAnswers } from './useSignInSocial';

/** Sees every sign-in and registration through. Mounted at the root, since their screens may be left meanwhile. */
export function SignInFinisher() {
  const email = useAppSelector((state) => state.cognitoSignIn.payload?.attributes.email);
  const checkFirstLogin = useCheckFirstLogin();
  const loadAllProfile = useLoadAllProfile();
  const hasSignedUp = useRef(false);

  useHostedPageAnswers();
  useOnChange(
    useAppSelector((state) => state.cognitoSignUp.payload),
    (signUp) => {
      hasSignedUp.current = signUp !== null;
    },
  );
  useSignIn({
    onSuccess() {
      if (hasSignedUp.current && email) checkFirstLogin(email);
      hasSignedUp.current = false;
      loadAllProfile();
    },
  });

  return null;
}
