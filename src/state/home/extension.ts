/*
 * Loads the extension banners of the home screen and keeps them in the store. `homeSection`
 * supplies the call, and the payload holds an empty list until an answer is stored.
 */
import { type Read, record } from '@/core/rest/readers';
import { type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { webPicture } from '@/state/links';
import { listBody, type RestBody, TARGET } from '@/state/restBody';
import { homeSection, IDLE_SECTION } from './homeSection';

/**
 * The fields of `TARGET` lie on the banner itself, beside its picture, and not under a `deeplink`
 * as in the brand section.
 */
const banner = record({ ...TARGET, image: webPicture });
export type ExtensionBanner = Read<typeof banner>;

const INITIAL_STATE: RequestState<undefined, RestBody<readonly ExtensionBanner[]>> = {
  ...IDLE_SECTION,
  payload: { data: [] },
};

declare module '@/core/store/RootState' {
  interface RootState {
    extension: typeof INITIAL_STATE;
  }
}

/**
 * The actions are named after `extensionHome`, the state key is `extension`.
 */
const slice = requestSlice('extensionHome', INITIAL_STATE);

export const { actions: ExtensionHomeActions, types: ExtensionHomeTypes, reducer: extensionReducer } = slice;

export const getExtensionHome = requestWorker(slice, homeSection('extension'), listBody(banner));
