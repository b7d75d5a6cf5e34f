/*
 * Holds the update's state machine as pure functions, apart from React and the platform. Events go
 * through updateReducer, which merges a partial change into the state; the sheet, the need for a
 * connection and the lifting of the launch screen are then derived from that state rather than
 * stored.
 */
import type { UpdateStatus } from '@/platform/types';

export enum CodepushType {
  NO_INTERNET = 'NO_INTERNET',
  FAILED_INSTALL = 'ROLL_BACK',
  SUCCESS = 'SUCCESS',
}

export interface UpdateState {
  status: 'CHECKING' | 'DOWNLOADING' | 'INSTALLING' | 'NO_INTERNET';
  /** The share of the download that has arrived. */
  progress: number;
  /**
   * Set by 'downloading' and 'upToDate' and not cleared by a later event, so a repeated check
   * still remembers it.
   */
  serverReached: boolean;
  upToDate: boolean;
  installed: boolean;
  failed: boolean;
}

export type UpdateEvent =
  | { type: 'report'; status: UpdateStatus; isOnline: boolean }
  | { type: 'progress'; progress: number }
  | { type: 'connectionLost' }
  | { type: 'checkStarted' };

export const INITIAL_UPDATE: UpdateState = {
  status: 'CHECKING',
  progress: 0,
  serverReached: false,
  upToDate: false,
  installed: false,
  failed: false,
};

/**
 * The status goes back to CHECKING, so the failed flag alone tells a failure from a check in
 * progress.
 */
const FAILED = { status: 'CHECKING', failed: true, progress: 1 } as const;

/**
 * Returns just the fields that change. After 'downloading' and 'installed', the state has
 * serverReached true from the first report, and installed true with progress 1 from the second.
 */
function changeFor(status: UpdateStatus, isOnline: boolean): Partial<UpdateState> {
  switch (status) {
    case 'checking':
      return {};
    case 'downloading':
      return { status: 'DOWNLOADING', serverReached: true, progress: 0 };
    case 'installing':
      return { status: 'INSTALLING', progress: 1 };
    case 'installed':
      return { status: 'INSTALLING', installed: true, progress: 1 };
    case 'upToDate':
      return { status: 'CHECKING', serverReached: true, upToDate: true };
    case 'ignored':
      return FAILED;
    case 'error':
      return isOnline ? FAILED : { status: 'NO_INTERNET' };
  }
}

/** Once the script is current or installed, the connection no longer matters. */
export const needsConnection = ({ serverReached, upToDate, installed, status }: UpdateState) =>
  status === 'NO_INTERNET' || (serverReached && !upToDate && !installed);

export function updateReducer(state: UpdateState, event: UpdateEvent): UpdateState {
  switch (event.type) {
    case 'report':
      return { ...state, ...changeFor(event.status, event.isOnline) };
    case 'progress':
      return { ...state, progress: event.progress };
    case 'connectionLost':
      return { ...state, status: 'NO_INTERNET' };
    case 'checkStarted':
      // Clears an earlier failure so that its sheet does not stay up during the new check.
      return { ...state, status: 'CHECKING', failed: false };
  }
}

export function sheetFor({ status, installed, failed }: UpdateState): CodepushType | undefined {
  // Tested first, so an installed script gives the success sheet whatever the status says.
  if (installed) return CodepushType.SUCCESS;
  if (status === 'NO_INTERNET') return CodepushType.NO_INTERNET;
  return failed ? CodepushType.FAILED_INSTALL : undefined;
}

/** The phone's launch screen covers the application until the check has any answer. */
export const hasAnswer = ({ status, upToDate, failed }: UpdateState) =>
  status !== 'CHECKING' || upToDate || failed;
