// Takes the place of the identity library's own file, which has a default export: see metro.config.js.
export { getRandomValues as default } from 'expo-crypto';
