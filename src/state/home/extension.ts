import { type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { withAbsoluteImage } from '@/state/links';
import type { RestBody, RestTarget } from '@/state/restBody';
import { homeSection, IDLE_SECTION } from './homeSection';

export interface ExtensionBanner extends RestTarget {
  readonly image: string;
}

type Banners = RestBody<readonly ExtensionBanner[]>;

const INITIAL_STATE: RequestState<undefined, Banners> = { ...IDLE_SECTION, payload: { data: [] } };

declare module '@/core/store/RootState' {
  interface RootState {
    extension: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('extensionHome', INITIAL_STATE);

export const { actions: ExtensionHomeActions, types: ExtensionHomeTypes, reducer: extensionReducer } = slice;

export const getExtensionHome = requestWorker(slice, homeSection('extension'), (body: Banners) => ({
  ...body,
  data: body.data.map(withAbsoluteImage),
}));
