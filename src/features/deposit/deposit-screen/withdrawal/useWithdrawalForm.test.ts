import { act, renderHook } from '@testing-library/react-native';
import { useWithdrawalForm } from './useWithdrawalForm';

it.each([
  ['Budi', '555-0123', 0],
  ['Budi 2', '5550123', 0],
  ['H. Ma’ruf Al-Amin, S.E.', '5550123', 1],
])('the owner "%s" with the account number "%s" makes %d withdrawals', (owner, number, count) => {
  const onConfirm = jest.fn();
  const { result } = renderHook(() => useWithdrawalForm(onConfirm));
  act(() => {
    result.current.owner.onChangeText(owner);
    result.current.number.onChangeText(number);
    result.current.chooseBank({ Id: 2, Name: 'Mandiri' });
  });
  act(() => result.current.confirm());
  expect(onConfirm).toHaveBeenCalledTimes(count);
});
