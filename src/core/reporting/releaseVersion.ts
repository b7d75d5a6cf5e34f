import { AppSettings } from '@/config/AppSettings';
import { device } from '@/platform/device';

/** The installed application's version, followed by that of the script it runs. */
export const releaseVersion = () => `${device.appVersion}.${AppSettings.codeVersion}`;
