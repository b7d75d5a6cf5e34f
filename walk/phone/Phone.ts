import { readFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import { loadYoga } from 'yoga-layout/load';
import { Display, ROOT_TAG } from './Display';
import type { Storage, System } from './device';
import { Engine } from './Engine';
import { createExpo } from './expoModules';
import { libraryModules } from './libraryModules';
import { createNetwork } from './network';
import { reactNativeModules } from './reactNativeModules';
import { textOf, type View } from './View';

interface Options {
  os: System;
  /** The path of the bundle. */
  script: string;
  sandboxUrl: string;
  fail(problem: unknown): void;
}

const CONSOLE_ERROR = 3;
// Patience is counted in looks, not by the clock, so that a machine which gives the app less time waits longer.
const LOOKS = 1500;
const PAUSE_MS = 20;
// The customer is in no hurry, and a finger that taps twice in a second is taken for a double tap.
const TAP_PAUSE_MS = 1000;

const isText = (view: View) => view.type === 'RCTText';
const isDisabled = ({ props }: View) => Object(props.accessibilityState).disabled === true;

/** A release bundle at work, and a customer's hands on it. A view is named by its test id or its whole text. */
export class Phone {
  readonly storage: Storage = { disk: new Map(), keychain: new Map(), topics: new Set() };
  private touchTime = 0;
  private app?: { engine: Engine; display: Display; isWaiting(): boolean };

  constructor(private readonly options: Options) {}

  /** Starts the app, or starts it anew with what it has stored. */
  async launch(): Promise<void> {
    const { os, script, sandboxUrl, fail } = this.options;
    const display = new Display(await loadYoga());
    const engine = new Engine();
    const callable = new Map<string, () => { emit(name: string, event: unknown): void }>();
    const network = createNetwork({
      os,
      sandboxUrl,
      fail,
      emit: (name, event) => callable.get('RCTDeviceEventEmitter')?.().emit(name, event),
    });
    this.app?.engine.stop();
    this.app = { engine, display, isWaiting: network.isWaiting };

    Object.assign(engine.global, {
      RN$Bridgeless: true,
      RN$handleException: fail,
      RN$registerCallableModule: callable.set.bind(callable),
      // The views that were written for the old renderer.
      RN$LegacyInterop_UIManager_getConstants: () => ({ RNCMaskedView: { NativeProps: {} } }),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
      __nativeComponentRegistry__hasComponent: () => true,
      nativeFabricUIManager: display.uiManager,
      nativeLoggingHook: (text: string, level: number) => level >= CONSOLE_ERROR && fail(text),
      nativeModuleProxy: {
        ...reactNativeModules(os),
        ...libraryModules(os, this.storage, fail),
        NativeDOMCxx: display.dom,
        Networking: network.Networking,
      },
      expo: createExpo(this.storage, network.ExpoFetchModule),
    });
    engine.run(readFileSync(script, 'utf8'), script);
    // The crash reporters would take these errors first, and pass them on late or never.
    engine.run('ErrorUtils.reportError = ErrorUtils.reportFatalError = RN$handleException');
    engine.run(
      `RN$AppRegistry.runApplication('main', { rootTag: ${ROOT_TAG}, initialProps: {}, fabric: true })`,
    );
  }

  /** Waits until the app is at rest and `find` has something. */
  async until<Found>(what: string, find: () => Found | undefined | false): Promise<Found> {
    for (let look = 0; look < LOOKS; look++) {
      await pause(PAUSE_MS);
      const found = this.isAtRest() && find();
      if (found) return found;
    }
    throw new Error(`Waited in vain for ${what}`);
  }

  /** Waits until that view is in front and enabled. */
  see(name: string): Promise<View> {
    const matches = (view: View) => view.props.testID === name || (isText(view) && textOf(view) === name);
    return this.until(`"${name}"`, () =>
      this.inFront().findLast((view) => matches(view) && !isDisabled(view)),
    );
  }

  async read(name: string): Promise<string> {
    return textOf(await this.see(name));
  }

  async tap(name: string): Promise<void> {
    const view = await this.see(name);
    this.touchTime += TAP_PAUSE_MS;
    const touch = { identifier: 0, target: view.tag, pageX: 0, pageY: 0, timestamp: this.touchTime };
    this.app?.display.send(view, 'topTouchStart', { ...touch, changedTouches: [touch], touches: [touch] });
    this.app?.display.send(view, 'topTouchEnd', { ...touch, changedTouches: [touch], touches: [] });
  }

  async type(name: string, text: string): Promise<void> {
    const field = await this.see(name);
    this.app?.display.send(field, 'topChange', { text, eventCount: 1 });
  }

  /** Presses the keyboard's return key. */
  async submit(name: string): Promise<void> {
    const field = await this.see(name);
    this.app?.display.send(field, 'topSubmitEditing', { text: textOf(field) });
  }

  /** The test ids and texts in front, for a failure's report. */
  describe(): string {
    const names = (view: View) => [view.props.testID, isText(view) && JSON.stringify(textOf(view))];
    return this.inFront().flatMap(names).filter(Boolean).join(' ');
  }

  private inFront() {
    return this.app?.display.inFront() ?? [];
  }

  /** React's work, mounting and the modules' answers all wait their turn as an immediate. */
  private isAtRest() {
    return !this.app?.isWaiting() && !process.getActiveResourcesInfo().includes('Immediate');
  }
}
