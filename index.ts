import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from '@/app/App';
import { setupSentry } from '@/core/reporting/setupSentry';

// Crashes are reported as production whichever back ends are chosen.
setupSentry(true);

AppRegistry.registerComponent('torvakMobile', () => App);
// The native projects that Expo generates start the component registered as "main".
registerRootComponent(App);
