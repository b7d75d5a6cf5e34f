// Crashlytics adds an Xcode build step that fails without the Firebase file.
const withoutUpload = { '@react-native-firebase/crashlytics': { platforms: { ios: { scriptPhases: [] } } } };

module.exports = { dependencies: process.env.FIREBASE_IOS_FILE ? {} : withoutUpload };
