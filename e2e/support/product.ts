import type { App } from './App';
import { expect } from './test';

/** From the home: searches for a SKU's code and opens the card that is found. */
export async function findProduct(app: App, idSku: string): Promise<void> {
  await app.byId('btnHomeSearch').click();
  await app.byId('txtSearch').fill(idSku);
  await app.byId('txtSearch').press('Enter');
  await app.expectRoute('ProductListScreen2');
  await app.byId('viewProductCell').getByTestId('txtName').click();
  await expect(app.byId('viewInfoSku')).toContainText(idSku);
}
