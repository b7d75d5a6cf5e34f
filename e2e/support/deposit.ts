import { DEMO_PIN } from '@sandbox/shop/deposit/pin';
import type { App } from './App';
import { expect } from './test';

/** Types six digits as soon as the cells are empty and have the keyboard. */
export async function enterPin(app: App, digits = DEMO_PIN): Promise<void> {
  const cells = app.byId('textInput');
  await expect(cells).toHaveValue('');
  await expect(cells).toBeFocused();
  await app.page.keyboard.type(digits);
}
