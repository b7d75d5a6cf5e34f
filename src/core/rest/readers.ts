import { isRecord } from '@/core/errors/isRecord';

/**
 * Takes a value of an answer, whatever it is, for what the application expects in its place, and throws when it
 * cannot. That costs the entry of a `list`, or the value of an `optional`; otherwise it fails the request.
 */
export type Reader<Value> = (value: unknown) => Value;

/** What a reader gives: `type Region = Read<typeof region>`. */
export type Read<From> = From extends Reader<infer Value> ? Value : never;

const NUMERAL = /^-?\d+(\.\d+)?$/;
/** Three digits after the point may be thousands: "150.000" is no price of 150. */
const RUPIAH = /^-?\d+(\.(\d{1,2}|\d{4,}))?$/;

const isAbsent = (value: unknown) => value === undefined || value === null || value === '';

/** An absent text is empty. */
export const text: Reader<string> = (value) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** The legacy API may send a number as text. An absent one gets no blank, since a 0 would pass for a fact. */
export function number(value: unknown): number | undefined {
  if (typeof value === 'string' && NUMERAL.test(value)) return Number(value);
  return typeof value === 'number' ? value : undefined;
}

/** Throws for one that it cannot read: that is no absent discount, which would leave the full price. */
export function amount(value: unknown): number | undefined {
  if (isAbsent(value)) return undefined;
  if (typeof value === 'string' && !RUPIAH.test(value)) throw new TypeError('The answer holds no amount');
  return needed(number)(value);
}

const FLAGS = new Map<unknown, boolean>([
  ...[true, 1, '1', 'true'].map((yes) => [yes, true] as const),
  ...[false, 0, '0', 'false'].map((no) => [no, false] as const),
]);

/** The legacy API may send a flag as its database holds it. */
export const flag: Reader<boolean | undefined> = (value) => FLAGS.get(value);

/** What may be sent as either, such as a date or its milliseconds. */
export const textOrNumber: Reader<string | number | undefined> = (value) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined;

/** It goes back to the shop as it came: the bank "014" is not 14. */
export const id: Reader<string | number> = (value) => needed(textOrNumber)(value);

export const unread: Reader<unknown> = (value) => value;

/** For what its record is of no use without. */
export function needed<Value>(read: Reader<Value>): Reader<NonNullable<Value>> {
  return (value) => {
    const found = read(value);
    if (isAbsent(found)) throw new TypeError('The answer lacks a field');
    return found as NonNullable<Value>;
  };
}

export function optional<Value>(read: Reader<Value>): Reader<Value | undefined> {
  return (value) => {
    try {
      return read(value);
    } catch {
      return undefined;
    }
  };
}

/** Leaves out what cannot be read, or is blank. An absent list is empty. */
export function list<Entry>(entry: Reader<Entry>): Reader<readonly NonNullable<Entry>[]> {
  const read = optional(needed(entry));
  return (value) => (Array.isArray(value) ? value.map(read).filter((found) => found !== undefined) : []);
}

type Fields = Readonly<Record<string, Reader<unknown>>>;
type Optional<Shape extends Fields> = {
  [Name in keyof Shape]: undefined extends Read<Shape[Name]> ? Name : never;
}[keyof Shape];

type RecordOf<Shape extends Fields> = {
  readonly [Name in Exclude<keyof Shape, Optional<Shape>>]: Read<Shape[Name]>;
} & { readonly [Name in Optional<Shape>]?: Read<Shape[Name]> };

/** Fields that are not named here pass as they are, unseen by the type. */
export function record<Shape extends Fields>(fields: Shape): Reader<RecordOf<Shape>> {
  return (value) => {
    if (!isRecord(value)) throw new TypeError('The answer holds no record');
    const found = Object.entries(fields).map(([name, read]) => [name, read(value[name])]);
    return { ...value, ...Object.fromEntries(found) };
  };
}
