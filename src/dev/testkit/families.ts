/*
 * Makes the components and expectations from which screen records are written. `family` builds
 * three functions for one kind, and the exports below name them kind by kind. The list maker gets
 * its members' validator from the single one, so both start from the same defaults in `KINDS`.
 */
import { KINDS } from './kinds';
import type { TestTree } from './runner';
import { createTestComponent } from './TestComponent';
import { TestType, type TestValidator, type TestValidatorList, type TestValidators } from './TestValidator';

/** The makers of a kind's component, of one validator with its defaults, and of a list of them. */
function family(type: TestType) {
  const component = (key: string) => createTestComponent(key, type);
  // Later spreads win: the given fields override the kind's defaults, which is why a text
  // validator without fields expects a visible '-'.
  const single = (fields: TestValidator = {}): TestValidator => ({
    type,
    isVisible: true,
    ...KINDS[type].defaults,
    ...fields,
  });
  const list = (_list: object = {}, member: TestValidator = {}): TestValidatorList => ({
    data: [],
    // Ignores the item, so every member starts out alike.
    validator: () => single({ ...member, testID: '' }),
  });
  // As a tuple, it gives each destructured name its own type. The exports rely on this order.
  return [component, single, list] as const;
}

export const [createTestButton, createTestButtonValidator, createTestButtonValidators] = family(
  TestType.BUTTON,
);
export const [createTestCheckbox, createTestCheckboxValidator, createTestCheckboxValidators] = family(
  TestType.CHECKBOX,
);
export const [createTestImage, createTestImageValidator, createTestImageValidators] = family(TestType.IMAGE);
export const [createTestInput, createTestInputValidator, createTestInputValidators] = family(TestType.INPUT);
export const [createTestText, createTestTextValidator, createTestTextValidators] = family(TestType.TEXT);
export const [createTestView, createTestViewValidator, createTestViewValidators] = family(TestType.VIEW);

/**
 * Checks one component without a registered record. A mismatch throws, and the result is the node
 * found, not a boolean.
 */
export const _isTestImageValid = (tree: TestTree, testID: string, validator: TestValidator) =>
  createTestImage(testID).isValid(tree, validator);

export const _isTestTextValid = (tree: TestTree, testID: string, validator: TestValidator) =>
  createTestText(testID).isValid(tree, validator);

/** Spread into a screen's record, it expects no toast unless a validator says otherwise. */
export const createTestAlertMessageGeneralValidator = (): TestValidators => ({
  alertMessage: createTestViewValidator({
    isVisible: false,
    children: {
      imgIcon: createTestImageValidator(),
      txtMessage: createTestTextValidator(),
      btnLabel: createTestButtonValidator(),
    },
  }),
});

/** A text validator under each of these test ids. */
export const createTestTexts = (...testIDs: string[]): TestValidators =>
  Object.fromEntries(testIDs.map((testID) => [testID, createTestTextValidator()]));
