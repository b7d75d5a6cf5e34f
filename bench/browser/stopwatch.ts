const PATIENCE_MS = 30_000;
const SPLASH_MS = 2000;

// At any lower priority, the work that the screen has put off until after this frame would be counted with it.
const afterPaint = () =>
  new Promise<number>((resolve) =>
    requestAnimationFrame(() =>
      resolve(scheduler.postTask(() => performance.now(), { priority: 'user-blocking' })),
    ),
  );

/** When a new element that fits the selector has been painted. Covered screens keep their old ones. */
function whenDrawn(selector: string): Promise<number> {
  const old = new Set(document.querySelectorAll(selector));
  return new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error(`${selector} was never drawn`)), PATIENCE_MS);
    const observer = new MutationObserver(() => {
      if ([...document.querySelectorAll(selector)].every((element) => old.has(element))) return;
      observer.disconnect();
      resolve(afterPaint());
    });
    observer.observe(document, { childList: true, subtree: true });
  });
}

/** When the splash screen's wait is due to end. It is the first timer of that length. */
const waitEnd = new Promise<number>((resolve) => {
  window.setTimeout = new Proxy(window.setTimeout, {
    apply(schedule, _window, args) {
      if (args[1] === SPLASH_MS) resolve(performance.now() + SPLASH_MS);
      return Reflect.apply(schedule, window, args);
    },
  });
});

const stopwatch = {
  /** Milliseconds, for the start or for the tap that was awaited last. */
  elapsed: whenDrawn('#root [data-testid="viewBannerItem"], #root [data-testid="txtBare"]'),

  async aroundSplash() {
    const [drawn, waited] = await Promise.all([stopwatch.elapsed, waitEnd]);
    return { afterWait: drawn - waited, lessWait: drawn - SPLASH_MS };
  },

  awaitTap(content: string) {
    const tapped = new Promise<number>((resolve) =>
      addEventListener('click', ({ timeStamp }) => resolve(timeStamp), { capture: true, once: true }),
    );
    stopwatch.elapsed = Promise.all([tapped, whenDrawn(content)]).then(([from, to]) => to - from);
  },
};

declare global {
  interface Window {
    stopwatch: typeof stopwatch;
  }
}
window.stopwatch = stopwatch;

export {};
