import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { DateUtils } from '@/i18n/dates';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export enum Type {
  COMING_SOON = 0,
  SOLD_OUT = 1,
}

const LOOKS = {
  [Type.COMING_SOON]: {
    texts: 'coming_soon',
    background: Images.comingSoonBg,
    icon: Images.comingSoonIcon,
    decoration: Images.comingSoonBgImage,
    place: { width: 165, height: 71, right: 12, bottom: 4, opacity: 0.7 },
    dateColor: '#5B46C7',
  },
  [Type.SOLD_OUT]: {
    texts: 'sold_out',
    background: Images.soldOutBg,
    icon: Images.soldOutIcon,
    decoration: Images.soldOutBgImage,
    place: { width: 54, height: 54, right: 4, bottom: -16, opacity: 0.5 },
    dateColor: Colors.red600,
  },
} as const;

interface Props {
  type: Type;
  /** Unix seconds. */
  availableDate?: number | null;
}

export const ProductStockBannerView = memo(function ProductStockBannerView({ type, availableDate }: Props) {
  const look = LOOKS[type];
  const texts = `detail_product.remind_me_${look.texts}` as const;
  return (
    <View style={styles.banner}>
      <Picture testID="imgBackground" source={look.background} fit="cover" style={StyleSheet.absoluteFill} />
      <Picture source={look.decoration} style={[styles.decoration, look.place]} />
      <View style={styles.titleRow}>
        <AppText testID="txtTitle" font="base16PoppinsSemiBold" color={Colors.white}>
          {translate(look.texts)}
        </AppText>
        <Picture testID="imgIcon" source={look.icon} size={21} />
        <Divider />
        {availableDate ? (
          <AppText
            testID="txtDate"
            font="base10SemiBold"
            color={look.dateColor}
            lineHeight={24}
            style={styles.pill}
          >
            {translate(`${texts}_available`, { date: DateUtils.convertToMonthAndYear2(availableDate) })}
          </AppText>
        ) : null}
      </View>
      <AppText testID="txtMessage" font="base12Regular" color={Colors.white} style={styles.message}>
        {translate(`${texts}_prefix`)}
        <Span face="OpenSansBold">{translate(`${texts}_bold`)}</Span>
        {translate(`${texts}_suffix`)}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  banner: { gap: theme.space.xxs, padding: theme.space.large, overflow: 'hidden' },
  decoration: { position: 'absolute' },
  // On a narrow phone the date moves under the title, whole.
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.space.xs },
  pill: {
    overflow: 'hidden',
    paddingHorizontal: theme.space.medium,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  message: { width: '90%' },
});
