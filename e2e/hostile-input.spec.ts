import { signedInEmail, submitSignIn } from './support/signIn';
import { expect, test } from './support/test';

const SITE = 'https://www.torvakstore.com';
const SCRIPT = 'javascript:alert(1)';
const MARKUP = `"'</script><img src=x onerror=alert(1)>`;
const TRANSLATION = 'POST */page/deeplink';

for (const os of ['android', 'ios'] as const) {
  test(`on ${os} hostile links and translations run no script and open no account screen`, async ({
    app,
    page,
    sandbox,
  }) => {
    const scriptsRun: string[] = [];
    page.on('dialog', (dialog) => {
      scriptsRun.push(dialog.message());
      void dialog.dismiss();
    });
    await app.openShop({ member: 'verified', device: { os, launchPush: { data: { url: SCRIPT } } } });

    /** Ends when the home tab has opened the link's translation and forgotten it. */
    async function open(link: string) {
      const before = sandbox.calls(TRANSLATION).length;
      await app.device('openLink', link);
      await expect.poll(() => sandbox.calls(TRANSLATION)[before]?.status).toBe(200);
      await expect.poll(() => app.stored('deeplink')).toBeNull();
    }
    async function openAs(data: object) {
      sandbox.faults.add({ call: TRANSLATION, mode: 'answer', body: { data }, times: 1 });
      await open(`${SITE}/about`);
    }

    const lookAlikes = [
      'https://www-torvakstore.com/member/delete/a1',
      'https://torvakstore.com.evil.example/member/delete/a1',
      `https://evil.example/?${SITE}/member/delete/a1`,
    ];
    for (const link of [...lookAlikes, SCRIPT, 'file:///../../etc/hosts']) await open(link);
    await openAs({ type: 'outbound', url: 'intent://a#Intent;component=a/.B;end' });
    await openAs({ type: 'item', url: '', value: { id: { toString: 1 } } });
    expect(await app.stack()).toEqual(['TabBarScreen']);

    for (const type of ['webview', 'event']) {
      await openAs({ type, url: SCRIPT });
      await expect(app.byId(/^loading(Full|Modal)$/)).toBeHidden();
      await app.byId('btnTabBERANDA').or(app.byId('btnBack')).click();
      await app.expectRoute('BERANDA');
    }

    await open(`${SITE}/a/../search?key=${MARKUP}(%E0%A4%A&min=%&sort=${MARKUP}`);
    await expect(app.byText(/onerror=alert/).first()).toBeVisible();

    await app.device('openLink', `${SITE}/auth/password-recovery/../${MARKUP}%E0%A4%A`);
    await app.expectRoute('ResetPasswordScreen');

    await app.device('tapPush', { data: { url: `${sandbox.origin}/%zz/../help?q=${MARKUP}#${MARKUP}` } });
    await expect(app.byId('txtHeaderTitle')).toHaveText('Pusat Bantuan');

    expect(await app.records()).toMatchObject({ openedLinks: lookAlikes, downloads: [] });
    expect(scriptsRun).toEqual([]);
  });
}

test('with a damaged disk, or stored state of the wrong shape, the app starts signed out and works', async ({
  app,
  page,
  sandbox,
}) => {
  await app.openShop({ member: 'verified' });
  await page.goto(`${sandbox.origin}/control`);
  await page.evaluate(() => {
    for (const [key, sealed] of Object.entries<string>(localStorage)) {
      if (!key.startsWith('virtualDevice')) localStorage.setItem(key, sealed.slice(4));
    }
  });
  await app.launch();
  await app.byId('btnSkip').click();
  await app.byText('Lanjutkan').click();
  await app.expectRoute('BERANDA');
  expect(await signedInEmail(app)).toBeUndefined();

  const wrongShapes = JSON.stringify({ login: '{"payload":7}', cognitoSignIn: '[]', cart: 'null' });
  for (const state of ['{"login":', wrongShapes]) {
    const storage = { primary: state, deeplinkData: '{"type":' };
    await app.openShop({ member: 'verified', storage });
    await app.openTab('AKUN');
    await app.expectRoute('LoginScreen');
  }
  await app.byId('btnSignInView').click();
  await submitSignIn(app);
  await expect.poll(() => signedInEmail(app)).toBeTruthy();
});
