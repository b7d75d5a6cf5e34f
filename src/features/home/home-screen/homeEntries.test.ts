/*
 * Checks which sections the home lists for requests in each state, and how recommended products
 * are paired into rows.
 */
import type { HomeData } from '../homeData';
import { type HomeSources, recommendationEntries, sectionEntries } from './homeEntries';

/**
 * One state object serves all the sources, so each case shows the whole page loading, failed or
 * answered at once.
 */
const sourcesIn = (state: HomeSources['banner']): HomeSources => ({
  announcement: state,
  banner: state,
  categoryPopular: state,
  longBanner: state,
  mostSearch: state,
  parade: state,
  torvakValue: state,
  videoShopping: state,
});
const answered = (data: Partial<HomeData>, loading = false) => ({ loading, data });
const videos = (count: number) =>
  Array.from({ length: count }, (_, id) => ({ id: `${id}`, title: '', pageUrl: '', thumbnailUrl: '' }));

// The answered cases fill only some fields; a field left out counts as answered without content,
// so its section is not listed. Five videos are too few for a section and six are enough.
test.each([
  ['loading', { loading: true }, ['ComponentBanner', 'SmallBanner', 'Parade', 'VideoViral']],
  ['failed', { loading: false, error: { code: 0 } }, []],
  ['empty', answered({ announcement: [], torvakValue: [], categoryPopular: [], mostSearch: [] }), []],
  ['five videos', answered({ videoShopping: videos(5) }), []],
  ['six videos', answered({ videoShopping: videos(6) }), ['VideoViral']],
  ['six videos, reloading', answered({ videoShopping: videos(6) }, true), ['VideoViral']],
])('the sections listed for sources that are %s', (_case, state, names) => {
  const entries = sectionEntries(sourcesIn(state)).flatMap(([, section]) => section);
  expect(entries.map(({ name }) => name)).toEqual(['EmailVerification', ...names]);
});

test('recommendations come in pairs under a header, with a placeholder only while there are none', () => {
  const keys = (ids: string[], isLoading: boolean) =>
    recommendationEntries({ products: ids.map((id) => ({ id })), isLoading }).map((entry) =>
      'key' in entry ? entry.key : entry.name,
    );
  expect(keys([], true)).toEqual(['JustArrived']);
  expect(keys([], false)).toEqual([]);
  // The pairs are a with b, and c alone, each keyed by its first product; loading adds no
  // placeholder to them.
  expect(keys(['a', 'b', 'c'], true)).toEqual(['RecomendedForYou-Header', 'a', 'c']);
});
