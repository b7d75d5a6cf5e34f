import type { ScreenReader } from './screenReader';

/** A browser's screen reader reads out what has the role "alert" by itself. */
export const screenReader: ScreenReader = { say() {} };
