/*
 * Lays out the account tab's rows in three cards: the member's settings, the shopping screens, and
 * the shop's pages with, on iOS, the account deletion. It holds no state: what a press does, and
 * whether the PIN row shows, comes from the object that useAccountTab returns. Rows that need a
 * verified account go through openIfVerified, directly or inside openPin, and an unverified member
 * gets the verification modal instead of the route.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/layout/Card';
import { translate } from '@/i18n/translator';
import { device } from '@/platform/device';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { ProfileRowItem, SwitchButton } from './menuRows';
import type { AccountTab } from './useAccountTab';

/**
 * Each entry is a translation key, a picture and a route. The const assertion keeps the literal
 * types, so translate and openIfVerified receive exact keys and route names rather than plain
 * strings. The route is also the React key, so it may appear once in the list.
 */
const SHOPPING_ROWS = [
  ['navigation.history', Images.riwayatBelanjaProfile, 'PurchaseHistoryScreen'],
  ['navigation.saved_cart', Images.savedCartProfile, 'SavedCartScreen'],
  ['deposit.title', Images.account_balance_wallet, 'DepositScreen'],
  ['navigation.watched_list', Images.addWatchList, 'WatchListScreen'],
  ['navigation.my_review', Images.reviewSaya, 'ReviewSayaScreen'],
  ['navigation.setting_address', Images.alamatProfile, 'SettingAddressScreen'],
] as const;

/**
 * The tab's newsletter object is spread into the switch row, so its property names must stay those
 * of SwitchButton's props.
 */
export function AccountMenu({ tab }: { tab: AccountTab }) {
  return (
    <View style={styles.menu}>
      <Card style={styles.card}>
        <ProfileRowItem
          text={translate('navigation.edit_profile')}
          imgSource={Images.editProfile}
          onPress={tab.openProfile}
        />
        <ProfileRowItem
          text={translate('navigation.change_password')}
          imgSource={Images.changePasswordProfile}
          onPress={() => tab.openIfVerified('UbahPasswordScreen')}
        />
        {tab.hasPin && (
          <ProfileRowItem
            text={translate('deposit_pin.setup_title')}
            imgSource={Images.setPinDepositProfile}
            onPress={tab.openPin}
          />
        )}
        <SwitchButton
          text={translate('my_account.newsletter')}
          imgSource={Images.newsletter}
          {...tab.newsletter}
        />
      </Card>
      <Card style={styles.card}>
        {SHOPPING_ROWS.map(([text, picture, route]) => (
          <ProfileRowItem
            key={route}
            text={translate(text)}
            imgSource={picture}
            onPress={() => tab.openIfVerified(route)}
          />
        ))}
      </Card>
      <Card style={styles.card}>
        <ProfileRowItem
          text={translate('navigation.about_us')}
          imgSource={Images.tentangKamiProfile}
          onPress={() => tab.openShopPage('about')}
        />
        {device.os === 'ios' && (
          <ProfileRowItem
            text={translate('my_account.delete_account')}
            imgSource={Images.deleteAccountOutline}
            onPress={tab.openDeletion}
          />
        )}
        <ProfileRowItem
          text={translate('navigation.help')}
          imgSource={Images.bantuanProfile}
          onPress={() => tab.openShopPage('help')}
        />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { gap: theme.space.small, padding: theme.space.medium },
  card: { paddingVertical: theme.space.xxs },
});
