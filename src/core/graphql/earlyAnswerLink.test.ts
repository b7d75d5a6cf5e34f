import { ApolloLink, execute, gql, Observable, toPromise } from '@apollo/client';
import { createEarlyAnswerLink, EARLY } from './earlyAnswerLink';

const query = gql`query Banner { banner }`;
const JAKARTA = { authorization: 'Bearer budi', branch: 'jakarta' };

afterEach(() => jest.restoreAllMocks());

it.each([
  ['the same request', JAKARTA, 2_000, [1, 2]],
  ['another branch', { ...JAKARTA, branch: 'bandung' }, 2_000, [2, 3]],
  ['another member', { ...JAKARTA, authorization: 'Bearer sari' }, 2_000, [2, 3]],
  ['a request much later', JAKARTA, 60_000, [2, 3]],
])('an early answer serves only the same request, once: %s', async (_case, headers, laterMs, banners) => {
  let sent = 0;
  const shop = new ApolloLink(() => Observable.of({ data: { banner: ++sent } }));
  const link = createEarlyAnswerLink().concat(shop);
  const ask = async (context: object) => (await toPromise(execute(link, { query, context }))).data?.banner;

  await ask({ ...EARLY, headers: JAKARTA });
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + laterMs);
  expect([await ask({ headers }), await ask({ headers })]).toEqual(banners);
});

it.each([
  ['INTERNAL_SERVER_ERROR', 2],
  ['TOKEN_EXPIRED_ERROR', 1],
])('after an early refusal the screen asks for itself, unless that is futile: %s', async (code, requests) => {
  const shop = jest.fn(() => Observable.of({ errors: [{ message: 'Ditolak', extensions: { code } }] }));
  const link = createEarlyAnswerLink().concat(new ApolloLink(shop));
  await toPromise(execute(link, { query, context: EARLY }));
  await toPromise(execute(link, { query }));
  expect(shop).toHaveBeenCalledTimes(requests);
});
