import { encodePath } from './encodePath';
import { RestClient } from './RestClient';

type Id = string | number;

const client = RestClient.create();

/** The version-2 REST services. The caller names the type of `data`: `sliderBanner<Slide[]>()`. */
export const RestServices = {
  products: {
    home: {
      sliderBanner: <Data>() => client.get<Data>('/v2/products/homescreen?type=slider_banner'),
    },
    discovery: {
      whatsNew: <Data>(query?: object) => client.get<Data>('/products/discovery?type=whats_new', query),
      justArrived: <Data>(query?: object) => client.get<Data>('/products/discovery?type=just_arrived', query),
    },
    product: {
      detailStock: <Data>(id: string) => client.get<Data>(encodePath`/v2/products/${id}?type=stocks`),
    },
    search: <Data>(query: object) => client.get<Data>('/products/search', query),
  },
  page: {
    deepLink: <Data>(body: { url: string }) => client.post<Data>('/v2/page/deeplink', body),
    tag: <Data>(query: { tagId?: Id; page?: number; limit?: number }) =>
      client.get<Data>(encodePath`/page/tag/${query.tagId ?? ''}`, query),
  },
  event: {
    flashSale: {
      index: <Data>({ id }: { id: Id }) => client.get<Data>(encodePath`/event/flashsale/${id}`),
      item: <Data>(query: object) => client.get<Data>('/event/flashsaleitem', query),
      availability: <Data>(body: object) => client.post<Data>('/event/flashsale/availability-item', body),
    },
    regular: {
      index: <Data>({ id }: { id: Id }) => client.get<Data>(encodePath`/event/regevent/${id}`),
      item: <Data>(query: object) => client.get<Data>('/event/regeventitem', query),
    },
    counterPage: <Data>(body: object) => client.post<Data>('/event/counterpage', body),
  },
};
