import { nativeApplicationVersion } from 'expo-application';
import { brand, modelId, modelName, osVersion } from 'expo-device';
import { getLocales } from 'expo-localization';
import { Dimensions, Platform } from 'react-native';
import type { OperatingSystem } from './types';

export interface Device {
  os: OperatingSystem;
  osVersion: string;
  /** Android's API level; 0 on iOS. */
  apiLevel: number;
  appVersion: string;
  brand: string;
  model: string;
  /** A language tag, such as "id-ID". */
  locale: string;
  /** The whole screen at start, in points. */
  screen: { width: number; height: number };
  supportsAppleSignIn: boolean;
  supportsNativeAnimation: boolean;
}

const { width, height } = Dimensions.get('screen');

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  osVersion: osVersion ?? String(Platform.Version),
  apiLevel: Platform.OS === 'android' ? Platform.Version : 0,
  appVersion: nativeApplicationVersion ?? '',
  brand: brand ?? '',
  model: modelId ?? modelName ?? '',
  locale: getLocales()[0].languageTag,
  screen: { width, height },
  // Every iOS version that the app installs on has it.
  supportsAppleSignIn: Platform.OS === 'ios',
  supportsNativeAnimation: true,
};
