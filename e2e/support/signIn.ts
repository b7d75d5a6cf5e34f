import { DEMO_MEMBERS, type MemberKey } from '@sandbox/shop/members';
import type { App } from './App';

/** A visitor's way to the login screen. */
export async function openLogin(app: App): Promise<void> {
  await app.openTab('AKUN');
  await app.expectRoute('LoginScreen');
}

/** Fills in and sends the login screen's form, which must be showing. */
export async function submitSignIn(app: App, key: MemberKey = 'verified', password?: string): Promise<void> {
  const member = DEMO_MEMBERS.find((each) => each.key === key);
  await app.byId('txtEmail').fill(member?.email ?? '');
  await app.byId('txtPassword').fill(password ?? member?.password ?? '');
  await app.byId('btnSignIn').click();
}

/** The page in the web view on top. */
export const webPage = (app: App) => app.byId('webView').contentFrame();

export const signedInEmail = async (app: App) => (await app.slice('login')).payload.data?.user?.email;
