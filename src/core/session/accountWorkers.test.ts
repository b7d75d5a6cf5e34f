import { demoMember, findMemberByEmail } from '@sandbox/shop/members';
import { setUpSandbox } from '@test/sandbox';
import { app, signIn, until } from '@test/testApp';
import { SocialProvider } from '@/core/identity/IdentityUser';
import { CognitoPasswordChangeActions } from './cognitoPasswordChange';
import { CognitoPasswordForgotActions } from './cognitoPasswordForgot';
import { CognitoSignInActions } from './cognitoSignIn';
import { CognitoSignUpActions } from './cognitoSignUp';
import { CognitoVerifyActions } from './cognitoVerify';
import { checkIsUserLogin } from './loginChecks';
import { RegisterActions } from './register';

const sandbox = setUpSandbox();

const { signInRequest, signInSocialRequest, signInSocialCancel } = CognitoSignInActions;

const FORM = {
  full_name: 'Tono "T\\" Sutono',
  email: 'Tono@Example.com',
  password: 'rahasia99',
  phone_number: '081311112222',
  newsletter: true,
};

it('signs a new member up, remembers the newsletter wish and signs them in', async () => {
  app.dispatch(CognitoSignUpActions.signUpRequest(FORM));
  await until(({ login }) => checkIsUserLogin(login));

  expect(findMemberByEmail(sandbox.shop, 'tono@example.com')).toMatchObject({
    name: FORM.full_name,
    phone: FORM.phone_number,
  });
  expect(app.state.cognitoSignIn.dataRegister).toMatchObject({
    'tono@example.com': { isSubscribeNewsletter: true, isNeedVerify: true },
  });
  expect(JSON.stringify(app.state)).not.toContain(FORM.password);
});

it.each([
  [{ email: 'budi@example.com' }, { code: 'UsernameExistsException' }],
  [{ phone_number: '081200001001' }, { field: 'PHONE', message: 'Nomor HP sudah terdaftar.' }],
])('refuses a sign-up with %j and does not sign in', async (change, error) => {
  app.dispatch(CognitoSignUpActions.signUpRequest({ ...FORM, ...change }));
  await until(({ cognitoSignUp }) => cognitoSignUp.isFailure);

  expect(app.state.cognitoSignUp.error).toMatchObject(error);
  expect(app.state.cognitoSignIn).toMatchObject({ isFetching: null, dataRegister: {} });
});

it.each([
  ['e-mail', signInRequest({ username: 'budi@example.com', password: 'belanja123' })],
  ['social', signInSocialRequest(SocialProvider.Google)],
])('does not let a slow registration replace a later %s sign-in', async (_case, laterSignIn) => {
  app.dispatch(signInSocialRequest(SocialProvider.Google));
  app.dispatch(signInSocialCancel());
  const release = sandbox.faults.add({ call: 'SignUp', mode: 'hold' });
  app.dispatch(CognitoSignUpActions.signUpRequest(FORM));
  await until(() => sandbox.calls('SignUp').length);
  sandbox.faults.add({ call: 'InitiateAuth', mode: 'hold' });
  app.dispatch(laterSignIn);
  const { data } = app.state.cognitoSignIn;

  release();
  await until(({ cognitoSignUp }) => cognitoSignUp.payload);

  expect(app.state.cognitoSignIn).toMatchObject({ isFetching: true, data });
});

it('does not call a corrected registration successful when the first one, whose answer was lost, stands', async () => {
  sandbox.faults.add({ call: 'SignUp', mode: 'loseAnswer', times: 2 });
  const corrected = { ...FORM, full_name: 'Toni', phone_number: '081311113333' };
  for (const form of [FORM, corrected, corrected]) {
    app.dispatch(CognitoSignUpActions.signUpRequest(form));
    await until(({ cognitoSignUp }) => !cognitoSignUp.isFetching);
  }

  expect(app.state.cognitoSignUp.error?.code).toBe('UsernameExistsException');
});

it('mails a verification code and takes it back', async () => {
  await signIn('unverified', { withProfile: false });
  app.dispatch(CognitoVerifyActions.verifyRequest());
  await until(({ cognitoVerify }) => cognitoVerify.payload);

  app.dispatch(CognitoVerifyActions.verifySubmitRequest({ code: sandbox.shop.outbox[0]?.code ?? '' }));
  await until(({ cognitoVerify }) => cognitoVerify.payloadSubmit);

  expect(demoMember(sandbox.shop, 'unverified').isEmailVerified).toBe(true);
});

it('reports a verification without a signed-in user as a session that is gone', async () => {
  app.dispatch(CognitoVerifyActions.verifyRequest());
  await until(({ cognitoVerify }) => cognitoVerify.isFailure);

  expect(app.state.cognitoVerify.error?.code).toBe('UNAUTHORIZED_KEY_ID');
});

it('tells a password change from a forgotten password, and sets the new one with the last code', async () => {
  const email = 'BUDI@example.com';
  app.dispatch(CognitoPasswordChangeActions.changePasswordRequest({ email }));
  await until(({ cognitoPasswordChange }) => cognitoPasswordChange.payload);
  app.dispatch(CognitoPasswordForgotActions.forgotPasswordRequest({ email }));
  await until(({ cognitoPasswordForgot }) => cognitoPasswordForgot.payload);

  expect(sandbox.calls('ForgotPassword').map(({ body }) => body.ClientMetadata)).toEqual([
    { client_version: '2', mode: 'change' },
    { client_version: '2' },
  ]);

  const code = sandbox.shop.outbox.at(-1)?.link?.split('/').at(-1) ?? '';
  app.dispatch(
    CognitoPasswordForgotActions.forgotPasswordSubmitRequest({ email, code, password: 'baru1234' }),
  );
  await until(({ cognitoPasswordForgot }) => cognitoPasswordForgot.submitPayload);

  expect(demoMember(sandbox.shop, 'verified').password).toBe('baru1234');
});

it('registers through the legacy API and resends the mail with the token that it answered', async () => {
  app.dispatch(RegisterActions.registerRequest(FORM));
  await until(({ login }) => checkIsUserLogin(login));
  app.dispatch(RegisterActions.resendEmailRequest());
  await until(({ register }) => !register.isFetching);

  expect(sandbox.shop.outbox).toHaveLength(2);
});
