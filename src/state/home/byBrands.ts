/*
 * Loads the brand section of the home screen: banners, and brands with a name and a picture.
 * `homeSection` supplies the call, and the `shopByBrand` record reads the answer, turning picture
 * paths into links on the web site.
 */
import { list, optional, type Read, record, text } from '@/core/rest/readers';
import { type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { webPicture } from '@/state/links';
import { type RestBody, target } from '@/state/restBody';
import { homeSection, IDLE_SECTION } from './homeSection';

const shopByBrand = record({
  banner: list(record({ image: webPicture, deeplink: optional(target) })),
  brand: list(record({ brand: record({ Name: text, image: webPicture }), deeplink: optional(target) })),
});
export type ShopByBrand = Read<typeof shopByBrand>;

/**
 * `data` is absent until an answer has been stored, so readers of the payload must allow for that.
 */
const INITIAL_STATE: RequestState<undefined, Partial<RestBody<ShopByBrand>>> = {
  ...IDLE_SECTION,
  payload: {},
};

declare module '@/core/store/RootState' {
  interface RootState {
    byBrands: typeof INITIAL_STATE;
  }
}

/**
 * The actions take their names from `byBrandsHome`, while the state lies under `byBrands`.
 */
const slice = requestSlice('byBrandsHome', INITIAL_STATE);

export const { actions: ByBrandsHomeActions, types: ByBrandsHomeTypes, reducer: byBrandsReducer } = slice;

export const getByBrandsHome = requestWorker(
  slice,
  homeSection('shop_by_brand'),
  record({ data: shopByBrand }),
);
