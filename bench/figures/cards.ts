/*
 * Checks that a long product list keeps only a limited number of cards mounted. The search request
 * is intercepted and answered with 1,000 numbered products, then the list is scrolled to the end
 * while the cards in the page are counted twice, after product 100 and after product 1,000. The
 * numbers that `longList` writes into the names are what `scrollThrough` reads to know how far it
 * has come.
 */
import type { Route } from '@playwright/test';
import { connectionOf } from '@sandbox/graphql/paging';
import { GRAPHQL_PATH } from '@sandbox/http/calls';
import { searchFor } from '../../e2e/support/catalogue';
import { medianOf, type Result, sideBySide } from '../results';
import type { Rig, Visit } from '../rig';

const PRODUCTS = 1000;
const MOST_CARDS = 60;
const KEYWORD = 'a';
const REAL_PRODUCTS = 200;
const NUMBERS = Array.from({ length: PRODUCTS }, (_, index) => index + 1);

type List = { edges: { id: string; group: { name: string } }[]; pageInfo: object };

/** The shop is too small, so its products are served over and over, each under a number of its own. */
function longList() {
  // Filled by the first matching request, so the real products are fetched once and later pages
  // are cut from the same answer.
  let list: List | undefined;
  return async (route: Route) => {
    const request = route.request().postDataJSON();
    if (request?.operationName !== 'GetProductList' || request.variables.keyword !== KEYWORD) {
      return route.fallback();
    }
    const postData = { ...request, variables: { ...request.variables, page: 1, limit: REAL_PRODUCTS } };
    const real: List = list ?? (await (await route.fetch({ postData })).json()).data.getProductList;
    list = real;
    const { edges, pageInfo } = connectionOf(NUMBERS, request.variables, (number) => {
      // Wraps around: with 200 real products, number 200 takes the one at index 0 and number 201
      // the one at index 1. The number in the id keeps the copies distinct.
      const card = real.edges[number % real.edges.length];
      return (
        card && {
          ...card,
          id: `${card.id}-${number}`,
          group: { ...card.group, name: `#${number} ${card.group.name}` },
        }
      );
    });
    const getProductList = { ...real, edges, pageInfo: { ...real.pageInfo, ...pageInfo } };
    await route.fulfill({ json: { data: { getProductList } } });
  };
}

async function scrollThrough({ app, page }: Visit) {
  await page.route(`**${GRAPHQL_PATH}`, longList());
  await app.openShop();
  await searchFor(app, KEYWORD);
  await app.byId('viewProductCell').getByTestId('txtPriceFinal').first().waitFor();

  const mountedAfter = async (product: number) => {
    // The check also does the scrolling: each poll reads the numbers now in the list and moves on
    // by one screen. With no number yet, the maximum is -Infinity and polling goes on.
    await page.waitForFunction(
      (wanted) => {
        const list = document.querySelector('[data-testid="listProducts"]');
        const numbers = [...(list?.textContent ?? '').matchAll(/#(\d+)/g)].map(([, number]) =>
          Number(number),
        );
        list?.scrollBy(0, list.clientHeight);
        return Math.max(...numbers) >= wanted;
      },
      product,
      { timeout: 180_000 },
    );
    return page.getByTestId('viewProductCell').count();
  };
  return { early: await mountedAfter(100), late: await mountedAfter(PRODUCTS) };
}

export async function cards(rig: Rig): Promise<Result[]> {
  const runs = await sideBySide(() => rig.visit({}, scrollThrough));
  // The early count is a limit as well: 40 cards after 100 products and 50 after 1,000 would fail,
  // although 50 is under the budget of 60.
  const early = medianOf(runs, (run) => run.early);
  const late = medianOf(runs, (run) => run.late);
  return [
    {
      label: 'Cards mounted after 1,000',
      measured: String(late),
      budget: `at most ${MOST_CARDS}, and no more than after 100 (${early})`,
      isMet: late <= MOST_CARDS && late <= early,
    },
  ];
}
