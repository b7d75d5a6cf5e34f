import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { CountDownDays2, type CountedPeriod } from './CountDownDays2';

interface PromotionProps {
  promoName?: string | null;
  period: CountedPeriod;
}

export function PromotionBanner({ promoName, period }: PromotionProps) {
  return (
    <View style={styles.strip}>
      <Picture source={Images.bgCountDown} fit="cover" style={StyleSheet.absoluteFill} />
      <AppText font="base14PoppinsSemiBold" color={Colors.white} numberOfLines={2} style={styles.fill}>
        {promoName}
      </AppText>
      <CountDownDays2 period={period} />
    </View>
  );
}

export function InactiveWarning({ isArchived }: { isArchived: boolean }) {
  return (
    <View style={[styles.strip, styles.warning]}>
      <Picture source={Images.warning} size={24} />
      <View style={styles.fill}>
        <AppText font="base13SemiBold">{translate('detail_product.inactive')}</AppText>
        {!isArchived && (
          <AppText font="base12Regular">{translate('detail_product.product_not_sell')}</AppText>
        )}
      </View>
    </View>
  );
}

interface LotPurchaseProps {
  additionalInfo: string;
  /** Without it there is no offer to buy in bulk. */
  onPressContact?: () => void;
}

export function LotPurchase({ additionalInfo, onPressContact }: LotPurchaseProps) {
  return (
    <View style={styles.lot}>
      {onPressContact && (
        <>
          <Line />
          <AppText font="base13Regular">
            {translate('detail_product.buy_group')}
            <Span role="link" face="OpenSansSemiBold" color={Colors.blue500} onPress={onPressContact}>
              {translate('here')}
            </Span>
          </AppText>
        </>
      )}
      <AppText font="base16PoppinsSemiBold">{translate('detail_product.important_info')}</AppText>
      <View style={styles.info}>
        <Picture source={Images.additionalInformationNew} size={18} />
        <AppText font="base12Regular" lineHeight={18} style={styles.fill}>
          {additionalInfo}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    minHeight: 56,
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.small,
  },
  warning: { backgroundColor: '#FFF4D0' },
  fill: { flex: 1 },
  lot: { gap: theme.space.medium, padding: theme.space.large, paddingTop: 0 },
  info: { flexDirection: 'row', gap: theme.space.small },
});
