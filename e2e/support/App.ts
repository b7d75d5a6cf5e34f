import { randomUUID } from 'node:crypto';
import { expect, type FrameLocator, type Locator, type Page } from '@playwright/test';
import type { Action } from '@reduxjs/toolkit';
import type { Sandbox } from '@sandbox/Sandbox';
import type { RootState } from '@/core/store/RootState';
import type { Destination, RouteName, TabName } from '@/navigation/routes';
import type { VirtualDevice, VirtualDeviceOptions } from '@/platform/virtual-device/types';
import { SEED_KEY, type Seed } from './driver';
import { type ShopVisit, seedFor } from './seed';

type DeviceAction = Exclude<keyof VirtualDevice, 'options' | 'records'>;

/** The application in the browser, and the virtual phone around it. */
export class App {
  constructor(
    readonly page: Page,
    private readonly sandbox: Sandbox,
    /** Where the locators look: the page itself, or the frame that shows the application. */
    private readonly screen: Page | FrameLocator = page,
  ) {}

  /** Starts the application, or starts it anew. Its storage and the phone's earlier options stay. */
  async launch(options: Partial<VirtualDeviceOptions> = {}, seed?: Seed): Promise<void> {
    await this.page.goto(`${this.sandbox.origin}/control`);
    await this.page.evaluate(
      ({ changes, seedKey, seedText }) => {
        const earlier = JSON.parse(localStorage.getItem('virtualDevice') ?? '{}');
        localStorage.setItem('virtualDevice', JSON.stringify({ ...earlier, ...changes }));
        sessionStorage.setItem(seedKey, seedText);
      },
      { changes: options, seedKey: SEED_KEY, seedText: seed ? JSON.stringify(seed) : '' },
    );
    await this.page.goto(`${this.sandbox.origin}/app/`);
  }

  /** Starts at the tabs, as a customer who has been here before. */
  async openShop(visit: ShopVisit = {}): Promise<void> {
    await this.launch(visit.device, seedFor(this.sandbox.shop, visit));
    await this.page.waitForFunction(() => window.driver.leaveSplash());
  }

  /** Starts anew with what the application has stored, and goes on to the tabs. */
  async restart(options?: Partial<VirtualDeviceOptions>): Promise<void> {
    await this.launch(options);
    await this.page.waitForFunction(() => window.driver.leaveSplash());
  }

  /** Opens a route without the screens that lead to it. A parameter that is a function runs in the test. */
  async openRoute(...[name, params]: Destination): Promise<void> {
    const values: Record<string, unknown> = {};
    const callbacks: Record<string, string> = {};
    for (const [key, value] of Object.entries(params ?? {})) {
      if (typeof value === 'function') {
        const globalName = randomUUID();
        await this.page.exposeFunction(globalName, value);
        callbacks[key] = globalName;
      } else values[key] = value;
    }
    await this.page.evaluate(
      (route) => {
        for (const [key, globalName] of Object.entries(route.callbacks)) {
          route.values[key] = Reflect.get(window, globalName);
        }
        window.driver.openRoute(route.name, route.values);
      },
      { name, values, callbacks },
    );
  }

  /** Presses a tab, and again if the tab bar took the press for a double one. */
  async openTab(name: TabName): Promise<void> {
    const before = await this.currentRoute();
    const tab = this.byId(`btnTab${name}`);
    await tab.click();
    if (before === name) return;
    await expect(async () => {
      if ((await this.currentRoute()) !== before) return;
      // The last press may still take effect, and open a screen that covers the tab.
      await tab.click({ timeout: 2000 });
      expect(await this.currentRoute()).not.toBe(before);
    }).toPass({ intervals: [200] });
  }

  /** Waits until that route or tab is the one on top. */
  async expectRoute(name: RouteName): Promise<void> {
    await expect.poll(() => this.currentRoute()).toBe(name);
  }

  /** The names of the root stack's routes, from the bottom. */
  async stack(): Promise<string[]> {
    return (await this.slice('nav')).routes.map(({ routeName }) => routeName);
  }

  /** The root stack's top route, with its parameters. */
  async topRoute() {
    return (await this.slice('nav')).routes.at(-1);
  }

  private currentRoute() {
    return this.page.evaluate(() => window.driver.currentRoute());
  }

  /** A value of the sealed storage, in the clear. */
  stored(key: string): Promise<string | null> {
    return this.page.evaluate((name) => window.driver.stored(name), key);
  }

  /** A slice of the store, without any functions in it. */
  async slice<Key extends keyof RootState>(key: Key): Promise<RootState[Key]> {
    const name: keyof RootState = key;
    return JSON.parse(
      await this.page.evaluate((slice) => JSON.stringify(window.driver.state()[slice]), name),
    );
  }

  /** Leaves in the store what an earlier screen would have. */
  dispatch<Sent extends Action>(action: Sent): Promise<void> {
    return this.page.evaluate(
      (text) => void window.driver.dispatch(JSON.parse(text)),
      JSON.stringify(action),
    );
  }

  byId(testId: string | RegExp): Locator {
    return this.inView(this.screen.getByTestId(testId));
  }

  /** A text matches whole; use a pattern for a part. */
  byText(text: string | RegExp): Locator {
    return this.inView(this.screen.getByText(text, { exact: true }));
  }

  byLabel(label: string | RegExp): Locator {
    return this.inView(this.screen.getByLabel(label, { exact: true }));
  }

  byPlaceholder(placeholder: string | RegExp): Locator {
    return this.inView(this.screen.getByPlaceholder(placeholder, { exact: true }));
  }

  byRole(...query: Parameters<Page['getByRole']>): Locator {
    return this.inView(this.screen.getByRole(...query));
  }

  /** Covered screens and tabs stay mounted, with the same ids and texts as the top one. */
  inView(locator: Locator): Locator {
    return locator.and(this.screen.locator(':not([aria-hidden="true"] *)')).filter({ visible: true });
  }

  /** Presses a toast's label. The toast soon goes, so this does not wait until it stands still. */
  pressToast(): Promise<void> {
    return this.byId('btnLabel').click({ force: true });
  }

  /** Does something to the phone: `app.device('pressBack')`, `app.device('scanQr', text)`. */
  device<Name extends DeviceAction>(action: Name, ...args: Parameters<VirtualDevice[Name]>) {
    return this.page.evaluate(
      ({ name, values }) => Reflect.apply(window.virtualDevice[name], undefined, values),
      { name: action as DeviceAction, values: args as unknown[] },
    );
  }

  /** Cuts the connection, and closes the alert that the home raises over any screen. */
  async goOffline(): Promise<void> {
    await this.device('setOnline', false);
    const alert = this.byId('alertDialog');
    await alert.getByText('OK', { exact: true }).click();
    await expect(alert).toBeHidden();
  }

  /** What has left the application since it started. Wait for an entry with `expect.poll`. */
  records(): Promise<VirtualDevice['records']> {
    return this.page.evaluate(() => JSON.parse(JSON.stringify(window.virtualDevice.records)));
  }
}
