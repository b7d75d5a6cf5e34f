const WARNING = 'Non-serializable values were found in the navigation state';

/**
 * Parameters hold callbacks on purpose, and the state is never stored or written into an address.
 * React Navigation has no switch for its warning about them, and `LogBox.ignoreLogs` leaves it in the console.
 */
export function allowFunctionParams(): void {
  if (!__DEV__) return;
  const { warn } = console;
  console.warn = (...parts: unknown[]) => {
    const [text] = parts;
    if (typeof text !== 'string' || !text.startsWith(WARNING)) warn(...parts);
  };
}
