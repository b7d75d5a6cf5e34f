/*
 * Loads the category section of the home screen, a list of sections with a banner, items and
 * brands. `homeSection` supplies the call, and `section` reads each row, turning the pictures into
 * links on the web site.
 */
import { list, type Read, record, text } from '@/core/rest/readers';
import { type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { webPicture } from '@/state/links';
import { listBody, type RestBody } from '@/state/restBody';
import { homeSection, IDLE_SECTION } from './homeSection';

const BANNERS = 'images/home/containers/banners';

const section = record({
  // This banner is sent as a bare name: `food.jpg` becomes
  // `images/home/containers/banners/food.jpg` under the web site's address. The check on the text
  // keeps an empty name from becoming a link to the folder.
  banner_image: (name) => text(name) && webPicture(`${BANNERS}/${name}`),
  items: list(record({ banner_image: webPicture })),
  brands: list(record({ brand: record({ image: webPicture }) })),
});

const INITIAL_STATE: RequestState<undefined, RestBody<readonly Read<typeof section>[]>> = {
  ...IDLE_SECTION,
  payload: { data: [] },
};

declare module '@/core/store/RootState' {
  interface RootState {
    byCategory: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('byCategory', INITIAL_STATE);

export const { actions: ByCategoryActions, types: ByCategoryTypes, reducer: byCategoryReducer } = slice;

export const getByCategoryHome = requestWorker(slice, homeSection('shop_by_category'), listBody(section));
