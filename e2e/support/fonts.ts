/*
 * Enlarges the page's text and finds what no longer fits. Styles reach the page as inserted rules
 * and as inline styles, so the first function scales both, and the second then measures the
 * laid-out elements and returns the texts of those that overflow.
 */
import type { App } from './App';

/**
 * Plays the phone's font size. React Native enlarges every text and its lines by it, which react-native-web does not.
 * Call it before the application starts.
 */
export async function enlargeFonts({ page }: App, factor: number): Promise<void> {
  await page.addInitScript((scale) => {
    const { insertRule } = CSSStyleSheet.prototype;
    CSSStyleSheet.prototype.insertRule = function (rule, index) {
      // With a scale of 1.5, "font-size:14px" goes in as "font-size:21px".
      const enlarged = rule.replace(
        /(font-size|line-height):([\d.]+)px/g,
        (_, name, px) => `${name}:${px * scale}px`,
      );
      return insertRule.call(this, enlarged, index);
    };

    // Remembers the sizes written here, because each write wakes the observer again. At 1.5, 10px
    // becomes 15px, and the next pass sees its own 15px and leaves it; without this the text would
    // grow without end.
    const done = new WeakMap<HTMLElement, Record<string, string>>();
    function enlarge(element: HTMLElement) {
      const sizes = done.get(element) ?? {};
      done.set(element, sizes);
      for (const name of ['fontSize', 'lineHeight'] as const) {
        const size = element.style[name];
        if (size.endsWith('px') && size !== sizes[name]) {
          element.style[name] = `${Number.parseFloat(size) * scale}px`;
          // Read back from the element, since the browser may spell the number differently from
          // the string assigned.
          sizes[name] = element.style[name];
        }
      }
    }
    new MutationObserver(() => {
      for (const element of document.querySelectorAll<HTMLElement>('[style]')) enlarge(element);
    }).observe(document, { subtree: true, childList: true, attributeFilter: ['style'] });
  }, factor);
}

/** What is cut off, or leaves the screen or its button. Rows that scroll sideways are left out. */
export const cutOff = ({ page }: App, selector: string): Promise<string[]> =>
  page.evaluate((wanted) => {
    const scrollsSideways = (element: Element | null): boolean =>
      element !== null &&
      ((/auto|scroll/.test(getComputedStyle(element).overflowX) &&
        element.scrollWidth > element.clientWidth) ||
        scrollsSideways(element.parentElement));
    return [...document.querySelectorAll<HTMLElement>(wanted)]
      .filter((element) => {
        // The search starts at the parent, so an element that itself scrolls sideways is still
        // measured.
        if (element.closest('[aria-hidden="true"]') || scrollsSideways(element.parentElement)) return false;
        const box = element.getBoundingClientRect();
        const frame = (
          element.parentElement?.closest('[role="button"], [role="radio"], button') ?? document.body
        ).getBoundingClientRect();
        // One pixel of tolerance absorbs rounding: a content width of 101 in 100 passes, 102 is
        // reported. Height is compared by size alone, so lying further down the page is no fault.
        return (
          element.scrollWidth > element.clientWidth + 1 ||
          box.left < frame.left - 1 ||
          box.right > frame.right + 1 ||
          box.height > frame.height + 1
        );
      })
      .map((element) => element.textContent);
  }, selector);
