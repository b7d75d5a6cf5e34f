/*
 * Closes the login page with links to the shop's pages, the optional privacy policy and the
 * version line. The three shop links share one callback and differ only in the page name they
 * pass, while the privacy policy has its own.
 */
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { TextLink } from '@/features/account/TextLink';
import type { ShopPage } from '@/features/account/useOpenShopPage';
import { VersionLine } from '@/features/account/VersionLine';
import { translate } from '@/i18n/translator';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

interface Props {
  onOpenPage: (page: ShopPage) => void;
  /** Without it the link is left out. */
  onOpenPrivacyPolicy?: () => void;
}

/**
 * Whether the privacy link exists depends on the callback alone, so the caller decides by passing
 * it or undefined. The bottom padding comes from a hook and is therefore merged in at render,
 * apart from the static styles.
 */
export function LoginFooter({ onOpenPage, onOpenPrivacyPolicy }: Props) {
  const bottomPadding = useBottomPadding(theme.space.xxl);
  return (
    <View style={[styles.footer, bottomPadding]}>
      <View style={styles.row}>
        <TextLink onPress={() => onOpenPage('about')}>{translate('navigation.about_us')}</TextLink>
        <Line orientation="vertical" />
        <TextLink onPress={() => onOpenPage('help')}>{translate('navigation.help')}</TextLink>
      </View>
      {onOpenPrivacyPolicy && (
        <TextLink onPress={onOpenPrivacyPolicy}>{translate('navigation.privacy_policy')}</TextLink>
      )}
      <VersionLine />
      <TextLink onPress={() => onOpenPage('terms')}>{translate('navigation.term')}</TextLink>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    gap: theme.space.medium,
    paddingTop: theme.space.xxl,
  },
  row: { flexDirection: 'row', gap: theme.space.large },
});
