/** A drawn element. The tree holds components as well as the native elements that they draw. */
export interface TestNode {
  type: unknown;
  props: Record<string, unknown>;
  children?: TestNode | string | readonly (TestNode | string)[] | null;
}

/** A node, or a render result whose container holds the screen. */
export type TestTree = TestNode | { container: TestNode };

/** What a test runner lends the kit, which is bundled with the app and so imports no test library. */
interface TestRunner {
  /** Throws unless the two are identical. */
  assertSame(actual: unknown, expected: unknown): void;
  /** The screen is redrawn by the time an event returns. */
  press(node: TestNode): void;
  changeText(node: TestNode, text: string): void;
  log(label: string, details: object): void;
}

let installed: TestRunner | undefined;

export function installTestRunner(lent: TestRunner): void {
  installed = lent;
}

export function runner(): TestRunner {
  if (!installed) throw new Error('Validators run only under a test runner');
  return installed;
}
