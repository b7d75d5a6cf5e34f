import type {
  AppStatus,
  Coordinates,
  OperatingSystem,
  Permission,
  PermissionStatus,
  PickedImage,
  PushMessage,
  ShareContent,
  UpdateStatus,
} from '../types';

/** Kept as JSON under the localStorage key "virtualDevice". Every field may be left out there. */
export interface VirtualDeviceOptions {
  /** Read at start, like `apiLevel`, `appVersion` and `flags`. */
  os: OperatingSystem;
  apiLevel: number;
  appVersion: string;
  flags: Record<string, boolean>;
  /** The standing answer to a check and to a request. Without one, a permission is granted once it is asked for. */
  permissions: Partial<Record<Permission, PermissionStatus>>;
  /** Null makes a position request fail. */
  position: Coordinates | null;
  /** While false, the app's requests fail too. */
  online: boolean;
  /** Opens the app at its next start, once. */
  launchLink: string | null;
  /** Opens the app at its next start, once. */
  launchPush: PushMessage | null;
  /** Null makes the token unreadable. */
  pushToken: string | null;
  /** What an update check reports. A script that stops short waits for `reportUpdate`. */
  updateScript: UpdateStatus[];
  isFirstRunOfUpdate: boolean;
  /** What the image picker answers: null cancels, and "ask" opens the browser's file chooser. */
  pickedImage: PickedImage | null | 'ask';
}

/** What has left the app since it started. */
export interface VirtualDeviceRecords {
  openedLinks: string[];
  shares: ShareContent[];
  downloads: { kind: 'document' | 'picture'; url: string; fileName: string; size: number }[];
  clipboard: string[];
  toasts: string[];
  permissionRequests: Permission[];
  topics: { topic: string; isSubscribed: boolean }[];
  analytics: { name: string; params?: Record<string, unknown> }[];
  crashLog: string[];
  crashReports: { kind: 'breadcrumb' | 'message' | 'error' | 'span' | 'user'; content: unknown }[];
  system: ('exit' | 'clearCookies' | 'hideLaunchScreen' | 'openSettings' | 'showLaunchScreen')[];
}

/** The phone around the browser build, driven by the journeys and by the sandbox's page. */
export interface VirtualDevice {
  readonly options: VirtualDeviceOptions;
  readonly records: VirtualDeviceRecords;
  /** Changes options at once and for later starts. */
  configure(changes: Partial<VirtualDeviceOptions>): void;
  setPermission(permission: Permission, status: PermissionStatus): void;
  setPosition(position: Coordinates | null): void;
  setOnline(online: boolean): void;
  setAppState(status: AppStatus): void;
  setKeyboardHeight(height: number): void;
  pressBack(): void;
  openLink(url: string): void;
  tapPush(message: PushMessage): void;
  /** A message that arrives while the app is in front. */
  receivePush(message: PushMessage): void;
  scanQr(text: string): void;
  /** Pulls the list that is in view. */
  pullToRefresh(): void;
  /** Drags the map that is in view to a new centre. */
  moveMap(centre: Coordinates): void;
  reportUpdate(status: UpdateStatus): void;
  reportUpdateProgress(share: number): void;
}

declare global {
  interface Window {
    virtualDevice: VirtualDevice;
  }
}
