import { type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { onWebSite } from '@/state/links';
import type { RestBody } from '@/state/restBody';
import { homeSection, IDLE_SECTION } from './homeSection';

interface CategorySection {
  readonly banner_image?: string | null;
  readonly items?: readonly { readonly banner_image?: string | null }[];
  readonly brands?: readonly { readonly brand: { readonly image?: string | null } }[];
}

type Sections = RestBody<readonly (CategorySection | null)[]>;

const INITIAL_STATE: RequestState<undefined, Sections> = { ...IDLE_SECTION, payload: { data: [] } };

declare module '@/core/store/RootState' {
  interface RootState {
    byCategory: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('byCategory', INITIAL_STATE);

export const { actions: ByCategoryActions, types: ByCategoryTypes, reducer: byCategoryReducer } = slice;

function withAbsoluteImages(section: CategorySection): CategorySection {
  const { banner_image, items, brands } = section;
  return {
    ...section,
    banner_image: banner_image && onWebSite(`images/home/containers/banners/${banner_image}`),
    items: items?.map((item) => ({
      ...item,
      banner_image: item.banner_image && onWebSite(item.banner_image),
    })),
    brands: brands?.map(({ brand, ...entry }) => ({
      ...entry,
      brand: { ...brand, image: brand.image && onWebSite(brand.image) },
    })),
  };
}

export const getByCategoryHome = requestWorker(slice, homeSection('shop_by_category'), (body: Sections) => ({
  ...body,
  data: body.data.map((section) => section && withAbsoluteImages(section)),
}));
