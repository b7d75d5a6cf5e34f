import { type ConfigPlugin, type ExportedConfig, withPlugins, withPodfile } from 'expo/config-plugins';

const PLUGINS = [
  '@react-native-firebase/app',
  '@react-native-firebase/crashlytics',
  '@react-native-firebase/messaging',
];

// Firebase is linked with or without its files, and its Swift packages cannot be linked statically.
const withPods: ConfigPlugin = (config) =>
  withPodfile(config, (podfile) => {
    const flag = '$RNFirebaseDisableSPM = true\n';
    podfile.modResults.contents = flag + podfile.modResults.contents.replace(flag, '');
    return podfile;
  });

/** Firebase's own plugins change both projects, and fail for one without its file. That one keeps its earlier steps. */
const withFirebase: ConfigPlugin = (base) => {
  const config: ExportedConfig = withPods(base);
  const earlier = { android: { ...config.mods?.android }, ios: { ...config.mods?.ios } };
  const { mods, ...rest }: ExportedConfig = withPlugins(config, PLUGINS);
  return {
    ...rest,
    mods: {
      android: rest.android?.googleServicesFile ? mods?.android : earlier.android,
      ios: rest.ios?.googleServicesFile ? mods?.ios : earlier.ios,
    },
  };
};

export default withFirebase;
