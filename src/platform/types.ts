// Plain data that the facilities share with the virtual device. Node programs import it too, so it imports nothing.

export type Unsubscribe = () => void;

export type OperatingSystem = 'android' | 'ios';

export type AppStatus = 'active' | 'inactive' | 'background';

export type Permission = 'location' | 'camera' | 'storage' | 'notifications';

/** "denied" can be asked for again; "blocked" can only be changed in the system's settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface PushMessage {
  messageId?: string;
  data: { url?: string };
}

export type UpdateStatus =
  'checking' | 'downloading' | 'installing' | 'installed' | 'ignored' | 'upToDate' | 'error';

export interface ShareContent {
  title?: string;
  message: string;
  /** A link, or a picture as a data URL. */
  url?: string;
}

export interface PickedImage {
  uri: string;
  type: string;
}
