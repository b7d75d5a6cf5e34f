/*
 * Ready-made overrides that skip a component, expect its absence or list members by id.
 */
import type { TestValidator, TestValidatorList } from './TestValidator';

export const SKIP: TestValidator = { isSkip: true };
export const ABSENT: TestValidator = { isVisible: false };

/** Expects these members of a list. */
export const members = (byId: Record<string, TestValidator>): TestValidatorList => ({
  data: Object.keys(byId),
  validator: (testID) => ({ ...byId[testID], testID }),
});
