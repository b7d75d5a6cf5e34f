import { getCrashlytics, log, setUserId } from '@react-native-firebase/crashlytics';
import { quietly } from './firebase';

/** The lines that are sent with a crash. No call fails or waits. */
export interface CrashLog {
  log(line: string): void;
  /** An empty id unsets it. */
  setUserId(id: string): void;
}

export const crashLog: CrashLog = {
  log: (line) => void quietly(() => log(getCrashlytics(), line)),
  setUserId: (id) => void quietly(() => setUserId(getCrashlytics(), id)),
};
