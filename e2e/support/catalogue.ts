import type { Sandbox } from '@sandbox/Sandbox';
import type { App } from './App';

/** From the home or from a list. */
export async function searchFor(app: App, keyword: string): Promise<void> {
  await app.byId(/^btn(Home|Plp)Search$/).click();
  await app.byId('txtSearch').fill(keyword);
  await app.byId('txtSearch').press('Enter');
  await app.expectRoute('ProductListScreen2');
}

/** The variables that the list screen has sent. The home, which lies underneath, asks for lists too. */
export const listRequests = (sandbox: Sandbox) =>
  sandbox
    .calls('GetProductList')
    .map(({ body }) => body)
    .filter((body) => 'isShowMainFilter' in body);

export const lastListRequest = (sandbox: Sandbox) => listRequests(sandbox).at(-1);
