import { act, renderHook } from '@testing-library/react-native';
import { useQuantity } from './useQuantity';

test('the quantity ends at the limit; an emptied field keeps the last one, and steps from 1', () => {
  const { result } = renderHook(useQuantity);
  act(() => result.current.type('150'));
  expect(result.current).toMatchObject({ text: '99', canIncrease: false });

  act(() => result.current.type('0'));
  expect(result.current).toMatchObject({ text: '', quantity: 99, canDecrease: false, canIncrease: true });
  act(() => result.current.restore());
  expect(result.current.text).toBe('99');

  act(() => result.current.type(''));
  act(() => result.current.step(1));
  expect(result.current).toMatchObject({ text: '2', quantity: 2 });
});
