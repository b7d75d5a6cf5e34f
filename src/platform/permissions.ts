/*
 * Brings the answers of several permission APIs down to one set of statuses. `check` and `request`
 * each look the permission up in a table of their own: the first only reads the state, the second
 * may make the system ask. Both tables share the converters and the rule for storage, and the
 * exported object turns a rejection into "unavailable".
 */
import type { PermissionResponse } from 'expo';
import { Camera } from 'expo-camera';
import {
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
// biome-ignore lint/correctness/useReactNativePlatformComponents: it is only called on Android
import { PermissionsAndroid } from 'react-native';
import { device } from './device';
import type { Permission, PermissionStatus } from './types';

/** The explanation that Android shows before it asks for the storage permission a second time. */
export interface Rationale {
  title: string;
  message: string;
  buttonNegative: string;
  buttonPositive: string;
}

/** Neither call rejects; a failure answers "unavailable". Storage is granted where the system needs no permission. */
export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  request(permission: Permission, rationale?: Rationale): Promise<PermissionStatus>;
}

// From Android 10 on, downloads and pictures are saved without it, and from 13 on it is never granted.
const NEEDS_STORAGE_PERMISSION = device.os === 'android' && device.apiLevel < 29;
const STORAGE = 'android.permission.WRITE_EXTERNAL_STORAGE';

function toStatus({ granted, canAskAgain }: PermissionResponse): PermissionStatus {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

/**
 * Provisional is tested first, so it is reported as "limited" whatever `granted` says. Without an
 * `ios` part the general rule decides.
 */
function toNotificationStatus(response: NotificationPermissionsStatus): PermissionStatus {
  return response.ios?.status === IosAuthorizationStatus.PROVISIONAL ? 'limited' : toStatus(response);
}

/**
 * With location services switched off on iOS this answers before `ask` runs, so the customer sees
 * no permission dialog then.
 */
async function locationStatus(ask: () => Promise<PermissionResponse>): Promise<PermissionStatus> {
  if (device.os === 'ios' && !(await hasServicesEnabledAsync())) return 'unavailable';
  return toStatus(await ask());
}

const checks: Record<Permission, () => Promise<PermissionStatus>> = {
  location: () => locationStatus(getForegroundPermissionsAsync),
  camera: async () => toStatus(await Camera.getCameraPermissionsAsync()),
  notifications: async () => toNotificationStatus(await getPermissionsAsync()),
  // The check answers only yes or no, so a final refusal reads as "denied" here; "blocked" comes
  // only from a request.
  storage: async () =>
    !NEEDS_STORAGE_PERMISSION || (await PermissionsAndroid.check(STORAGE)) ? 'granted' : 'denied',
};

const requests: Record<Permission, (rationale?: Rationale) => Promise<PermissionStatus>> = {
  location: () => locationStatus(requestForegroundPermissionsAsync),
  camera: async () => toStatus(await Camera.requestCameraPermissionsAsync()),
  notifications: async () => toNotificationStatus(await requestPermissionsAsync()),
  async storage(rationale) {
    if (!NEEDS_STORAGE_PERMISSION) return 'granted';
    const answer = await PermissionsAndroid.request(STORAGE, rationale);
    return answer === 'never_ask_again' ? 'blocked' : answer;
  },
};

export const permissions: Permissions = {
  // Each entry runs in an async function, so even an SDK that throws at once ends up in this
  // `catch`.
  check: (permission) => checks[permission]().catch(() => 'unavailable'),
  request: (permission, rationale) => requests[permission](rationale).catch(() => 'unavailable'),
};
