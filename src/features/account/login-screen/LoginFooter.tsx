import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { AppSettings } from '@/config/AppSettings';
import { translate } from '@/i18n/translator';
import { device } from '@/platform/device';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { TextLink } from './TextLink';

export type ShopPage = 'about' | 'help' | 'terms';

interface Props {
  onOpenPage: (page: ShopPage) => void;
  /** Without it the link is left out. */
  onOpenPrivacyPolicy?: () => void;
}

export function LoginFooter({ onOpenPage, onOpenPrivacyPolicy }: Props) {
  return (
    <View style={styles.footer}>
      <View style={styles.row}>
        <TextLink onPress={() => onOpenPage('about')}>{translate('navigation.about_us')}</TextLink>
        <Line orientation="vertical" />
        <TextLink onPress={() => onOpenPage('help')}>{translate('navigation.help')}</TextLink>
      </View>
      {onOpenPrivacyPolicy && (
        <TextLink onPress={onOpenPrivacyPolicy}>{translate('navigation.privacy_policy')}</TextLink>
      )}
      <AppText font="base12Regular" color={theme.colors.font.tertiary}>
        {`${translate('my_account.version')} ${device.appVersion}.${AppSettings.codeVersion}`}
      </AppText>
      <TextLink onPress={() => onOpenPage('terms')}>{translate('navigation.term')}</TextLink>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    gap: theme.space.medium,
    paddingTop: theme.space.xxl,
    paddingBottom: theme.space.xxl + Metrics.navBarPaddingBottom,
  },
  row: { flexDirection: 'row', gap: theme.space.large },
});
