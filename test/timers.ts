import { act } from '@testing-library/react-native';

/** Moves Jest's fake clock on, and lets the views catch up. */
export const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
