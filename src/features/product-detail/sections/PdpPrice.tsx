import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder } from '@/components/feedback/Shimmer';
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
import { isDiscounted, type PriceEntry } from '../priceRules';

interface Props {
  item: PriceEntry;
  /** The price may yet come. */
  isAwaited: boolean;
  watched: boolean;
  onPressShare: () => void;
  onpressAddToWatchlist: () => void;
}

export const PdpPrice = memo(function PdpPrice({
  item,
  isAwaited,
  watched,
  onPressShare,
  onpressAddToWatchlist,
}: Props) {
  return (
    <View style={styles.block}>
      <View style={styles.mainRow}>
        <View style={styles.price}>
          {isAwaited && item.discountPrice === undefined ? (
            <ShimmerPlaceholder style={styles.awaited} />
          ) : (
            <AppText testID="txtPdpPriceFinal" font="base20SemiBold" color={Colors.red400}>
              {formatRupiah(item.discountPrice)}
            </AppText>
          )}
        </View>
        <TouchableImageView
          accessibilityLabel="Bagikan"
          source={Images.shareIconGrey}
          size={24}
          hitSlop={theme.space.small}
          onPress={onPressShare}
        />
        <TouchableOsResponsive
          accessibilityLabel={watched ? 'Hapus dari watchlist' : 'Simpan ke watchlist'}
          hitSlop={theme.space.small}
          onPress={onpressAddToWatchlist}
        >
          <Picture
            testID={watched ? 'imgWatchlistActive' : 'imgWatchlistInActive'}
            source={watched ? Images.activeWatchlist : Images.addWatchList}
            size={24}
          />
        </TouchableOsResponsive>
      </View>
      {isDiscounted(item) && (
        <View style={[styles.formerRow, item.otherPrices.length > 0 && styles.aboveTiers]}>
          <AppText testID="txtPdpPriceNormal" font="base12Regular" color={Colors.black300} struck>
            {formatRupiah(item.normalPrice)}
          </AppText>
          <AppText testID="txtPdpDiscount" font="base10Bold" color={Colors.red400} style={styles.badge}>
            {translate('detail_product.discount', { total: item.objDiscount.discount })}
          </AppText>
        </View>
      )}
      {item.otherPrices.map(({ memberType, name, bottom }) => (
        <AppText key={memberType} font="base12Regular" color={Colors.black500} lineHeight={20}>
          {`${name}: `}
          <Span face="OpenSansSemiBold" color={Colors.black700}>
            {formatRupiah(bottom)}
          </Span>
        </AppText>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { paddingHorizontal: theme.space.large, paddingTop: theme.space.small },
  mainRow: { flexDirection: 'row', alignItems: 'center', gap: theme.space.large },
  price: { flex: 1 },
  awaited: { width: 150, height: 28 },
  formerRow: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  aboveTiers: { marginBottom: 13 },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: theme.space.xxs,
    paddingVertical: theme.space.xxxs,
    borderRadius: theme.radius.medium,
    backgroundColor: Colors.red100,
  },
});
