/*
 * Gives the children fixed insets, chosen by the device's `os`, and shows the system bars of the
 * same `os` once it is mounted.
 */
import { useEffect } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { device } from './device';
import type { SafeArea as PhoneSafeArea } from './SafeArea';
import { INSETS, showSystemBars } from './virtual-device/systemBars';

export const SafeArea: typeof PhoneSafeArea = ({ children }) => {
  useEffect(() => showSystemBars(device.os), []);
  return <SafeAreaInsetsContext value={INSETS[device.os]}>{children}</SafeAreaInsetsContext>;
};
