import { useEffect, useRef } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { useCurrentAuthMemberPin } from './pin/useCurrentAuthMemberPin';
import { useCheckFirstLogin } from './useCheckFirstLogin';
import { registerDevice, useLoadAllProfile } from './useLoadAllProfile';
import { useSignIn } from './useSignIn';
import { useHostedPageAnswers } from './useSignInSocial';

/** Sees every sign-in, registration and logout through. Mounted at the root, since their screens may be left meanwhile. */
export function SignInFinisher() {
  const isSignedIn = useAppSelector(LoginSelectors.isSignedIn);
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

  // At the start, too, so that the account tab opens with the PIN's row in its place.
  const [readPinStatus] = useCurrentAuthMemberPin();
  useEffect(() => {
    if (isSignedIn) readPinStatus();
  }, [isSignedIn, readPinStatus]);

  // A sign-in has overtaken the logout, which may have taken this phone off the pushes again.
  useOnChange(
    useAppSelector((state) => state.logout.undelivered.length),
    (now, before) => now < before && isSignedIn && registerDevice(),
  );

  return null;
}
