import { test as base, expect } from '@playwright/test';
import type { Sandbox } from '@sandbox/Sandbox';
import { type RunningSandbox, startSandbox } from '@sandbox/server';
import { App } from './App';
import { WEB_ROOT } from './globalSetup';

// Chromium writes this for every refused or dropped request, which many journeys bring about on purpose.
const NETWORK_NOTICE = /^Failed to load resource/;
// In a page that is used again, Playwright's clock may go a moment before the scripts that set it.
const CLOCK_LEFTOVER = "reading 'controller'";
// Mock mode points the REST client at an address that leads nowhere.
const STRAY_CALL = /^\w+ \/app\/mock\//;

export const test = base.extend<{ sandbox: Sandbox; app: App }, { webRoot: string; server: RunningSandbox }>({
  webRoot: [WEB_ROOT, { scope: 'worker' }],

  server: [
    async ({ webRoot }, use) => {
      const server = await startSandbox({ webRoot });
      await use(server);
      await server.stop();
    },
    { scope: 'worker' },
  ],

  sandbox: async ({ server: { sandbox } }, use) => {
    sandbox.reset();
    await use(sandbox);
  },

  app: async ({ page, sandbox }, use) => {
    const errors: string[] = [];
    page.on('pageerror', ({ message, stack = message }) => {
      if (!message.includes(CLOCK_LEFTOVER)) errors.push(stack);
    });
    page.on('console', (message) => {
      if (message.type() === 'error' && !NETWORK_NOTICE.test(message.text())) errors.push(message.text());
    });
    await use(new App(page, sandbox));
    expect(errors, 'uncaught errors and console errors').toEqual([]);
    const unserved = sandbox.calls().filter(({ isUnserved, name }) => isUnserved && !STRAY_CALL.test(name));
    expect([...new Set(unserved.map(({ name }) => name))], 'requests that nothing serves').toEqual([]);
  },
});

export { expect };
