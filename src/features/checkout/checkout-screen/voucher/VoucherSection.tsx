import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { CheckoutSection, sectionStyles } from '../CheckoutSection';
import type { Voucher } from './useVoucher';
import { VoucherSheet } from './VoucherSheet';

interface Props {
  voucher: Voucher;
  isPickup: boolean;
  onVerifyPhone: () => void;
}

export function VoucherSection({ voucher, isPickup, onVerifyPhone }: Props) {
  const { code, isApplied, forbidsPaying: isUnusable } = voucher;
  return (
    <CheckoutSection>
      <View style={[sectionStyles.box, styles.card, isUnusable && styles.unusable]}>
        <View style={sectionStyles.row}>
          <TouchableOsResponsive
            testID="btnVoucher"
            role="button"
            hitSlop={theme.space.medium}
            onPress={voucher.showInput}
            style={[sectionStyles.row, sectionStyles.fill]}
          >
            <Picture
              source={Images.coupon}
              width={31}
              height={20}
              tint={isUnusable ? Colors.black200 : Colors.blue500}
            />
            <View style={sectionStyles.fill}>
              <AppText font="base14SemiBold">
                {isApplied
                  ? translate('shipment.you_save', { save: formatRupiah(voucher.discount) })
                  : translate('shipment.using_voucher')}
              </AppText>
              {isApplied && (
                <AppText font="base12Regular" color={Colors.black500}>
                  Voucher <Span face="OpenSansSemiBold">{code}</Span> Berhasil Digunakan
                </AppText>
              )}
            </View>
            {code === '' && <Icon name="chevron-right" size={22} color={Colors.blue500} />}
          </TouchableOsResponsive>
          {code !== '' && (
            <TouchableImageView
              accessibilityLabel="Hapus voucher"
              source={Images.close}
              size={12}
              tint={Colors.black500}
              hitSlop={theme.space.small}
              onPress={voucher.clear}
              style={styles.clear}
            />
          )}
        </View>
        {isUnusable && (
          <View style={sectionStyles.row}>
            <Picture source={Images.errorExclamation} size={14} />
            <AppText role="alert" font="base12Regular" color={Colors.red600} style={sectionStyles.fill}>
              {translate(isPickup ? 'shipment.voucher_invalid_pickup' : 'shipment.voucher_mismatch_shipping')}
            </AppText>
          </View>
        )}
      </View>
      {voucher.isInputOpen && <VoucherSheet {...voucher.input} onVerifyPhone={onVerifyPhone} />}
    </CheckoutSection>
  );
}

const styles = StyleSheet.create({
  card: { gap: theme.space.small },
  unusable: { borderColor: Colors.red500 },
  clear: { padding: theme.space.xs },
});
