import { allActivities } from '@sandbox/shop/deposit/ledger';
import { currentRoute, renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import type { DepositActivityStatus } from '@/graphql/generated/schema';
import { navigator } from '@/navigation/navigator';
import { useDepositProcessing } from './useDepositProcessing';

const sandbox = setUpSandbox();

async function followPayment(status: DepositActivityStatus, onFailListener?: () => void) {
  await signIn('verified');
  const id =
    allActivities(sandbox.shop).find((each) => each.type === 'SHOPPING' && each.status === status)?.id ?? '';
  return renderHookWithApp(useDepositProcessing, {
    route: ['DepositProcessingScreen', { id, depositActivityType: 'SHOPPING', onFailListener }],
  }).result;
}

it('gives up after three questions, of which a failed one may be repeated', async () => {
  const onFail = jest.fn();
  sandbox.faults.add({ call: 'ProcessingDepositById', mode: 'refuse', times: 1 });
  const processing = await followPayment('PENDING', onFail);
  for (const progress of ['unknown', 'failed']) {
    await waitFor(() => expect(processing.current.progress).toBe(progress));
    act(() => processing.current.retry());
  }

  await waitFor(() => expect(currentRoute()?.routeName).toBe('BERANDA'));
  expect(onFail.mock.calls).toEqual([['Percobaan pembayaran gagal, silahkan coba lagi']]);
  expect(sandbox.calls('ProcessingDepositById')).toHaveLength(3);
});

it('offers another try when an accepted payment names no order', async () => {
  const processingDepositById = {
    __typename: 'DepositActivity',
    id: 'dep-1',
    status: 'ACCEPTED',
    type: 'SHOPPING',
    order: null,
  };
  sandbox.faults.add({
    call: 'ProcessingDepositById',
    mode: 'answer',
    body: { data: { processingDepositById } },
  });
  const processing = await followPayment('ACCEPTED');
  await waitFor(() => expect(processing.current.progress).toBe('unknown'));
});

it('leaves by the back key while the read runs, though not to the PIN prompt', async () => {
  sandbox.faults.add({ call: 'ProcessingDepositById', mode: 'hold' });
  await followPayment('ACCEPTED');
  await waitFor(() => expect(sandbox.calls('ProcessingDepositById')).toHaveLength(1));
  act(() => void phone.pressBack());
  expect(currentRoute()?.routeName).toBe('DepositScreen');
});

it('is not closed before it has shown the order that was paid', async () => {
  await followPayment('ACCEPTED');
  await waitFor(() => expect(sandbox.calls('ProcessingDepositById')).toHaveLength(1));
  act(() => navigator.goBack());
  await waitFor(() => expect(currentRoute()?.routeName).toBe('CheckoutFinishScreen'));
});
