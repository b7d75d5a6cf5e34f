import type { Locator, Page } from '@playwright/test';
import type { VirtualDevice, VirtualDeviceOptions } from '@/platform/virtual-device/types';

type DeviceAction = Exclude<keyof VirtualDevice, 'options' | 'records'>;

/** The application in the browser, and the virtual phone around it. */
export class App {
  constructor(
    readonly page: Page,
    private readonly origin: string,
  ) {}

  /** Starts the application, or starts it anew. Its storage and the phone's earlier options stay. */
  async launch(options: Partial<VirtualDeviceOptions> = {}): Promise<void> {
    await this.page.goto(`${this.origin}/control`);
    await this.page.evaluate((changes) => {
      const earlier = JSON.parse(localStorage.getItem('virtualDevice') ?? '{}');
      localStorage.setItem('virtualDevice', JSON.stringify({ ...earlier, ...changes }));
    }, options);
    await this.page.goto(`${this.origin}/app/`);
  }

  byId(testId: string | RegExp): Locator {
    return this.inView(this.page.getByTestId(testId));
  }

  /** A text matches whole; use a pattern for a part. */
  byText(text: string | RegExp): Locator {
    return this.inView(this.page.getByText(text, { exact: true }));
  }

  byLabel(label: string | RegExp): Locator {
    return this.inView(this.page.getByLabel(label, { exact: true }));
  }

  byPlaceholder(placeholder: string | RegExp): Locator {
    return this.inView(this.page.getByPlaceholder(placeholder, { exact: true }));
  }

  /** Covered screens and tabs stay mounted, with the same ids and texts as the top one. */
  inView(locator: Locator): Locator {
    return locator.and(this.page.locator(':not([aria-hidden="true"] *)')).filter({ visible: true });
  }

  /** Does something to the phone: `app.device('pressBack')`, `app.device('scanQr', text)`. */
  device<Action extends DeviceAction>(action: Action, ...args: Parameters<VirtualDevice[Action]>) {
    return this.page.evaluate(
      ({ name, values }) => Reflect.apply(window.virtualDevice[name], undefined, values),
      { name: action as DeviceAction, values: args as unknown[] },
    );
  }

  /** What has left the application since it started. Wait for an entry with `expect.poll`. */
  records(): Promise<VirtualDevice['records']> {
    return this.page.evaluate(() => JSON.parse(JSON.stringify(window.virtualDevice.records)));
  }
}
