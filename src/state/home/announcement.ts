/*
 * Loads the announcements, each a piece of markup, and keeps them in the store. The request needs
 * neither data nor a token. The type, the initial state and the worker all rest on the one
 * `announcement` record.
 */
import { needed, type Read, record, text } from '@/core/rest/readers';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { listBody } from '@/state/restBody';

/** HTML, or a plain sentence. */
const announcement = record({ markup: needed(text) });
export type Announcement = Read<typeof announcement>;
const body = listBody(announcement);

const INITIAL_STATE: RequestState<undefined, readonly Announcement[]> = { ...IDLE, payload: [] };

declare module '@/core/store/RootState' {
  interface RootState {
    announcement: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('announcement', INITIAL_STATE);

export const { actions: AnnouncementActions, types: AnnouncementTypes, reducer: announcementReducer } = slice;

/**
 * The reader strips the body around the rows, so the payload is the list itself, empty at first,
 * and users read `payload` and not `payload.data`.
 */
export const getAnnouncement = requestWorker(
  slice,
  (api) => api.getAnnouncement(),
  (answer) => body(answer).data,
);
