import { demoMember } from '@sandbox/shop/members';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { app, signIn, until } from '@test/testApp';
import { AppSettings } from '@/config/AppSettings';
import { IdentitySetup } from '@/core/identity/IdentitySetup';
import { identityClient } from '@/core/identity/identityClient';
import { translateOrFallback } from '@/i18n/translator';
import { storage } from '@/platform/storage';
import { CognitoSignInActions } from './cognitoSignIn';
import { CognitoSignOutActions } from './cognitoSignOut';
import { LoginSelectors } from './login';
import { LogoutActions } from './logout';

const sandbox = setUpSandbox();

async function attempt(username: string, password = 'belanja123') {
  app.dispatch(CognitoSignInActions.signInRequest({ username, password }));
  expect(JSON.stringify(app.state)).not.toContain(password);
  await until(({ cognitoSignIn }) => !cognitoSignIn.isFetching);
}

describe('signing in', () => {
  it('takes the e-mail in any case and stores the member, but never the password', async () => {
    await attempt('Sari@Example.com');

    expect(app.state.login.payload.data?.user).toMatchObject({
      uid: 0,
      email: 'sari@example.com',
      full_name: 'Sari Wulandari',
      is_verified: false,
    });
    expect(JSON.stringify(app.state)).not.toContain('belanja123');
    expect(sandbox.calls('InitiateAuth')[0]?.body).toMatchObject({
      AuthFlow: 'USER_PASSWORD_AUTH',
      ClientMetadata: { client_version: '2' },
    });
  });

  it('keeps the identity session over a restart, with no token readable on disk', async () => {
    await signIn('verified', { withProfile: false });
    const token = LoginSelectors.getLoginToken(app.state);
    await storage.getAllKeys();

    IdentitySetup.config(true, () => {});

    expect((await identityClient.currentSession()).accessToken.jwtToken).toBe(token);
    const disk = [...phone.disk.values()];
    expect(disk).not.toHaveLength(0);
    expect(JSON.stringify(disk)).not.toContain(token);
  });

  it.each([
    ['budi@example.com', 'salah123', 'IncorrectUsernameOrPassword', 'error.incorrect_username_or_password'],
    ['nobody@example.com', 'belanja123', 'UserNotFoundException', 'error.user_not_found'],
    ['joko@example.com', 'belanja123', 'PasswordAttemptsExceeded', 'error.password_attempts_exceeded'],
  ] as const)('refuses %s with %s as %s', async (email, password, code, text) => {
    await attempt(email, password);

    expect(app.state.cognitoSignIn.error).toMatchObject({ code, message: translateOrFallback(text) });
    expect(LoginSelectors.getLoginToken(app.state)).toBeNull();
  });

  it('knows a wrong password by its other code too', async () => {
    sandbox.faults.add({ call: 'InitiateAuth', mode: 'refuse', code: 'InvalidPasswordException' });
    await attempt('budi@example.com');

    expect(app.state.cognitoSignIn.error?.code).toBe('IncorrectUsernameOrPassword');
  });

  it.each(['drop', 'html', 'hold'] as const)('gives the general error on a fault "%s"', async (mode) => {
    const timeout = jest.replaceProperty(AppSettings, 'apiTimeout', 1000);
    sandbox.faults.add({ call: 'InitiateAuth', mode });
    await attempt('budi@example.com').finally(() => timeout.restore());

    expect(app.state.cognitoSignIn.error).toMatchObject({ code: 0 });
  });

  it('does not let a slow sign-in replace the session of a later one', async () => {
    const release = sandbox.faults.add({ call: 'InitiateAuth', mode: 'hold', times: 1 });
    const slow = identityClient.signIn('budi@example.com', 'belanja123');
    await until(() => sandbox.calls('InitiateAuth').length);
    await signIn('dealer', { withProfile: false });

    release();

    await expect(slow).rejects.toThrow();
    expect((await identityClient.currentAuthenticatedUser()).attributes.email).toBe('hendra@example.com');
  });
});

describe('signing out', () => {
  it('ends the identity session, empties the store and only then dispatches the follow-up', async () => {
    await signIn();
    const followUp = CognitoSignInActions.saveLastAction({ id: 'after', nextAction: { type: 'NEXT' } });
    const tokensAtFollowUp = new Set<string | null>();
    app.store.subscribe(() => {
      if (app.state.cognitoSignIn.lastAction) tokensAtFollowUp.add(LoginSelectors.getLoginToken(app.state));
    });

    app.dispatch(CognitoSignOutActions.signOutRequest(followUp));
    await until(({ cognitoSignIn }) => cognitoSignIn.lastAction);

    expect([...tokensAtFollowUp]).toEqual([null]);
    expect(app.state.cognitoSignIn.payload).toBeNull();
    await expect(identityClient.currentSession()).rejects.toBe('No current user');
  });

  it('tells the server only when the logout request carries data', async () => {
    await signIn();
    const member = demoMember(sandbox.shop, 'verified');
    member.deviceIds = ['this-phone'];

    app.dispatch(LogoutActions.logoutRequest());
    expect(app.state.logout.isFetching).toBe(true);

    const access_token = LoginSelectors.getLoginToken(app.state) ?? '';
    app.dispatch(LogoutActions.logoutRequest({ data: { device_id: 'this-phone' }, access_token }));
    await until(({ logout }) => !logout.isFetching);

    expect(sandbox.calls('POST /v1.6/users/logout')).toHaveLength(1);
    expect(member.deviceIds).toEqual([]);
  });

  it.each([500, 429, 408])('keeps a logout answered with %i, which holds up no other', async (status) => {
    await signIn();
    const member = demoMember(sandbox.shop, 'verified');
    member.deviceIds = ['first', 'second'];
    const access_token = LoginSelectors.getLoginToken(app.state) ?? '';
    const logOut = (device_id: string) => LogoutActions.logoutRequest({ data: { device_id }, access_token });
    const where = { device_id: 'first' };
    const mend = sandbox.faults.add({ call: 'POST */users/logout', where, mode: 'refuse', status });

    for (const device of ['first', 'second']) app.dispatch(logOut(device));
    await until(({ logout }) => logout.isFailure);
    expect(member.deviceIds).toEqual(['first']);

    mend();
    app.dispatch(LogoutActions.logoutRequest());
    await until(({ logout }) => logout.undelivered.length === 0);
    expect(member.deviceIds).toEqual([]);
  });
});
