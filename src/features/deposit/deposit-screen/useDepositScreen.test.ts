import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { navigator } from '@/navigation/navigator';
import { useDepositScreen } from './useDepositScreen';

const sandbox = setUpSandbox();

test('a customer who has gone on learns the end of a cancellation when they are back', async () => {
  await signIn('verified');
  const { result } = renderHookWithApp(() => useDepositScreen(), { route: ['DepositScreen'] });
  const showAlert = jest.fn();
  result.current.toast.current = { showAlert, hideAlert: jest.fn() };
  const answer = sandbox.faults.add({ call: 'cancelDepositActivity', mode: 'hold' });
  act(() => result.current.cancelDeposit('gone'));
  await waitFor(() => expect(sandbox.calls('cancelDepositActivity')).toHaveLength(1));
  act(() => navigator.push('WebViewScreen', {}));
  answer();
  await waitFor(() => expect(result.current.isCancelling).toBe(false));
  expect(showAlert).not.toHaveBeenCalled();

  act(() => navigator.pop());
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
});
