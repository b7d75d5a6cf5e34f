import { getApps } from '@react-native-firebase/app';

/** False in a build made without the Firebase files, where every Firebase call would throw. */
export const hasFirebase = () => getApps().length > 0;

/** Runs a call whose outcome must never reach the customer. */
export async function quietly(call: () => unknown): Promise<void> {
  try {
    if (hasFirebase()) await call();
  } catch {
    // A lost report or topic change is not worth a failed screen.
  }
}
