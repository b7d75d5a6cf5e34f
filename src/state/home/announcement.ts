import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { asList, type RestBody } from '@/state/restBody';

export interface Announcement {
  /** HTML, or a plain sentence. */
  readonly markup: string;
}

const INITIAL_STATE: RequestState<undefined, readonly Announcement[]> = { ...IDLE, payload: [] };

declare module '@/core/store/RootState' {
  interface RootState {
    announcement: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('announcement', INITIAL_STATE);

export const { actions: AnnouncementActions, types: AnnouncementTypes, reducer: announcementReducer } = slice;

export const getAnnouncement = requestWorker(
  slice,
  (api) => api.getAnnouncement(),
  (body: RestBody<readonly Announcement[]>) => asList(body.data).filter(({ markup }) => markup),
);
