import { demoMember } from '@sandbox/shop/members';
import { app, renderHookWithApp, signIn, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { WebUrlHolder } from '@/config/AppSettings';
import { useEnvironmentBoot } from '@/core/startup/environmentBoot';
import { AppConfigActions } from '@/core/store/appConfig';
import { navigator } from '@/navigation/navigator';
import { useInitialApiCall } from './useInitialApiCall';

const sandbox = setUpSandbox();

async function startUp(callCount: number) {
  renderHookWithApp(() => {
    useInitialApiCall();
    useEnvironmentBoot();
  });
  const calls = () => sandbox.calls('* /v1.6/*');
  await until(() => calls().filter(({ status }) => status).length >= callCount);
  return calls();
}

it("makes a guest's four requests", async () => {
  const calls = await startUp(4);

  expect(calls.map(({ name }) => name).sort()).toEqual([
    'GET /v1.6/announcement/checkout',
    'GET /v1.6/apps/check-status',
    'GET /v1.6/products/popular-search',
    'GET /v1.6/stores/group',
  ]);
  expect(calls.filter(({ headers }) => headers['api-authorization'])).toEqual([]);
});

it("sends a member's eight to the stored environment, whichever hook comes first", async () => {
  await signIn('verified', { withProfile: false });
  app.dispatch(AppConfigActions.setProduction(false));

  const calls = await startUp(8);

  expect(calls.map(({ environment, status }) => `${environment} ${status}`)).toEqual(
    Array(8).fill('staging 200'),
  );
  expect(demoMember(sandbox.shop, 'verified').deviceIds).toHaveLength(1);
  expect(WebUrlHolder.webUrl).toMatch(/staging$/);
});

it('asks again for what was lost, and only for that, with the next screen but not with each', async () => {
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const call = 'GET */products/popular-search';
  const restore = sandbox.faults.add({ call, mode: 'refuse' });
  await startUp(4);
  const hasFailed = () => until(({ populerSearch }) => populerSearch.isFailure);
  const wait = async (ms: number) => {
    await act(() => jest.advanceTimersByTimeAsync(ms));
    await hasFailed();
  };
  for (const screen of ['SearchScreen', 'LoginScreen', 'SearchScreen'] as const) {
    await hasFailed();
    act(() => navigator.navigate(screen));
  }
  expect(sandbox.calls(call)).toHaveLength(2);
  await wait(5000);
  expect(sandbox.calls(call)).toHaveLength(3);
  await wait(5000);
  await wait(5000);
  expect(sandbox.calls(call)).toHaveLength(3);

  restore();
  act(() => navigator.navigate('LoginScreen'));
  await until(({ populerSearch }) => populerSearch.payload.data.length > 0);
  expect(sandbox.calls('* /v1.6/*')).toHaveLength(7);
  jest.useRealTimers();
});

it('waits for no frame in the background', async () => {
  const state = jest.replaceProperty(AppState, 'currentState', 'background');
  renderHookWithApp(useInitialApiCall);
  state.restore();

  expect(app.state.appStatus.isFetching).toBe(true);
  await until(({ appStatus }) => appStatus.payload);
});
