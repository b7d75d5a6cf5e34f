import { createContext, runInContext } from 'node:vm';
import { FRAME_MS } from './device';

/** The globals that Hermes has too. Every other one of V8's is removed, whichever Node this is. */
const GLOBALS = `globalThis undefined NaN Infinity eval isNaN isFinite parseInt parseFloat escape unescape
  encodeURI encodeURIComponent decodeURI decodeURIComponent Object Function Array String Number Boolean Symbol
  BigInt Date RegExp JSON Math Intl Promise Proxy Reflect Map Set WeakMap WeakSet WeakRef Error AggregateError
  EvalError RangeError ReferenceError SyntaxError TypeError URIError ArrayBuffer DataView Int8Array Int16Array
  Int32Array Uint8Array Uint8ClampedArray Uint16Array Uint32Array Float32Array Float64Array BigInt64Array
  BigUint64Array`.split(/\s+/);

/** What V8 has on those and Hermes lacks. When in doubt, a name is listed. */
const LACKING = {
  Array: 'fromAsync',
  'Array.prototype': 'toSorted',
  'ArrayBuffer.prototype': 'resize transfer transferToFixedLength',
  Error: 'isError',
  Intl: 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter supportedValuesOf',
  Map: 'groupBy',
  Object: 'groupBy',
  Promise: 'try',
  RegExp: 'escape',
  'Set.prototype': 'union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom',
  'String.prototype': 'isWellFormed toWellFormed',
  Uint8Array: 'fromBase64 fromHex',
  'Uint8Array.prototype': 'toBase64 toHex',
  'Uint8Array.prototype.__proto__': 'toReversed toSorted with',
  '[].keys().__proto__.__proto__': 'map filter take drop flatMap reduce toArray forEach some every find',
};

type Task = (...args: unknown[]) => unknown;

/** A script engine with what Hermes and React Native's C++ give a bundle before its first line. */
export class Engine {
  private readonly context = createContext();
  readonly global: Record<string, unknown> = this.run('globalThis');
  private isStopped = false;

  constructor() {
    for (const [owner, names] of Object.entries(LACKING)) {
      for (const name of names.split(' ')) this.run(`delete ${owner}.${name}`);
    }
    for (const name of Object.getOwnPropertyNames(this.global)) {
      if (!GLOBALS.includes(name)) this.run(`delete globalThis.${name}`);
    }
    // The bundle's `instanceof` knows only its own.
    const Bytes = this.run<Uint8ArrayConstructor>('Uint8Array');
    // A phone's timers are numbers, without `unref`.
    const timer =
      (start: typeof setTimeout | typeof setInterval) =>
      (task: Task, ms = 0, ...args: unknown[]) =>
        Number(start(() => this.isStopped || task(...args), ms));
    Object.assign(this.global, {
      setTimeout: timer(setTimeout),
      setInterval: timer(setInterval),
      requestAnimationFrame: (task: Task) => timer(setTimeout)(() => task(performance.now()), FRAME_MS),
      clearTimeout,
      clearInterval,
      cancelAnimationFrame: clearTimeout,
      atob,
      btoa,
      TextEncoder: class {
        encode = (text = '') => new Bytes(Buffer.from(text));
      },
      HermesInternal: {
        hasPromise: () => true,
        // Node reports a rejection that nobody handles.
        enablePromiseRejectionTracker() {},
        getRuntimeProperties: () => ({}),
      },
      nativePerformanceNow: () => performance.now(),
      nativeRuntimeScheduler: scheduler,
    });
  }

  run<Result>(code: string, filename?: string): Result {
    return runInContext(code, this.context, { filename });
  }

  /** No timer fires from here on. */
  stop(): void {
    this.isStopped = true;
  }
}

// React's work runs in the order of its coming, and is never interrupted.
const scheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_scheduleCallback: (_priority: number, task: Task) =>
    setImmediate(() => {
      let next: unknown = task;
      while (typeof next === 'function') next = next(false);
    }),
  unstable_cancelCallback: clearImmediate,
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_now: () => performance.now(),
};
