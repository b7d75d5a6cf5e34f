/*
 * Holds, for each kind of component, the defaults of its validators, the values to compare and the
 * actions it takes. `createTestComponent` picks a kind from here, asserts its pairs one by one and
 * throws when an action is missing. The actual values come from the readers and finders.
 */
import { NO_IMAGE } from '@/config/constants';
import { Images } from '@/theme/Images';
import { getComponent, getComponents } from './finders';
import {
  getButtonDisabled,
  getImageSource,
  getInputTextValue,
  getSkyButtonText,
  getTextValue,
} from './readers';
import { runner, type TestNode, type TestTree } from './runner';
import { TestType, type TestValidator } from './TestValidator';

/**
 * Returned as data so that the caller asserts and logs in one place.
 */
type Comparison = [actual: unknown, expected: unknown];

/** What sets one family of validators apart from the others. */
interface Kind {
  logLabel: string;
  defaults: TestValidator;
  compare(node: TestNode, expected: TestValidator, search: { tree: TestTree; key: string }): Comparison[];
  press?(node: TestNode): void;
  change?(node: TestNode, text: string): void;
}

/**
 * A disabled component is left alone without an error, so a test sees no change rather than a
 * failure.
 */
function pressUnlessDisabled(node: TestNode) {
  if (!getButtonDisabled(node)) runner().press(node);
}

export const KINDS: Record<TestType, Kind> = {
  [TestType.BUTTON]: {
    logLabel: 'Test Button',
    defaults: { disabled: false },
    // `text` has no default, so a validator that leaves it out expects a button without a label.
    compare: (node, { disabled, text }) => [
      [getButtonDisabled(node), disabled],
      [getSkyButtonText(node), text],
    ],
    press: pressUnlessDisabled,
  },
  [TestType.CHECKBOX]: {
    logLabel: 'Test Checkbox',
    defaults: { disabled: false, checked: false, label: '' },
    compare(node, { disabled, checked, label }) {
      // An empty `label` means that no label may be drawn at all.
      const labelNode = getComponent(node, 'txtLabel');
      return [
        [getButtonDisabled(node), disabled],
        [
          getImageSource(getComponent(node, 'imgCheck')),
          checked ? Images.checkBoxEnabled : Images.cb_disabled,
        ],
        label ? [getTextValue(labelNode), label] : [Boolean(labelNode), false],
      ];
    },
    change: pressUnlessDisabled,
  },
  [TestType.IMAGE]: {
    logLabel: 'Test Image',
    defaults: { source: NO_IMAGE.original },
    compare: (node, { source }) => [[getImageSource(node), source]],
  },
  [TestType.INPUT]: {
    logLabel: 'Test Input',
    defaults: { title: '-' },
    compare: (node, { title }) => [[getInputTextValue(node), title]],
    change: (node, text) => runner().changeText(node, text),
  },
  [TestType.TEXT]: {
    logLabel: 'Test Text',
    defaults: { text: '-' },
    compare: (node, { text }) => [[getTextValue(node), text]],
  },
  [TestType.VIEW]: {
    logLabel: 'Test View',
    defaults: {},
    // Counts by the bare key, not the member's id: with viewRowA and viewRowB in the tree, either
    // member of `viewRow` counts 2.
    compare: (_node, { childCount }, { tree, key }) =>
      childCount === undefined ? [] : [[getComponents(tree, key, false).length, childCount]],
  },
};
