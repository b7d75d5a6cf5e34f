/*
 * Runs the member hooks against a sandbox shop and the real store, and checks what is left in the
 * store, on the phone and at the shop. Most cases turn on timing, so they hold a request, lose its
 * answer or move the clock, and then wait for the state that follows. Hooks are rendered without
 * their screens, and callbacks are mocks that record what a screen would have been told.
 */
import { sendAccountLink } from '@sandbox/shop/accountLinks';
import { demoMember } from '@sandbox/shop/members';
import { app, renderHookWithApp, signIn, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { CognitoSignInActions } from '@/core/session/cognitoSignIn';
import { LastSearchActions } from '@/state/catalogue/lastSearch';
import { useLocalData } from './expiringData';
import { useHavePin } from './pin/MemberPinStatus';
import { SignInFinisher } from './SignInFinisher';
import { useChangeEnvironment } from './useChangeEnvironment';
import { useCurrentAuthenticatedMemberViewModel } from './useCurrentAuthenticatedMemberViewModel';
import { useForceSignOut } from './useForceSignOut';
import { useLogout } from './useLogout';
import { useProfileConfirmUpdateEmail, useProfileUpdateEmail } from './useProfileUpdate';
import { useSignUp } from './useSignIn';
import { useUploadPhoto } from './useUploadPhoto';

const sandbox = setUpSandbox();

test('ten taps on the hidden switch log out, wipe the phone and flip the environment', async () => {
  await signIn();
  app.dispatch(LastSearchActions.lastSearchSuccess(['kipas']));
  const showAlert = jest.fn();
  const { result } = renderHookWithApp(() => useChangeEnvironment({ current: { showAlert } }));

  // `result.current` is read again for each tap, so a callback renewed by a render is not missed.
  for (let tap = 1; tap <= 10; tap++) act(result.current);
  await until(({ logout, login }) => logout.payload && !login.payload.data);

  expect(showAlert.mock.calls.map(([{ message }]) => message)).toEqual([
    'Ouch',
    'Silahkan restart (force close) aplikasi anda',
  ]);
  expect(app.state.appConfig.payload.isProduction).toBe(false);
  expect(app.state.lastSearch.payload).toEqual([]);
  // The logout still went to production although the flag is now false, so it was sent before the
  // flip.
  expect(sandbox.calls('POST */users/logout')).toMatchObject([
    { environment: 'production', body: { device_id: phone.pushToken } },
  ]);
});

// The last two columns are what should remain of the search history and the PIN status.
test.each([
  ['wipes what a stored session left', () => signIn(), [], undefined],
  [
    "keeps a visitor's history, even after a refused request",
    () => app.dispatch(CognitoSignInActions.getCurrentSessionError()),
    ['kipas'],
    'BLOCKED',
  ],
])('opening the login screen %s', async (_case, arrange, searches, pinStatus) => {
  await arrange();
  // Both values are set after the case is arranged, so what is left of them shows the work of
  // `useForceSignOut`.
  app.dispatch(LastSearchActions.lastSearchSuccess(['kipas']));
  const { result, unmount } = renderHookWithApp(useHavePin);
  const [getStatus, setStatus] = result.current;
  act(() => setStatus('BLOCKED'));
  // The status outlives the hook that set it, which is why `getStatus` can still be asked below.
  unmount();

  renderHookWithApp(useForceSignOut);
  await until(({ login }) => !login.payload.data);

  expect([app.state.lastSearch.payload, getStatus()]).toEqual([searches, pinStatus]);
});

test('the token is gone by the time that a logout calls back, so the next screen cannot send it', async () => {
  await signIn();
  // Returns the token as it is at the moment of the call. Looking at the store afterwards would
  // not show whether it was gone in time.
  const onDone = jest.fn(() => app.state.login.payload.data);
  const { result } = renderHookWithApp(() => useLogout(onDone));

  act(result.current);
  await until(({ logout }) => logout.payload);

  expect(onDone).toHaveReturnedWith(null);
});

// The logout is answered after the second sign-in and could take the phone off the list again, so
// the phone has to be registered once more.
test('a member who signs in again before the shop has taken the logout goes on getting pushes', async () => {
  const { deviceIds } = demoMember(sandbox.shop, 'verified');
  // `SignInFinisher` renders nothing, so it can run as a hook beside the logout.
  const { result } = renderHookWithApp(() => {
    SignInFinisher();
    return useLogout();
  });
  await signIn();
  await waitFor(() => expect(deviceIds).toHaveLength(1));
  // Keeps the logout unanswered until `release()`, which leaves room for the second sign-in.
  const release = sandbox.faults.add({ call: 'POST */users/logout', mode: 'hold' });
  act(result.current);
  await until(({ logout }) => logout.isFetching);
  await signIn();
  release();

  await until(({ logout }) => logout.payload);
  // One of the three comes from `SignInFinisher`, when the number of undelivered logouts falls.
  await waitFor(() => expect(sandbox.calls('POST */users/me/device')).toHaveLength(3));
  await waitFor(() => expect(demoMember(sandbox.shop, 'verified').deviceIds).toHaveLength(1));
});

test('a refused registration is told on the form that sent it, not on the next one', async () => {
  const form = {
    full_name: 'Tono',
    email: 'budi@example.com',
    password: 'rahasia99',
    phone_number: '08131111',
  };
  // The held request outlives the first form, so its refusal arrives while the second one is
  // mounted.
  const release = sandbox.faults.add({ call: 'SignUp', mode: 'hold' });
  const first = renderHookWithApp(() => useSignUp({}));
  act(() => first.result.current[0]({ ...form, newsletter: false }));
  expect(first.result.current[1].isLoadingSignUp).toBe(true);
  first.unmount();

  const onError = jest.fn();
  const { result } = renderHookWithApp(() => useSignUp({ onError }));
  // Sent again meanwhile, it would be refused as a duplicate of itself.
  expect(result.current[1].isLoadingSignUp).toBe(true);
  release();
  await until(({ cognitoSignUp }) => cognitoSignUp.isFailure);
  // The failure is in the store by now, yet this form did not send the request and stays silent.
  // Its own attempt below is reported once.
  expect(onError).not.toHaveBeenCalled();
  act(() => result.current[0]({ ...form, newsletter: false }));
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
});

test('a photo is uploaded only when it can be read and has at most 1.5 MB', async () => {
  // The limit itself is allowed: 1,500,000 bytes pass and one more is refused. "missing.jpg" gets
  // no size, so it stands for a file that cannot be read.
  phone.fileSizes.set('file:///large.jpg', 1_500_001).set('file:///limit.jpg', 1_500_000);
  const onError = jest.fn();
  const { result } = renderHookWithApp(() => useUploadPhoto({ onError }));
  const upload = (name: string) =>
    act(() => result.current[0]({ data: `file:///${name}`, type: 'image/jpeg' }));

  await upload('large.jpg');
  await upload('missing.jpg');
  expect(onError.mock.calls).toEqual([
    ['', 'Ukuran file harus kurang dari 1.5MB'],
    ['', 'Gagal mengunggah foto profil'],
  ]);
  // Neither refused file has reached the store.
  expect(app.state.profile.data).toBeNull();

  await upload('limit.jpg');
  expect(app.state.profile.data).toMatchObject({ data: 'file:///limit.jpg' });
  // Lets the upload end within the test that started it.
  await until(({ profile }) => !profile.isFetchingUpload);
});

test('a new e-mail address does not show before it is confirmed', async () => {
  await signIn();
  const onSuccess = jest.fn();
  const { result } = renderHookWithApp(() => ({
    member: useCurrentAuthenticatedMemberViewModel(),
    update: useProfileUpdateEmail({ onSuccess })[0],
  }));
  act(() => result.current.member[0]());
  // The member has to be loaded first, or the last check would pass on undefined.
  await waitFor(() => expect(result.current.member[1].data).toBeDefined());

  await act(() => result.current.update({ email: 'baru@example.com', password: 'belanja123' }));

  expect(onSuccess).toHaveBeenCalledWith(expect.stringContaining('baru@example.com'));
  expect(result.current.member[1].data?.email).not.toBe('baru@example.com');
});

// The shop makes the change but its answer never arrives, so the message may say no more than that
// the address has perhaps changed.
test('a confirmed e-mail address whose answer was lost is not called failed', async () => {
  await signIn();
  const member = demoMember(sandbox.shop, 'verified');
  sendAccountLink(sandbox.shop, 'update_email', member, 'baru@example.com');
  // The code is the last step of the path in the link that the shop has just sent.
  const code = sandbox.shop.outbox.at(-1)?.link?.split('/').at(-1);
  sandbox.faults.add({ call: 'confirmEmailUpdate*', mode: 'loseAnswer' });
  const onError = jest.fn();
  renderHookWithApp(() => useProfileConfirmUpdateEmail(code, { onError }));

  await waitFor(() =>
    expect(onError.mock.calls).toEqual([['', expect.stringMatching(/^Email Anda mungkin sudah berubah/)]]),
  );
  expect(member.email).toBe('baru@example.com');
});

test('a stored value is handed out until its lifetime has passed', async () => {
  const { result } = renderHookWithApp(() => useLocalData<string>('notice', 60));
  const [getData, setData] = result.current;
  const read = () => new Promise((resolve) => void getData(resolve));

  setData('seen');
  // `setData` does not wait for its writes, so the value is read until it turns up.
  await waitFor(async () => expect(await read()).toBe('seen'));

  // 61 seconds on, the clock is past the lifetime of 60. `advanceTimers` keeps the faked time
  // running, so that waiting code is not stuck.
  jest.useFakeTimers({ now: Date.now() + 61_000, advanceTimers: true });
  const late = await read();
  // Real timers return before the check, so a failure does not leave the faked ones behind.
  jest.useRealTimers();
  expect(late).toBeUndefined();
});
