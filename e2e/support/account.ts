import { expect } from '@playwright/test';
import type { Sandbox } from '@sandbox/Sandbox';
import type { App } from './App';

/** Waits for the message that the shop sends to that address or number, the first unless `nth` says otherwise. */
export async function messageTo(sandbox: Sandbox, to: string, nth = 1) {
  const received = () => sandbox.shop.outbox.filter((message) => message.to === to);
  await expect.poll(() => received().length).toBe(nth);
  const { code = '', link = '' } = received().at(-1) ?? {};
  return { code, link };
}

/** Types the code that was sent there into the phone verification screen. */
export async function enterOneTimeCode(app: App, sandbox: Sandbox, to: string, nth = 1): Promise<void> {
  const { code } = await messageTo(sandbox, to, nth);
  await expect(app.byId('loadingFull')).toBeHidden();
  await app.byId('textInput').fill(code);
}

export const button = (app: App, name: string) => app.byRole('button', { name, exact: true });

/** Presses again if the PIN's row, which comes late, moved the link from under the press. */
async function confirmLogout(app: App): Promise<void> {
  await expect(async () => {
    if (await button(app, 'Keluar').isVisible()) return;
    await app.byText('Log out').click({ timeout: 2000 });
    await expect(button(app, 'Keluar')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await button(app, 'Keluar').click();
}

/** From the account tab to the login screen. */
export async function logOut(app: App): Promise<void> {
  await confirmLogout(app);
  await app.expectRoute('LoginScreen');
}

/** Presses the message dialog's main button, which acts a moment later. */
export async function dismissDialog(app: App): Promise<void> {
  await app.byId('btnPositive').click();
  await expect(app.byId('messageDialog')).toBeHidden();
}
