const matches = (pattern: RegExp) => (value: string) => pattern.test(value);

const RULES = {
  email: matches(/^[\w.%+-]+@([\w-]+\.)+\w{2,}$/),
  phone_number: matches(/^08\d*$/),
  full_name: matches(/^[a-z][a-z\s.,'-]*$/i),
  password: (value: string) => value.length >= 6 && value.length <= 99,
  password_min: (value: string) => value.length >= 6,
  password_max: (value: string) => value.length <= 99,
  alpha_numeric: matches(/^[a-zA-Z0-9 ]*$/),
  address: matches(/^[a-zA-Z0-9 ,./)(\n'"“-]*$/),
  postal_code: matches(/^\d{5}$/),
  number: matches(/^\d*$/),
  phone_min: (value: string) => value.length >= 10,
  phone_max: (value: string) => value.length <= 13,
};

export type FieldRule = keyof typeof RULES;

export function validate(rule: FieldRule, value: string | null | undefined): boolean {
  return RULES[rule](value ?? '');
}

/**
 * Stores a field under its rule's name, and whether it passes under that name followed by "Status".
 * @public
 */
export function onChangeInput(
  component: { setState(update: Record<string, string | boolean>): void },
  key: FieldRule,
  value: string,
): void {
  component.setState({ [key]: value, [`${key}Status`]: validate(key, value) });
}
