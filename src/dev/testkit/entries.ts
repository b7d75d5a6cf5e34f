/*
 * Turns validator records into trees of entries and lays overrides over them. `createEntries`
 * builds a tree once from a record; `mergeEntries` then folds overrides into a copy, going down
 * through children and list members together with `mergeEntry`.
 */
import { createTestComponent, type TestComponent } from './TestComponent';
import type { TestValidator, TestValidatorList, TestValidators } from './TestValidator';

/** A registered validator. */
export interface Entry {
  expected: TestValidator;
  /** A list's member has none: it is checked through the list's. */
  testComponent?: TestComponent;
  /** Its children, or a list's members. */
  testValidators: Entries;
  /** What each member of a list starts from. */
  defaultValidator?: TestValidator;
}

export type Entries = ReadonlyMap<string, Entry>;

export const isList = (entry: Entry) => entry.defaultValidator !== undefined;

export function createEntries(record: TestValidators = {}): Entries {
  return new Map(
    Object.entries(record).map(([key, expected]) => {
      // Only a list has a `validator`. Its `data` is not read here, so a registered list starts
      // without members, and overrides add them.
      const defaultValidator = expected.validator?.('');
      const { type } = defaultValidator ?? expected;
      const testComponent = type === undefined ? undefined : createTestComponent(key, type);
      const testValidators = createEntries(expected.children);
      return [key, { expected, testComponent, testValidators, defaultValidator }];
    }),
  );
}

export const defaultMember = ({ defaultValidator = {} }: Entry): Entry => ({
  expected: defaultValidator,
  testValidators: createEntries(defaultValidator.children),
});

/** Works on copies, so that what one validator expects never reaches another. */
export function mergeEntries(entries: Entries, overrides: TestValidators = {}): Entries {
  const merged = new Map(entries);
  for (const [key, override] of Object.entries(overrides)) {
    // Skipping a key that is not registered passes quietly; any other override of it throws.
    const entry = merged.get(key);
    if (entry) merged.set(key, mergeEntry(entry, override));
    else if (!override.isSkip) throw new Error(`"${key}" is not registered`);
  }
  return merged;
}

function mergeEntry(entry: Entry, override: TestValidators[string]): Entry {
  // `data`, `validator` and `children` shape the tree and stay out of `expected`. A field given as
  // undefined still replaces the registered one.
  const { data = [], validator, children, ...fields } = override;
  const inner = validator ? mergeMembers(entry, { data, validator }) : entry.testValidators;
  return {
    ...entry,
    expected: { ...entry.expected, ...fields },
    testValidators: mergeEntries(inner, children),
  };
}

function mergeMembers(list: Entry, { data, validator }: TestValidatorList): Entries {
  const members = new Map(list.testValidators);
  for (const item of data) {
    const override = validator(item);
    const id = override.testID;
    // A member that an earlier override named keeps what was expected of it then; a new one starts
    // from the list's default.
    if (id) members.set(id, mergeEntry(members.get(id) ?? defaultMember(list), override));
  }
  return members;
}
