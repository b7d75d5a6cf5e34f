export const SYSTEMS = ['android', 'ios'] as const;
export type System = (typeof SYSTEMS)[number];

export const SCREEN = { x: 0, y: 0, width: 390, height: 844 };
export const FRAME_MS = 16;
export const INSETS = { top: 47, right: 0, bottom: 34, left: 0 };

/** What outlasts a start. */
export interface Storage {
  disk: Map<string, string>;
  keychain: Map<string, string>;
  /** The push topics that the phone has joined. */
  topics: Set<string>;
}
