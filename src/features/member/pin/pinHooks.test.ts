import { DEMO_PIN } from '@sandbox/shop/deposit/pin';
import { app, renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { useHavePin } from './MemberPinStatus';
import { useCurrentAuthMemberPin } from './useCurrentAuthMemberPin';
import { usePinToken } from './usePinToken';

const sandbox = setUpSandbox();
const listener = { onSuccess: jest.fn(), onError: jest.fn(), onPinBlock: jest.fn() };

async function renderPinHooks() {
  await signIn();
  const { result } = renderHookWithApp(() => {
    const [, setStatus, { data: status }] = useHavePin();
    const [readStatus] = useCurrentAuthMemberPin(listener);
    const [addPinToken] = usePinToken(listener);
    return { status: status(), setStatus, readStatus, addPinToken };
  });
  act(() => result.current.setStatus('ACTIVE'));
  return result;
}

afterEach(() => jest.clearAllMocks());

test('the status is answered from the cache for five minutes, and a missing PIN is no failure', async () => {
  const pin = await renderPinHooks();
  sandbox.faults.add({ call: 'currentAuthenticatedMemberPIN', mode: 'refuse', code: 'DATA_NOT_FOUND' });
  act(() => pin.current.readStatus());
  expect(listener.onSuccess).toHaveBeenCalledTimes(1);

  jest.useFakeTimers({ now: Date.now() + 301_000, advanceTimers: true });
  act(() => pin.current.readStatus());
  jest.useRealTimers();

  await waitFor(() => expect(pin.current.status).toBe('NOT_FOUND'));
  expect(listener.onSuccess).toHaveBeenCalledTimes(2);
  expect(sandbox.calls('currentAuthenticatedMemberPIN')).toHaveLength(1);
});

test('a read that fails late leaves the status alone that another screen pays by', async () => {
  const pin = await renderPinHooks();
  sandbox.faults.add({ call: 'currentAuthenticatedMemberPIN', mode: 'refuse' });
  act(() => pin.current.readStatus(true));
  await waitFor(() => expect(listener.onError).toHaveBeenCalled());
  expect(pin.current.status).toBe('ACTIVE');
});

test('a cleared status is read again on a return, but never for a guest', async () => {
  const pin = await renderPinHooks();
  function clearAndComeBack() {
    act(() => pin.current.setStatus(undefined));
    for (const state of ['background', 'active'] as const) act(() => phone.setAppState(state));
  }
  act(() => pin.current.readStatus());
  clearAndComeBack();
  await waitFor(() => expect(pin.current.status).toBe('ACTIVE'));

  app.dispatch(CognitoSignOutActions.signOutRequest());
  clearAndComeBack();
  // A request of the guest's would have arrived by the end of this.
  await signIn();
  expect(sandbox.calls('currentAuthenticatedMemberPIN')).toHaveLength(1);
});

test.each([
  ['PIN_INVALID_PIN', { remaining: 2 }, 'onError', 'ACTIVE'],
  ['PIN_INVALID_PIN', {}, 'onError', 'ACTIVE'],
  ['PIN_INVALID_PIN', { remaining: 0 }, 'onPinBlock', undefined],
  ['PIN_NOT_ACTIVE_PIN_USAGE', {}, 'onPinBlock', undefined],
] as const)('a PIN refused with %s %j calls %s alone', async (code, context, told, status) => {
  const pin = await renderPinHooks();
  sandbox.faults.add({ call: 'AddPINToken', mode: 'refuse', code, context });
  act(() => pin.current.addPinToken('111111', 'DEPOSIT_SHOPPING'));

  await waitFor(() => expect(listener[told]).toHaveBeenCalled());
  expect(Object.values(listener).flatMap(({ mock }) => mock.calls)).toHaveLength(1);
  expect(pin.current.status).toBe(status);
});

test('a token that comes two minutes after the PIN is kept from whoever would spend it', async () => {
  const pin = await renderPinHooks();
  const release = sandbox.faults.add({ call: 'AddPINToken', mode: 'hold' });
  act(() => pin.current.addPinToken(DEMO_PIN, 'DEPOSIT_WITHDRAWAL'));
  await waitFor(() => expect(sandbox.calls('AddPINToken')).toHaveLength(1));

  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000);
  release();
  await waitFor(() => expect(listener.onSuccess).toHaveBeenCalled());
  clock.mockRestore();
  expect(listener.onSuccess.mock.calls).toEqual([['']]);
});
