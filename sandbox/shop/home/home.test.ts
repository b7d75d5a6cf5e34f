/*
 * Gathers the links of the home's sections and of the videos into one list and resolves each
 * against the shop, so a mistyped path shows up as an outbound link.
 */
import { setUpSandbox } from '@test/sandbox';
import { BRANCHES } from '../branches';
import { videos } from '../videos';
import { resolveLink } from '../webLinks';
import { announcements, homeBanners, longBanner } from './banners';
import { homeParade } from './parade';
import { mostSearched, popularCategories, torvakValues } from './shortcuts';

const sandbox = setUpSandbox();

test('every link on the home leads to a page of the shop, and every video shows goods', () => {
  const { shop } = sandbox;
  const shopper = { shop, member: undefined, branches: BRANCHES };
  const { slide, side } = homeBanners(shop);
  const parade = homeParade(shopper);
  const linked = [
    ...[slide, side, announcements(shop), torvakValues(shop), popularCategories(shop)].flat(),
    ...[longBanner(shop), parade, ...parade.items, ...mostSearched(shopper)],
    ...videos(shop).map(({ pageUrl }) => ({ link: pageUrl })),
  ];
  // Announcements may have a null link, which is skipped.
  for (const { link } of linked) if (link) expect(resolveLink(shop, link).type).not.toBe('outbound');
  // Comparing the filtered list with an empty one makes a failure print the videos without goods.
  expect(videos(shop).filter(({ skus }) => skus.length === 0)).toEqual([]);
});
