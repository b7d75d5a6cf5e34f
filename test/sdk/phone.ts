/*
 * Holds the state of a simulated phone that the fake modules share: inputs that a test sets,
 * listeners that the fakes register, and records of what the application did. An event goes from a
 * method of phone through emit to the functions that were added with listen. A reset gives inputs
 * and records fresh values but leaves the listeners, which go only through the function that
 * listen returned.
 */
import { type AlertButton, Platform } from 'react-native';
import type {
  AppStatus,
  Coordinates,
  Permission,
  PickedImage,
  PushMessage,
  ShareContent,
} from '@/platform/types';

/**
 * Maps each event to the value its listeners get. The types of listen and emit follow from it, and
 * a new event also needs its empty list in listeners.
 */
interface Events {
  back: undefined;
  link: { url: string };
  appState: AppStatus;
  connection: undefined;
  pushTap: PushMessage;
  pushMessage: PushMessage;
  video: { name: string; payload?: object };
}

type Listeners = { [Name in keyof Events]: ((value: Events[Name]) => unknown)[] };

const listeners: Listeners = {
  back: [],
  link: [],
  appState: [],
  connection: [],
  pushTap: [],
  pushMessage: [],
  video: [],
};

export function listen<Name extends keyof Events>(name: Name, listener: (value: Events[Name]) => unknown) {
  const list: Listeners[Name] = listeners[name];
  list.push(listener);
  return () => {
    // Without the check a second removal would do harm: indexOf would give -1, and splice(-1, 1)
    // would drop the last listener, which belongs to someone else.
    if (list.includes(listener)) list.splice(list.indexOf(listener), 1);
  };
}

function emit<Name extends keyof Events>(name: Name, value: Events[Name]) {
  // Runs over a copy, since a listener may remove itself when called; in the live list the next
  // one would move into its place and be skipped.
  for (const listener of [...listeners[name]]) listener(value);
}

interface Inputs {
  /** What lies on the disk, sealed. */
  disk: Map<string, string>;
  /** The disk's calls that fail, for every name or for one: "getAllKeys", "getItem primary". */
  diskFaults: string[];
  /** The bytes that are left on the disk. */
  diskRoom: number;
  /**
   * Keys are places, as keychainPlace builds them, with the service as a prefix unless it is the
   * default one.
   */
  keychain: Map<string, string>;
  isKeychainLocked: boolean;
  damagedKeychainServices: string[];
  isOnline: boolean;
  hasFirebase: boolean;
  launchLink: string | null;
  launchPush: PushMessage | null;
  /**
   * A promise lets a test hold the token back; null makes getToken reject.
   */
  pushToken: string | Promise<string> | null;
  /**
   * A permission that is left out counts as granted.
   */
  permissions: Partial<Record<Permission, 'granted' | 'denied' | 'blocked'>>;
  /** "pending" never answers. */
  position: Coordinates | null | 'pending';
  update: 'none' | 'available' | 'rolledBack' | 'checkFails' | 'downloadFails';
  pickedImage: PickedImage | null;
  pickedDate: Date | null;
  /**
   * Sizes by URI. Having an entry is what makes a file exist, so an empty file needs a 0 here.
   */
  fileSizes: Map<string, number>;
  downloadStatus: number;
}

/**
 * The fakes append in the order of the calls, and tests read.
 */
interface Records {
  openedLinks: string[];
  alerts: { title: string; message?: string; buttons?: AlertButton[] }[];
  toasts: string[];
  /** What the screen reader was told to say. */
  spoken: string[];
  clipboard: string[];
  shares: ShareContent[];
  downloads: { url: string; options: object }[];
  savedFiles: string[];
  topics: { topic: string; isSubscribed: boolean }[];
  analytics: { name: string; params?: object }[];
  crashLog: string[];
  crashReports: { kind: 'init' | 'breadcrumb' | 'message' | 'error' | 'span' | 'user'; content: unknown }[];
  webViewScripts: string[];
  /**
   * Actions of several modules in one list, such as "clearCookies" and "restart", so that a test
   * can check their order among each other.
   */
  system: string[];
}

/**
 * A function and not a constant, because each reset needs new maps and arrays; shared ones would
 * carry entries from one test into the next.
 */
const initialState = (): Inputs & { records: Records } => ({
  disk: new Map(),
  diskFaults: [],
  diskRoom: Infinity,
  keychain: new Map(),
  isKeychainLocked: false,
  damagedKeychainServices: [],
  isOnline: true,
  hasFirebase: true,
  launchLink: null,
  launchPush: null,
  pushToken: 'test-push-token',
  permissions: {},
  position: { latitude: -6.1754, longitude: 106.8272 },
  update: 'none',
  pickedImage: null,
  pickedDate: null,
  fileSizes: new Map(),
  downloadStatus: 200,
  records: {
    openedLinks: [],
    alerts: [],
    toasts: [],
    spoken: [],
    clipboard: [],
    shares: [],
    downloads: [],
    savedFiles: [],
    topics: [],
    analytics: [],
    crashLog: [],
    crashReports: [],
    webViewScripts: [],
    system: [],
  },
});

/** The phone under Jest: assign its inputs, raise its events, read its `records`. */
export const phone = {
  ...initialState(),
  reset(): void {
    // Assigns into the same object, since the fakes hold on to phone itself. A reference to
    // phone.records taken before a reset is stale after it.
    Object.assign(phone, initialState());
  },
  /** Answers whether a listener took the press. */
  pressBack: () => [...listeners.back].reverse().some((listener) => listener(undefined)),
  openLink(url: string): void {
    // The activity's intent, which Android reads the initial link from, is always the latest.
    if (Platform.OS === 'android') phone.launchLink = url;
    emit('link', { url });
  },
  setAppState: (status: AppStatus) => emit('appState', status),
  setOnline(isOnline: boolean): void {
    // Set before the event, because the listeners read isOnline when they are called.
    phone.isOnline = isOnline;
    emit('connection', undefined);
  },
  tapPush: (message: PushMessage) => emit('pushTap', message),
  receivePush: (message: PushMessage) => emit('pushMessage', message),
  /** Raises an event of the video SDK on every player. */
  emitVideoEvent: (name: string, payload?: object) => emit('video', { name, payload }),
};

export async function permissionResponse(permission: Permission) {
  const status = phone.permissions[permission] ?? 'granted';
  // "denied" may be asked for again, "blocked" may not, and neither is granted.
  return { granted: status === 'granted', canAskAgain: status !== 'blocked' };
}

/**
 * The __esModule mark makes a default import yield value; without it, the interop would take the
 * whole object as the default.
 */
export const withDefault = (value: unknown, named: object = {}) => ({
  __esModule: true,
  default: value,
  ...named,
});
