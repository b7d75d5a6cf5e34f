/** A hand-made record of a GraphQL type, which may leave out fields at any depth. */
export type Fixture<T> = T extends readonly (infer Item)[]
  ? Fixture<Item>[]
  : T extends object
    ? { [Field in keyof T]?: Fixture<T[Field]> }
    : T;

export const typed = <Name extends string, Fields extends object>(__typename: Name, fields: Fields) => ({
  __typename,
  ...fields,
});
