import { act, renderHook } from '@testing-library/react-native';
import { useHistoryFilter } from './useHistoryFilter';
import { useSheetChoice } from './useSheetChoice';

test('each clearing resets the sheets, also a choice that was not applied', () => {
  const { result } = renderHook(() => {
    const { bar, dateSheet } = useHistoryFilter();
    return { bar, dateSheet, sheet: useSheetChoice('all', dateSheet.resetState) };
  });
  act(() => result.current.bar.onPressDateFilter());
  act(() => result.current.bar.onClear());
  act(() => result.current.sheet[1]('week'));
  act(() => result.current.dateSheet.toggleModal());
  act(() => result.current.bar.onClear());
  expect(result.current.sheet[0]).toBe('all');
});
