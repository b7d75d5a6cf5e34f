import type { Action } from '@reduxjs/toolkit';

type IsCapital<Letter extends string> = Letter extends Lowercase<Letter> ? false : true;
type IsSmall<Letter extends string> = Letter extends Uppercase<Letter> ? false : true;

/** "converterCartSKU" gives "CONVERTER_CART_SKU". */
type ActionType<
  Name extends string,
  Previous extends string = '',
  Done extends string = '',
> = Name extends `${infer Letter}${infer Rest}`
  ? ActionType<
      Rest,
      Letter,
      `${Done}${[IsSmall<Previous>, IsCapital<Letter>] extends [true, true] ? '_' : ''}${Uppercase<Letter>}`
    >
  : Done;

export type ActionCreator<Args extends unknown[], Fields> = ((...args: Args) => Action & Fields) & {
  readonly type: string;
};

type FieldsMaker = (...args: never[]) => object;

type Creators<Table extends Record<string, FieldsMaker>> = {
  readonly [Name in keyof Table]: ActionCreator<Parameters<Table[Name]>, ReturnType<Table[Name]>>;
};

type Types<Table> = {
  readonly [Name in keyof Table & string as ActionType<Name>]: ActionType<Name>;
};

/** Types carry no prefix: creators of one name share a type, whichever slice declares them. */
function actionType(name: string): string {
  return name.replace(/([a-z])([A-Z])/g, '$1_$2').toUpperCase();
}

export function createAction<Args extends unknown[], Fields extends object>(
  name: string,
  makeFields: (...args: Args) => Fields,
): ActionCreator<Args, Fields> {
  const type = actionType(name);
  const create = (...args: Args) => {
    const given = Object.entries(makeFields(...args)).filter(([, value]) => value !== undefined);
    return { ...(Object.fromEntries(given) as Fields), type };
  };
  return Object.assign(create, { type });
}

/**
 * Makes one creator for each entry, typed after its name:
 * `createActions({ setProduction: withData<boolean>(), signOutRequest: withNothing })`.
 */
export function createActions<Table extends Record<string, FieldsMaker>>(table: Table) {
  const creators = Object.entries(table).map(([name, make]) => [name, createAction(name, make)]);
  return Object.fromEntries(creators) as Creators<Table>;
}

/** The table of a slice's action types, each mapped to itself. */
export function typesOf<Table extends Record<string, Action>>(creators: Table) {
  const types = Object.values(creators).map(({ type }) => [type, type]);
  return Object.fromEntries(types) as Types<Table>;
}

/** An argument that admits `undefined` may be left out. */
export type Argument<Value> = undefined extends Value ? [value?: Value] : [value: Value];

function withField<Key extends string>(key: Key) {
  return <Value>() =>
    (...[value]: Argument<Value>) =>
      ({ [key]: value }) as Record<Key, Value>;
}

export const withData = withField('data');
export const withPayload = withField('payload');
export const withError = withField('error');
export const withNothing = () => ({});
