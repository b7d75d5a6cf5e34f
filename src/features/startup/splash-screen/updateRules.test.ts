/*
 * Checks the update rules without rendering anything, by replaying lists of reported statuses
 * through the reducer and asking the derived functions about the final state.
 */
import type { UpdateStatus } from '@/platform/types';
import {
  CodepushType,
  hasAnswer,
  INITIAL_UPDATE,
  needsConnection,
  sheetFor,
  updateReducer,
} from './updateRules';

/**
 * Folds the statuses from INITIAL_UPDATE, giving each report the same isOnline value.
 */
const after = (statuses: UpdateStatus[], isOnline = true) =>
  statuses.reduce(
    (state, status) => updateReducer(state, { type: 'report', status, isOnline }),
    INITIAL_UPDATE,
  );

// Each row holds the statuses, the connection and the expected sheet. The same 'error' gives
// FAILED_INSTALL online and NO_INTERNET offline.
test.each<[UpdateStatus[], boolean, CodepushType | undefined]>([
  [['upToDate'], true, undefined],
  [['downloading', 'installing'], true, undefined],
  [['downloading', 'installing', 'installed'], true, CodepushType.SUCCESS],
  [['installed'], true, CodepushType.SUCCESS],
  [['ignored'], true, CodepushType.FAILED_INSTALL],
  [['error'], true, CodepushType.FAILED_INSTALL],
  [['downloading', 'error'], true, CodepushType.FAILED_INSTALL],
  [['error'], false, CodepushType.NO_INTERNET],
])('%j (online: %s) lifts the launch screen and shows the sheet %s', (statuses, isOnline, sheet) => {
  const state = after(statuses, isOnline);
  expect([hasAnswer(state), sheetFor(state)]).toEqual([true, sheet]);
});

// Only 'downloading' leaves the update both begun and unfinished, so only there does the
// connection matter.
test.each<[UpdateStatus[], boolean]>([
  [['checking'], false],
  [['downloading'], true],
  [['upToDate'], false],
  [['downloading', 'installed'], false],
])('after %j, a change of connection matters: %s', (statuses, matters) => {
  expect(needsConnection(after(statuses))).toBe(matters);
});
