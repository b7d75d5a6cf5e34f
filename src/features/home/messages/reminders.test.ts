import { renderHookWithApp } from '@test/renderWithApp';
import { phone } from '@test/sdk/phone';
import { act } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { useHutTorvak } from '../anniversary/useHutTorvak';
import { useVerifyPhoneNumber } from './useVerifyPhoneNumber';

afterEach(() => jest.restoreAllMocks());

it.each([
  ['empty', [], true],
  ['failing', ['getItem'], false],
])('with %s storage, whether the reminders are due', async (_, faults, isDue) => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2023-09-10T09:00:00Z'));
  phone.diskFaults = faults;

  const { result } = renderHookWithApp(() => ({ ...useHutTorvak()[1], ...useVerifyPhoneNumber()[1] }));
  // The storage answers in order.
  await act(() => storage.getAllKeys());

  expect(result.current).toEqual({ popUp: isDue, overlay: false, showVerifyPhoneNumber: isDue });
});
