/*
 * Shows one line with the translated version label, then the device's app version and the
 * configured code version joined by a dot.
 */
import { AppText } from '@/components/text/AppText';
import { AppSettings } from '@/config/AppSettings';
import { translate } from '@/i18n/translator';
import { device } from '@/platform/device';
import { theme } from '@/theme/theme';

export function VersionLine() {
  return (
    <AppText font="base12Regular" color={theme.colors.font.tertiary}>
      {`${translate('my_account.version')} ${device.appVersion}.${AppSettings.codeVersion}`}
    </AppText>
  );
}
