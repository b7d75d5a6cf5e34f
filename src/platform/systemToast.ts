// biome-ignore lint/correctness/useReactNativePlatformComponents: it is only called on Android
import { ToastAndroid } from 'react-native';
import { device } from './device';

export interface SystemToast {
  /** Android's short toast. iOS has none. */
  show(message: string): void;
}

export const systemToast: SystemToast = {
  show(message) {
    if (device.os === 'android') ToastAndroid.show(message, ToastAndroid.SHORT);
  },
};
