import { type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import type { Brand } from '@/state/catalogue/brands';
import { withAbsoluteImage } from '@/state/links';
import type { RestBody, RestTarget } from '@/state/restBody';
import { homeSection, IDLE_SECTION } from './homeSection';

export interface ShopByBrand {
  readonly banner: readonly { readonly image: string; readonly deeplink: RestTarget }[];
  readonly brand: readonly Pick<Brand, 'brand' | 'deeplink'>[];
}

const INITIAL_STATE: RequestState<undefined, Partial<RestBody<ShopByBrand>>> = {
  ...IDLE_SECTION,
  payload: {},
};

declare module '@/core/store/RootState' {
  interface RootState {
    byBrands: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('byBrandsHome', INITIAL_STATE);

export const { actions: ByBrandsHomeActions, types: ByBrandsHomeTypes, reducer: byBrandsReducer } = slice;

export const getByBrandsHome = requestWorker(
  slice,
  homeSection('shop_by_brand'),
  (body: RestBody<ShopByBrand>) => ({
    ...body,
    data: {
      ...body.data,
      banner: body.data.banner.map(withAbsoluteImage),
      brand: body.data.brand.map((entry) => ({ ...entry, brand: withAbsoluteImage(entry.brand) })),
    },
  }),
);
