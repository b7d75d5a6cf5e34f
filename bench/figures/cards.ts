import type { Route } from '@playwright/test';
import { GRAPHQL_PATH } from '@sandbox/http/calls';
import { connectionOf } from '@sandbox/graphql/paging';
import { searchFor } from '../../e2e/support/catalogue';
import { medianOf, type Result, sideBySide } from '../results';
import type { Rig, Visit } from '../rig';

const PRODUCTS = 1000;
const MOST_CARDS = 60;
const KEYWORD = 'a';
const REAL_PRODUCTS = 200;
const NUMBERS = Array.from({ length: PRODUCTS }, (_, index) => index + 1);

/** The shop is too small, so its products are served over and over, each under a number of its own. */
async function serveLongList(route: Route) {
  const request = route.request().postDataJSON();
  if (request?.operationName !== 'GetProductList' || request.variables.keyword !== KEYWORD) {
    return route.fallback();
  }
  const variables = { ...request.variables, page: 1, limit: REAL_PRODUCTS };
  const response = await route.fetch({ postData: { ...request, variables } });
  const list = (await response.json()).data.getProductList;
  const { edges, pageInfo } = connectionOf(NUMBERS, request.variables, (number) => {
    const real = list.edges[number % list.edges.length];
    return { ...real, id: `${real.id}-${number}`, group: { ...real.group, name: `#${number} ${real.group.name}` } };
  });
  const getProductList = { ...list, edges, pageInfo: { ...list.pageInfo, ...pageInfo } };
  await route.fulfill({ response, json: { data: { getProductList } } });
}

async function scrollThrough({ app, page }: Visit) {
  await page.route(`**${GRAPHQL_PATH}`, serveLongList);
  await app.openShop();
  await searchFor(app, KEYWORD);
  await app.byId('viewProductCell').getByTestId('txtPriceFinal').first().waitFor();

  const mountedAfter = async (product: number) => {
    await page.waitForFunction(
      (wanted) => {
        const list = document.querySelector('[data-testid="listProducts"]');
        const numbers = [...(list?.textContent ?? '').matchAll(/#(\d+)/g)].map(([, number]) => Number(number));
        list?.scrollBy(0, 300);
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
