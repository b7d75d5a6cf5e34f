import type { Sandbox } from '@sandbox/Sandbox';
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

/** On the set-up screen, once it has asked for a code. */
export async function createPin(app: App, sandbox: Sandbox, digits: string): Promise<void> {
  await app.byId('btnOk').click();
  await enterPin(app, sandbox.shop.outbox.at(-1)?.code);
  await enterPin(app, digits);
  await enterPin(app, digits);
  await expect(app.byText('PIN Deposit Berhasil Dibuat')).toBeVisible();
}

export const BANK_ACCOUNT = { owner: 'Budi Santoso', number: '7770001234' };

/** Fills in and confirms the withdrawal sheet, which must be showing. */
export async function confirmWithdrawal(app: App): Promise<void> {
  await app.byId('inputBankAccountOwner').pressSequentially(BANK_ACCOUNT.owner);
  await app.byId('btnSelectBank').click();
  await app.byId('btnItem1').click();
  await expect(app.byId('inputBankList')).toHaveValue('Mandiri');
  await app.byId('inputBankAccountNumber').pressSequentially(BANK_ACCOUNT.number);
  await app.byId('btnConfirmWithdraw').click();
}
