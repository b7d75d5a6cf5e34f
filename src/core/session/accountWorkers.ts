/*
 * Carries out sign-up, its confirmation, e-mail verification and the password flows through the
 * identity client. A worker takes the request's data and hands perform an operation with two
 * action creators; perform puts the actions they make, and the slices reduce them. Sign-up does
 * more: it reads and writes the register entry kept in the sign-in slice and can follow on with a
 * sign-in. An address taken from an action is lower-cased before the client gets it.
 */
import { CognitoErrorCode } from '@/core/errors/errorCodes';
import { aws_client_version } from '@/core/identity/awsConfig';
import type { SignUpResult } from '@/core/identity/IdentityUser';
import { identityClient } from '@/core/identity/identityClient';
import { read, type Steps } from '@/core/store/requestWorker';
import { store } from '@/core/store/storeHandle';
import { CognitoPasswordChangeActions as Change } from './cognitoPasswordChange';
import { CognitoPasswordForgotActions as Forgot } from './cognitoPasswordForgot';
import { CognitoSignInActions as SignIn } from './cognitoSignIn';
import { CognitoSignUpActions as SignUp } from './cognitoSignUp';
import { CognitoVerifyActions as Verify } from './cognitoVerify';
import { type Made, perform } from './identitySteps';
import { forSameMember } from './sessionWatch';

export function* signUp({ data }: Made<typeof SignUp.signUpRequest>): Steps {
  const { full_name: name, password, phone_number, newsletter } = data;
  const email = data.email.toLowerCase();
  // Compared as a whole string with the one an earlier try stored, so the order of the keys must
  // stay the same. The password is not part of it: a retry with another password still counts as a
  // repeat.
  const originalUserAttributes = JSON.stringify({ Email: email, Name: name, Telephone: phone_number });
  const clientMetadata = { client_version: aws_client_version, originalUserAttributes };
  // An undefined argument falls back to this try's attributes, which is the case when the address
  // has no earlier entry.
  const remember = (attributes = originalUserAttributes) =>
    SignIn.saveDataRegisterRequest({
      email,
      data: { isSubscribeNewsletter: newsletter, isNeedVerify: true, attributes },
    });
  const goOn = (result: Partial<SignUpResult>) => {
    // The sign-up request set this data to null and a sign-in request fills it, so a sign-in asked
    // for meanwhile is not followed by a second one.
    const hasAskedSince = store.getState().cognitoSignIn.data !== null;
    const signIn = hasAskedSince ? [] : [SignIn.signInRequest({ username: email, password })];
    return [SignUp.signUpSuccess(result), remember(), ...signIn];
  };
  const { [email]: earlierTry } = yield* read((state) => state.cognitoSignIn.dataRegister);

  yield* perform(
    // Somebody who has signed in meanwhile must not be replaced by the new member.
    () =>
      forSameMember(() =>
        identityClient.signUp({ username: email, password, attributes: { email, name }, clientMetadata }),
      ),
    goOn,
    (error) => {
      // A try whose answer was lost may have made the account. The sign-in tells whether it is the customer's.
      const isRepeated = earlierTry?.attributes === originalUserAttributes;
      if (isRepeated && error.code === CognitoErrorCode.EmailDuplicate) return goOn({});
      const failure = SignUp.signUpError(error);
      // After code 0 the earlier attributes win. If a try with name A and then one with name B
      // both end so, A stays stored, and a third try with A that meets EmailDuplicate goes on to
      // the sign-in.
      return error.code === 0 ? [remember(earlierTry?.attributes), failure] : failure;
    },
  );
}

export const signUpConfirm = ({ data }: Made<typeof SignUp.signUpConfirmRequest>) =>
  perform(
    () => identityClient.confirmSignUp(data.username.toLowerCase(), data.authenticationCode),
    SignUp.signUpConfirmSuccess,
    SignUp.signUpConfirmError,
  );

export const verify = () =>
  perform(
    () => forSameMember(() => identityClient.verifyCurrentUserAttribute('email')),
    Verify.verifySuccess,
    Verify.verifyError,
  );

/**
 * Reports through verifySuccess and verifyError, not the verifyUser pair; the reducer treats both
 * pairs alike.
 */
export const verifyUser = ({ data: user }: Made<typeof Verify.verifyUserRequest>) =>
  perform(
    () => forSameMember(() => identityClient.verifyUserAttribute(user, 'email')),
    Verify.verifySuccess,
    Verify.verifyError,
  );

export const verifySubmit = ({ data }: Made<typeof Verify.verifySubmitRequest>) =>
  perform(
    () => forSameMember(() => identityClient.verifyCurrentUserAttributeSubmit('email', data.code)),
    Verify.verifySubmitSuccess,
    Verify.verifySubmitError,
  );

/**
 * Sets no new password: it asks for a code in 'change' mode, and its result is the code's
 * delivery.
 */
export const changePassword = ({ data }: Made<typeof Change.changePasswordRequest>) =>
  perform(
    () => forSameMember(() => identityClient.forgotPassword(data.email.toLowerCase(), { mode: 'change' })),
    Change.changePasswordSuccess,
    Change.changePasswordError,
  );

export const forgotPassword = ({ data }: Made<typeof Forgot.forgotPasswordRequest>) =>
  perform(
    () => identityClient.forgotPassword(data.email.toLowerCase()),
    Forgot.forgotPasswordSuccess,
    Forgot.forgotPasswordError,
  );

export const forgotPasswordSubmit = ({ data }: Made<typeof Forgot.forgotPasswordSubmitRequest>) =>
  perform(
    () => identityClient.forgotPasswordSubmit(data.email.toLowerCase(), data.code, data.password),
    () => Forgot.forgotPasswordSubmitSuccess(true),
    Forgot.forgotPasswordSubmitError,
  );
