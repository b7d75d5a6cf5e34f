const { createHash } = require('node:crypto');
const path = require('node:path');
const { getSentryExpoConfig } = require('@sentry/react-native/metro');

const IDENTITY_LIBRARY = `${path.sep}amazon-cognito-identity-js${path.sep}`;
const IDENTITY_RANDOM = path.join(__dirname, 'src/platform/identityRandom.ts');

// Expo's defaults, and a debug id in each bundle, by which a crash report finds its source map.
const config = getSentryExpoConfig(__dirname, { injectReleaseForWeb: false });

// Settings are compiled into the cached files, so a release would otherwise keep those of an earlier build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');

// A development bundle takes in the .env files by itself, over the shell's settings and despite this switch.
if (process.env.EXPO_NO_DOTENV) config.resolver.blockList.push(/(^|[\\/])\.env(\.[\w.]+)?$/);

// The identity library's own source of random numbers is Math.random in a development build of the
// new architecture, and in a release a blocking call to an old-style native module.
config.resolver.resolveRequest = (context, moduleName, platform) =>
  moduleName === './getRandomValues' && context.originModulePath.includes(IDENTITY_LIBRARY)
    ? { type: 'sourceFile', filePath: IDENTITY_RANDOM }
    : context.resolveRequest(context, moduleName, platform);

module.exports = config;
