// Listens where React's developer tools would, which a production build allows too.

interface Fiber {
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  flags: number;
  memoizedProps: unknown;
  stateNode: unknown;
}

const PERFORMED_WORK = 1;
// Every kind of product card draws its price itself, so the price stands for the card.
const ROWS = '[data-testid="txtPriceFinal"], [data-testid="viewCartLine"], [data-testid="btnSuggestion"]';

let components = 0;
/**
 * The markup of the rows at `start`. Comparing by look rather than by element also catches a row
 * that was thrown away and built again just the same.
 */
let looks = new Set<string>();
const redrawn = new Set<Element>();

function inspect(first: Fiber | null) {
  for (let fiber = first; fiber; fiber = fiber.sibling) {
    const { alternate: before, stateNode } = fiber;
    if (fiber.flags & PERFORMED_WORK) components++;
    // A new props object means that React rendered this element again, even if no attribute
    // changed. A fiber without an alternate has just been mounted and counts too.
    if (stateNode instanceof Element && fiber.memoizedProps !== before?.memoizedProps) {
      const row = stateNode.closest(ROWS);
      if (row) redrawn.add(row);
    }
    // React keeps the same child when it skips a subtree, so nothing below has run and old flags
    // there must not be counted again.
    if (fiber.child !== before?.child) inspect(fiber.child);
  }
}

const redraws = {
  start() {
    components = 0;
    redrawn.clear();
    looks = new Set([...document.querySelectorAll(ROWS)].map((row) => row.outerHTML));
  },
  read: () => ({
    components,
    mounted: document.querySelectorAll(ROWS).length,
    needless: [...redrawn].filter((row) => looks.has(row.outerHTML)).length,
  }),
};

declare global {
  interface Window {
    redraws: typeof redraws;
  }
}
Object.assign(window, {
  redraws,
  __REACT_DEVTOOLS_GLOBAL_HOOK__: {
    supportsFiber: true,
    // React keeps the returned number as its renderer's id and passes it to the hook at each
    // commit.
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => inspect(root.current),
  },
});

export {};
