const each = (names: string, value: unknown) =>
  Object.fromEntries(names.split(/\s+/).map((name) => [name, value]));

/** Native methods whose effect the walk does not need. One that is not named does not exist. */
export const methods = (names: string) => each(names, () => {});

export const asyncMethods = (names: string, answer?: unknown) => each(names, async () => answer);

/** Modules that must be there for their library to load, and are never called. */
export const uncalledModules = (names: string) => each(names, {});

export const constants = (values: object) => ({ ...values, getConstants: () => values });

export const LISTENERS = methods('addListener removeListeners');
