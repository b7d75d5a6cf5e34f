import type { PictureSource } from '@/components/media/Picture';

export enum TestType {
  BUTTON,
  CHECKBOX,
  IMAGE,
  INPUT,
  TEXT,
  VIEW,
}

/** What is expected of one component. An override names only the fields that it changes. */
export interface TestValidator {
  type?: TestType;
  /** Present or absent. A registered record without it is a list. */
  isVisible?: boolean;
  /** Leaves the component and its children out of the check. Not read on a list's member. */
  isSkip?: boolean;
  /** A list member's id: its test id less the list's key. */
  testID?: string;
  /** Looked up inside this component. */
  children?: TestValidators;

  disabled?: boolean;
  /** A text's content, or a button's label. */
  text?: string;
  checked?: boolean;
  label?: string;
  source?: PictureSource;
  /** An input's value. */
  title?: string;
  /** How many test ids contain the view's key, its own included. */
  childCount?: number;
}

/** Like components, each under the list's key followed by its own id. */
export interface TestValidatorList {
  data: readonly string[];
  validator(item: string): TestValidator;
}

/** By test id. */
export type TestValidators = Record<string, TestValidator & Partial<TestValidatorList>>;
