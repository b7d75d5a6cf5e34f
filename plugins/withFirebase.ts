import { type ConfigPlugin, type ExportedConfig, withPlugins, withPodfile } from 'expo/config-plugins';

const PLUGINS = [
  '@react-native-firebase/app',
  '@react-native-firebase/crashlytics',
  '@react-native-firebase/messaging',
];

// Firebase is linked with or without its files, and its Swift packages cannot be linked statically. The app never asks
// for the permission to track, without which iOS gives no advertising id.
const FLAGS = '$RNFirebaseDisableSPM = true\n$RNFirebaseAnalyticsWithoutAdIdSupport = true\n';

const withPods: ConfigPlugin = (config) =>
  withPodfile(config, (podfile) => {
    podfile.modResults.contents = FLAGS + podfile.modResults.contents.replace(FLAGS, '');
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
