/*
 * Draws one order line as a framed row: the picture on the left, and the SKU, name, quantity,
 * price and warranty on the right. It decides nothing about the warranty download itself: the
 * parent allows it by passing a handler, and the button appears only if the item has a guarantee
 * as well.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { NO_IMAGE } from '@/config/constants';
import type { OrderItem } from '@/features/orders/Order';
import { Label, sectionStyles } from '@/features/orders/views/Section';
import { DateUtils } from '@/i18n/dates';
import { amountText } from '@/i18n/money';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

/**
 * The text column takes the width that is left, so a larger picture narrows the name.
 */
export const ITEM_PICTURE_SIZE = 75;

interface Props {
  item: OrderItem;
  /**
   * Runs on a press of the name alone; the picture and the price do not respond.
   */
  onPress: () => void;
  /** Given when the warranty card can be downloaded. */
  onPressDownload?: () => void;
}

export function OrderItemBox({ item, onPress, onPressDownload }: Props) {
  // Undefined both without a guarantee and for a guarantee without an end date. The first leaves
  // out the warranty row; the second keeps it and shows "Bergaransi" where the date would stand.
  const expiredAt = item.guarantee?.expiredAt;
  // A missing quantity reads "- x" before the price, while 0 stays "0 x". An empty image address
  // falls back to the placeholder picture, just as a missing one does.
  return (
    <View style={itemBoxStyles.box}>
      <Picture source={item.imageUrl || NO_IMAGE.medium} size={ITEM_PICTURE_SIZE} />
      <View style={itemBoxStyles.texts}>
        <AppText font="base12Regular" color={Colors.black500}>
          SKU <Span face="OpenSansBold">{item.id}</Span>
        </AppText>
        <TouchableOsResponsive role="link" onPress={onPress}>
          <AppText font="base13SemiBold" numberOfLines={2}>
            {item.name}
          </AppText>
        </TouchableOsResponsive>
        <AppText font="base12Regular">{`${item.quantity ?? '-'} x ${amountText(item.price?.bottom)}`}</AppText>
        {item.guarantee && (
          <View style={sectionStyles.spread}>
            <Label text="Garansi" />
            <AppText font="base12SemiBold" color={Colors.green500} align="right" style={styles.expiry}>
              {expiredAt ? DateUtils.toMoment(expiredAt).format('D MMMM YYYY') : 'Bergaransi'}
            </AppText>
          </View>
        )}
        {item.guarantee && onPressDownload && (
          <TouchableOsResponsive role="button" onPress={onPressDownload} style={styles.download}>
            <AppText font="base11SemiBold" color={Colors.blue500}>
              Download kartu garansi
            </AppText>
          </TouchableOsResponsive>
        )}
      </View>
    </View>
  );
}

/**
 * Exported, so a change here also reaches whatever else is laid out with these styles.
 */
export const itemBoxStyles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: theme.space.medium,
    padding: theme.space.medium,
    borderWidth: 1,
    borderColor: Colors.black50,
    borderRadius: theme.radius.large,
  },
  texts: { flex: 1, gap: theme.space.xxs },
});

const styles = StyleSheet.create({
  expiry: { flex: 1 },
  download: {
    alignSelf: 'flex-end',
    paddingVertical: theme.space.xs,
    paddingHorizontal: theme.space.small,
    borderWidth: 1,
    borderColor: Colors.blue500,
    borderRadius: theme.radius.medium,
  },
});
