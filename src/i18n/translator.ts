import { device } from '@/platform/device';
import { TranslationTable } from './TranslationTable';

interface TextGroup {
  readonly [key: string]: string | TextGroup;
}

type DottedKeys<Group> = {
  [Key in keyof Group & string]: Group[Key] extends string ? Key : `${Key}.${DottedKeys<Group[Key]>}`;
}[keyof Group & string];

export type TranslationKey = DottedKeys<typeof TranslationTable>;

type PlaceholderValues = Readonly<Record<string, string | number | null | undefined>>;

function lookUp(key: string, values?: PlaceholderValues): string | undefined {
  let node: string | TextGroup | undefined = TranslationTable;
  for (const step of key.split('.')) {
    node = typeof node === 'object' && Object.hasOwn(node, step) ? node[step] : undefined;
  }
  if (typeof node !== 'string') return undefined;
  return node.replace(/\{\{(\w+)\}\}/g, (_, name: string) => `${values?.[name] ?? ''}`);
}

/** The text of `key` with each "{{name}}" filled in. A value that is absent leaves a gap. */
export function translate(key: TranslationKey, values?: PlaceholderValues): string {
  return lookUp(key, values) ?? `[missing "${key}" translation]`;
}

/** For a key that is only known at run time. What the table lacks comes back as it is. */
export function translateDynamic(key: unknown, values?: PlaceholderValues): string {
  if (typeof key !== 'string') return '';
  return lookUp(key, values) ?? key;
}

/** Like `translate`, but an absent key gives the empty text. */
export function translateOrFallback(
  key: TranslationKey | null | undefined,
  values?: PlaceholderValues,
): string {
  return translateDynamic(key, values);
}

export const Translator = {
  t: translateOrFallback,
  /** The phone's language. The texts are Indonesian whatever it is. */
  currentLocale: (): string => device.locale,
};
