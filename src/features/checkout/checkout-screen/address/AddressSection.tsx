import { StyleSheet, View, type ViewProps } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { FeatureFlags } from '@/config/FeatureFlags';
import { legacyAddressText } from '@/features/address/addressText';
import { ItemSettingAddress } from '@/features/address/cards/ItemSettingAddress';
import { SettingAddressItemView } from '@/features/address/cards/SettingAddressItemView';
import { type TranslationKey, translate } from '@/i18n/translator';
import type { LegacyDropshipAddress } from '@/navigation/params/address';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { CheckoutSection, sectionStyles } from '../CheckoutSection';
import { type CheckoutAddress, isDropshipAddress } from './chosenAddress';

interface Props extends Pick<ViewProps, 'onLayout'> {
  addressData?: CheckoutAddress;
  onPressAddAddress: () => void;
  onPressheader: () => void;
}

function changeLabel(address: CheckoutAddress): TranslationKey {
  if ('recipientName' in address) return 'checkout.edit_address';
  if ('encodedId' in address) return 'checkout.choose_address';
  return isDropshipAddress(address) ? 'change' : 'checkout.change_address';
}

export function AddressSection({ addressData: address, onPressAddAddress, onPressheader, onLayout }: Props) {
  return (
    <CheckoutSection
      testID="viewAdrressSection"
      title={translate('address.shipping_address')}
      titleTestID="txtTitle"
      onLayout={onLayout}
      aside={
        address && (
          <TouchableOsResponsive
            testID="btnHeader"
            role="button"
            onPress={onPressheader}
            style={styles.button}
          >
            <AppText
              testID={'recipientName' in address ? 'txtEditAlamat' : 'txtChangeAddress'}
              font="base12SemiBold"
              color={Colors.blue500}
            >
              {translate(changeLabel(address))}
            </AppText>
          </TouchableOsResponsive>
        )
      }
    >
      {address ? <AddressCard address={address} /> : <NoAddress onPress={onPressAddAddress} />}
    </CheckoutSection>
  );
}

function AddressCard({ address }: { address: CheckoutAddress }) {
  if ('recipientName' in address) return <DropshipAddressItem data={address} />;
  if ('encodedId' in address) {
    return (
      <View style={sectionStyles.box}>
        <ItemSettingAddress data={address} showMainbagde hidePadding />
      </View>
    );
  }
  return (
    <SettingAddressItemView
      address={address}
      isDropShip={isDropshipAddress(address)}
      hideBorderBottom
      hideMore
      hideEdit
      disablePress
      autoWidth
    />
  );
}

function DropshipAddressItem({ data }: { data: LegacyDropshipAddress }) {
  return (
    <View testID="viewDropship" style={[sectionStyles.box, styles.dropship]}>
      <AppText testID="txtRecipientName" font="base14SemiBold">
        {data.recipientName}
      </AppText>
      <AppText testID="txtTelephone" font="base12Regular">
        {data.telephone}
      </AppText>
      <AppText testID="txtAddress" font="base12Regular" color={Colors.black500} lineHeight={18}>
        {legacyAddressText(data)}
      </AppText>
    </View>
  );
}

function NoAddress({ onPress }: { onPress: () => void }) {
  const isPinPoint = FeatureFlags.pin_point_address;
  return (
    <>
      {isPinPoint && (
        <View style={sectionStyles.row}>
          <Picture source={Images.emptyAddress} width={37.75} height={40} />
          <AppText font="base12Regular" style={sectionStyles.fill}>
            Silakan tambahkan alamat Anda terlebih dahulu untuk mempermudah proses transaksi
          </AppText>
        </View>
      )}
      <TouchableOsResponsive
        role="button"
        onPress={onPress}
        style={[styles.button, sectionStyles.row, styles.add]}
      >
        {!isPinPoint && <Picture testID="imgAddAddress" source={Images.plusAddBlue} size={16} />}
        <AppText testID="txtAddAddress" font="base12SemiBold" color={Colors.blue500}>
          {isPinPoint ? 'Tambah Alamat' : translate('checkout.address_title')}
        </AppText>
      </TouchableOsResponsive>
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    paddingHorizontal: theme.space.medium,
    paddingVertical: theme.space.xs,
    borderWidth: 1,
    borderColor: Colors.blue500,
    borderRadius: theme.radius.large,
  },
  add: { height: 37, justifyContent: 'center' },
  dropship: { gap: theme.space.xxs },
});
