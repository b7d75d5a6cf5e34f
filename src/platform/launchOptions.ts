export interface LaunchOptions {
  /** The address that served the app. A phone has none. */
  origin: string | null;
  flagOverrides: Record<string, boolean>;
}

export const launchOptions: LaunchOptions = { origin: null, flagOverrides: {} };
