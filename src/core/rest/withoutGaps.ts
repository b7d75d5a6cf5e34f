/** An answer of the server without the null entries of its lists, which say nothing. */
export function withoutGaps<Value>(value: Value): Value;
export function withoutGaps(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutGaps);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, withoutGaps(field)]));
}
