import { resolve } from 'node:path';
import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

const RELEASE_SIGNING =
  /(buildTypes \{[\s\S]*?release \{\n)[\s\S]*?( *)signingConfig signingConfigs\.debug\n/;

const quoted = (text: string) => `'${text.replace(/['\\]/g, '\\$&')}'`;

// Gradle reads the password when it runs, so that no generated file holds it.
const uploadKey = (file: string, alias: string) => `signingConfigs {
        release {
            storeFile file(${quoted(file)})
            keyAlias ${quoted(alias)}
            storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD') ?: System.getenv('ANDROID_KEYSTORE_PASSWORD')
        }`;

/** Expo's template signs a release with the public debug key. This signs it with the given key, or not at all. */
const withReleaseSigning: ConfigPlugin<{ file?: string; alias?: string }> = (config, { file, alias }) =>
  withAppBuildGradle(config, (gradle) => {
    const { contents } = gradle.modResults;
    if (!RELEASE_SIGNING.test(contents)) {
      throw new Error("build.gradle is not the template's. Generate the Android project anew.");
    }
    gradle.modResults.contents =
      file && alias
        ? contents
            .replace(RELEASE_SIGNING, '$1$2signingConfig signingConfigs.release\n')
            .replace('signingConfigs {', () => uploadKey(resolve(gradle.modRequest.projectRoot, file), alias))
        : contents.replace(RELEASE_SIGNING, '$1');
    return gradle;
  });

export default withReleaseSigning;
