const { existsSync } = require('node:fs');
const path = require('node:path');

// Crashlytics adds an Xcode build step that fails without the Firebase file. "pod install" does not read .env.
const hasFirebase = existsSync(path.join(__dirname, 'ios/Torvak/GoogleService-Info.plist'));
const withoutUpload = { '@react-native-firebase/crashlytics': { platforms: { ios: { scriptPhases: [] } } } };

module.exports = { dependencies: hasFirebase ? {} : withoutUpload };
