import { getComponent } from './finders';
import { KINDS } from './kinds';
import { runner, type TestNode, type TestTree } from './runner';
import type { TestType, TestValidator } from './TestValidator';

/** Checks and operates the component of one key or, given a member id, that member of the key's list. */
export interface TestComponent {
  /** @returns the component, when it is there */
  isValid(tree: TestTree, validator?: TestValidator): TestNode | undefined;
  isValidWithId(id: string, tree: TestTree, validator?: TestValidator): TestNode | undefined;
  press(tree: TestTree): void;
  pressWithId(id: string, tree: TestTree): void;
  change(tree: TestTree, text?: string): void;
  changeWithId(id: string, tree: TestTree, text?: string): void;
}

/** An action that the kind lacks, such as a press on a text, throws. */
export function createTestComponent(key: string, type: TestType): TestComponent {
  const kind = KINDS[type];

  function isValidWithId(id: string, tree: TestTree, validator?: TestValidator) {
    const { assertSame, log } = runner();
    const node = getComponent(tree, key + id);
    try {
      assertSame(Boolean(node), Boolean(validator?.isVisible));
      const comparisons = node && validator ? kind.compare(node, validator, { tree, key }) : [];
      for (const [actual, expected] of comparisons) assertSame(actual, expected);
    } catch (failure) {
      // The assertion's own message does not say which component it was about.
      log(kind.logLabel, { id: key + id, validator });
      throw failure;
    }
    return node;
  }

  function operate(name: 'press' | 'change', id: string, tree: TestTree, text = '') {
    const action = kind[name];
    const node = getComponent(tree, key + id);
    if (!action) throw new Error(`"${key}" takes no ${name}`);
    if (!node) throw new Error(`"${key + id}" is not on the screen`);
    action(node, text);
  }

  return {
    isValid: (tree, validator) => isValidWithId('', tree, validator),
    isValidWithId,
    press: (tree) => operate('press', '', tree),
    pressWithId: (id, tree) => operate('press', id, tree),
    change: (tree, text) => operate('change', '', tree, text),
    changeWithId: (id, tree, text) => operate('change', id, tree, text),
  };
}
