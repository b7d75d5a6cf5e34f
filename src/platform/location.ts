import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import type { Coordinates } from './types';
import { withDeadline } from './withDeadline';

export interface Location {
  /** Rejects without the permission, without a fix, and after 15 seconds. It asks for no permission itself. */
  getCurrentPosition(): Promise<Coordinates>;
}

const TIMEOUT_MS = 15_000;
const MAXIMUM_AGE_MS = 10_000;

async function readPosition(): Promise<Coordinates> {
  const { coords } =
    (await getLastKnownPositionAsync({ maxAge: MAXIMUM_AGE_MS })) ??
    // The system's dialog would send the app to the background and back, which asks for the position again.
    (await getCurrentPositionAsync({ accuracy: Accuracy.High, mayShowUserSettingsDialog: false }));
  return { latitude: coords.latitude, longitude: coords.longitude };
}

export const location: Location = {
  getCurrentPosition: () => withDeadline(readPosition(), TIMEOUT_MS),
};
