import { encodePath } from './encodePath';
import { RestClient } from './RestClient';

type Id = string | number;

const client = RestClient.create();

/** The version-2 REST services. The caller reads their `data` with a `Reader`. */
export const RestServices = {
  products: {
    home: {
      sliderBanner: () => client.get('/v2/products/homescreen?type=slider_banner'),
    },
    discovery: {
      whatsNew: (query?: object) => client.get('/products/discovery?type=whats_new', query),
      justArrived: (query?: object) => client.get('/products/discovery?type=just_arrived', query),
    },
    product: {
      detailStock: (id: string) => client.get(encodePath`/v2/products/${id}?type=stocks`),
    },
    search: (query: object) => client.get('/products/search', query),
  },
  page: {
    deepLink: (body: { url: string }) => client.ask('/v2/page/deeplink', body),
    tag: (query: { tagId?: Id; page?: number; limit?: number }) =>
      client.get(encodePath`/page/tag/${query.tagId ?? ''}`, query),
  },
  event: {
    flashSale: {
      index: ({ id }: { id: Id }) => client.get(encodePath`/event/flashsale/${id}`),
      item: (query: object) => client.get('/event/flashsaleitem', query),
      availability: (body: object) => client.ask('/event/flashsale/availability-item', body),
    },
    regular: {
      index: ({ id }: { id: Id }) => client.get(encodePath`/event/regevent/${id}`),
      item: (query: object) => client.get('/event/regeventitem', query),
    },
    counterPage: (body: object) => client.post('/event/counterpage', body),
  },
};
