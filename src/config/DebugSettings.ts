import { settings } from './settings';

export const DebugSettings = {
  useFixtures: false,
  isMocking: settings.isMocking,
  disableAnalytics: false,
};
