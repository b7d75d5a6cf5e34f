import type { AppError, LocalContext } from '@/core/errors/AppError';

interface Complaint {
  message: string;
  /** Appended to the rule's key, to file the message under a name of its own. */
  suffix?: string;
}

export interface ValidatorRule {
  key: string;
  /** A second value to hand to the check. */
  key2?: string;
  check(value: unknown, value2?: unknown): Complaint | undefined;
}

export interface ErrorValidatorRule {
  key: string;
  check(serverMessage: string): Complaint | undefined;
}

export interface Validators {
  /** Checks the request; nothing is sent when a rule complains. */
  validator?: ValidatorRule[];
  /** Files the server's message under the values it is about. */
  errorValidator?: ErrorValidatorRule[];
}

function collect<Rule extends { key: string }>(rules: Rule[], check: (rule: Rule) => Complaint | undefined) {
  const context: LocalContext = {};
  for (const rule of rules) {
    const complaint = check(rule);
    if (!complaint) continue;
    const key = rule.key + (complaint.suffix ?? '');
    context[key] = [...(context[key] ?? []), complaint.message];
  }
  return Object.keys(context).length > 0 ? context : undefined;
}

export function checkIsValid(values: object | undefined, rules: ValidatorRule[] = []) {
  const byKey: Record<string, unknown> = { ...values };
  return collect(rules, ({ key, key2, check }) => check(byKey[key], key2 ? byKey[key2] : undefined));
}

function checkErrorMessageValidator(message: string | undefined, rules: ErrorValidatorRule[] = []) {
  return message ? collect(rules, ({ check }) => check(message)) : undefined;
}

export function withLocalContext(error: AppError, rules: ErrorValidatorRule[] | undefined): AppError {
  return { ...error, localContext: checkErrorMessageValidator(error.message, rules) };
}
