import { setAppStatus } from '@sandbox/shop/appStatus';
import { app, renderHookWithApp, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { waitFor } from '@testing-library/react-native';
import { AppStatusActions } from '@/core/startup/appStatus';
import { useCheckAppStatus } from './useCheckAppStatus';

const sandbox = setUpSandbox();

test('a closed shop and a forced update are reported, and the store opens', async () => {
  setAppStatus(sandbox.shop, { site_status: 'maintenance', force_update: true, storeVersion: '99.0.0' });
  app.dispatch(AppStatusActions.appStatusRequest());
  await until(({ appStatus }) => appStatus.payload);

  const { result } = renderHookWithApp(useCheckAppStatus);
  await waitFor(() => expect(result.current.slice(0, 2)).toEqual([true, true]));
  result.current[2]();
  expect(phone.records.openedLinks).toEqual([expect.stringContaining('/store/app')]);
});
