import { setAppStatus } from '@sandbox/shop/appStatus';
import { app, renderHookWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { AppStatusActions } from '@/core/startup/appStatus';
import { useCheckAppStatus } from './useCheckAppStatus';

const sandbox = setUpSandbox();

test('a closed shop and a forced update are reported when the status comes, and the store opens', async () => {
  setAppStatus(sandbox.shop, { site_status: 'maintenance', force_update: true, storeVersion: '99.0.0' });
  const { result } = renderHookWithApp(useCheckAppStatus);
  act(() => app.dispatch(AppStatusActions.appStatusRequest()));

  await waitFor(() => expect(result.current.slice(0, 2)).toEqual([true, true]));
  result.current[2]();
  expect(phone.records.openedLinks).toEqual([expect.stringContaining('/store/app')]);

  setAppStatus(sandbox.shop, { site_status: 'online' });
  act(() => phone.setAppState('active'));
  await waitFor(() => expect(result.current[0]).toBe(false));
});
