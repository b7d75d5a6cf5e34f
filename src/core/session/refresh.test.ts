import { demoMember, toRestUser } from '@sandbox/shop/members';
import { expireTokens, issueTokens, revokeRefreshTokens } from '@sandbox/shop/tokens';
import { setUpSandbox } from '@test/sandbox';
import { app, signIn, until } from '@test/testApp';
import { identityClient } from '@/core/identity/identityClient';
import { endpoints } from '@/core/rest/endpoints';
import { CognitoSignOutActions } from './cognitoSignOut';
import { SESSION_REFUSED } from './failRefresh';
import { singleRefreshTokenRequest } from './identityRefresh';
import { LoginActions, LoginSelectors } from './login';
import { MEMBER_CHANGED } from './sessionWatch';

const sandbox = setUpSandbox();

const EXPIRED = { isFetchingCurrentSession: false, isFailureCurrenntSession: true };

const token = () => LoginSelectors.getLoginToken(app.state);
const loadProfile = () => endpoints.getUsersMeProfile(token());

async function signOut() {
  app.dispatch(CognitoSignOutActions.signOutRequest());
  await until(() => token() === null);
}

describe('an identity session', () => {
  const refreshes = () =>
    sandbox.calls('InitiateAuth').filter(({ body }) => body.AuthFlow === 'REFRESH_TOKEN_AUTH');

  beforeEach(() => signIn());

  it('is refreshed once for all refused calls, and keeps its member record', async () => {
    const refused = token();
    expireTokens(sandbox.shop);

    const [fresh, ...answers] = await Promise.all([
      singleRefreshTokenRequest(`Bearer ${refused}`),
      loadProfile(),
      loadProfile(),
    ]);

    expect(answers.map(({ ok }) => ok)).toEqual([true, true]);
    expect(app.state.login.payload.data).toMatchObject({ access_token: fresh, user: { uid: 1001 } });
    // A straggler that was refused with the old token gets the new one without another refresh.
    expect(await singleRefreshTokenRequest(refused)).toBe(fresh);
    expect(refreshes()).toHaveLength(1);
  });

  it('expires when the refresh token is refused, which is not asked twice', async () => {
    revokeRefreshTokens(sandbox.shop);

    await expect(singleRefreshTokenRequest(token())).rejects.toMatchObject({
      code: 'RefreshTokenException',
    });

    expect(app.state.cognitoSignIn).toMatchObject(EXPIRED);
    expect(refreshes()).toHaveLength(1);
  });

  it('stays ended when a refresh answers after the sign-out', async () => {
    const release = sandbox.faults.add({ call: 'InitiateAuth', mode: 'hold' });
    const refresh = singleRefreshTokenRequest(token());
    await until(() => refreshes().length);
    await signOut();

    release();

    await expect(refresh).rejects.toBe(MEMBER_CHANGED);
    expect(token()).toBeNull();
    expect(app.state.cognitoSignIn).toMatchObject({ payload: null, isFailureCurrenntSession: false });
    await expect(identityClient.currentSession()).rejects.toBe('No current user');
  });

  it('signs nobody in once the store has forgotten it', async () => {
    app.dispatch({ type: 'GET_USER_ERROR' });
    app.dispatch(LoginActions.loginEmailSuccess({ data: null }));

    await expect(singleRefreshTokenRequest(null)).rejects.toBe(SESSION_REFUSED);
    expect(token()).toBeNull();
  });
});

describe('a legacy session', () => {
  const REFRESH = 'POST /v1.6/users/login/refresh';

  beforeEach(() => {
    const member = demoMember(sandbox.shop, 'verified');
    const { accessToken: access_token, refreshToken: refresh_token } = issueTokens(sandbox.shop, member);
    app.dispatch(
      LoginActions.loginEmailSuccess({ data: { access_token, refresh_token, user: toRestUser(member) } }),
    );
    expireTokens(sandbox.shop);
  });

  it('is refreshed once for all refused calls', async () => {
    sandbox.faults.add({ call: REFRESH, mode: 'delay', ms: 300 });

    const answers = await Promise.all([loadProfile(), loadProfile()]);

    expect(answers.map(({ ok }) => ok)).toEqual([true, true]);
    expect(sandbox.calls(REFRESH)).toHaveLength(1);
    expect(sandbox.calls('GET /v1.6/users/me/profile').at(-1)?.headers.authorization).toBe(token());
  });

  it.each(['drop', 'html', 'refuse'] as const)('outlasts an outage of the kind "%s"', async (mode) => {
    sandbox.faults.add({ call: REFRESH, mode, times: 1 });

    expect(await loadProfile()).toMatchObject({ ok: false, status: null });
    expect(app.state.cognitoSignIn.isFailureCurrenntSession).toBe(false);
    expect((await loadProfile()).ok).toBe(true);
  });

  it('expires when the refresh is refused', async () => {
    revokeRefreshTokens(sandbox.shop);

    expect(await loadProfile()).toMatchObject({ ok: false, status: 401 });
    expect(app.state.cognitoSignIn).toMatchObject(EXPIRED);
  });

  it('stays ended when a refresh answers after the sign-out', async () => {
    const release = sandbox.faults.add({ call: REFRESH, mode: 'hold' });
    const answer = loadProfile();
    await until(() => sandbox.calls(REFRESH).length);
    await signOut();

    release();

    expect((await answer).ok).toBe(false);
    expect(token()).toBeNull();
  });
});
