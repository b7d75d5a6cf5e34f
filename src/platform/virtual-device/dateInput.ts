// A date field speaks "YYYY-MM-DD"; the phones' controls speak local days.

export function toFieldValue(date: Date): string {
  return new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString().slice(0, 10);
}

/** Null while the field is empty or beyond its limit. */
export function readField(field: HTMLInputElement): Date | null {
  return field.value && field.validity.valid ? new Date(`${field.value}T00:00`) : null;
}
