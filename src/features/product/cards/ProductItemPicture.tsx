/*
 * Draws the square picture of a product card with what lies on it: a veil that tells why the
 * product cannot be bought, a heart for the watchlist and a badge. The veil is chosen by `Overlay`
 * from the archive flag, the kind of list, the badge and the stock, in that order. Heart and badge
 * come after the veil and so stay clear above it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { NO_IMAGE } from '@/config/constants';
import { FeatureFlags } from '@/config/FeatureFlags';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import type { ProductListEntry } from '../model/ProductUi';
import { isEntryAvailable } from './cardRules';
import { cardStyles } from './cardStyles';
import { Image } from './Image';
import { Veil } from './Veil';

const BADGES = {
  COMING_SOON: { text: 'Akan Datang', backgroundColor: Colors.orange500 },
  NEW: { text: 'Baru', backgroundColor: Colors.blue500 },
};

interface Props {
  product: ProductListEntry;
  /**
   * Wins over the other reasons for a veil, and is decided by the card, not read from the product
   * here.
   */
  isArchived: boolean;
  /** The what's-new and coming-soon lists, which say nothing about stock. */
  isLaunchList: boolean;
  /** Without it there is no heart. */
  onPressHeart?: () => void;
}

export function ProductItemPicture(props: Props) {
  const { product, onPressHeart } = props;
  const { imageUrl, isWatched } = product;
  // Stays empty when the product has no badge, and the badge view is then left out.
  const badge = product.badge && BADGES[product.badge];
  return (
    <View style={cardStyles.square}>
      <Image source={{ uri: imageUrl || NO_IMAGE.large }} style={StyleSheet.absoluteFill} />
      <Overlay {...props} />
      {onPressHeart && (
        <Touchable
          aria-label={isWatched ? 'Hapus dari watchlist' : 'Simpan ke watchlist'}
          hitSlop={theme.space.small}
          onPress={onPressHeart}
          style={styles.heart}
        >
          <Icon
            name={isWatched ? 'favorite' : 'favorite-border'}
            size={15}
            color={isWatched ? Colors.red500 : Colors.black}
          />
        </Touchable>
      )}
      {badge && (
        <View style={[styles.badge, { backgroundColor: badge.backgroundColor }]}>
          <AppText font="base10SemiBold" color={Colors.white}>
            {badge.text}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * The first case that fits decides, so the order of the checks is part of the rule.
 */
function Overlay({ product, isArchived, isLaunchList }: Props) {
  const look = FeatureFlags.plp ? 'light' : 'dark';
  // Two veils, one inside the other: the outer one is light and carries the label, the inner one
  // follows the feature flag and has none.
  if (isArchived) {
    return (
      <Veil testID="viewInactive" look="light" label={translate('product_list.inactive')}>
        <Veil testID="viewEmpty" look={look} />
      </Veil>
    );
  }
  // Must come before the badge check, or the products of a coming-soon list would be veiled.
  if (isLaunchList) return null;
  // A coming-soon product gets a veil without words, as its badge already says why. A new one goes
  // on to the stock check like a product without a badge.
  if (product.badge && product.badge !== 'NEW') return <Veil testID="viewEmpty" look={look} />;
  if (isEntryAvailable(product)) return null;
  const label = translate('detail_product.sold');
  // Reached only by products that are not available; the feature flag changes the look and puts
  // the label in capitals.
  return <Veil testID="viewEmpty" look={look} label={FeatureFlags.plp ? label.toUpperCase() : label} />;
}

/**
 * The heart is a circle because its radius is half of its 28 points; `hitSlop` makes the area that
 * takes a tap larger than that.
 */
const styles = StyleSheet.create({
  heart: {
    position: 'absolute',
    right: theme.space.xs,
    bottom: theme.space.xs,
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFFCC',
  },
  badge: {
    position: 'absolute',
    top: theme.space.small,
    left: theme.space.small,
    paddingHorizontal: theme.space.xs,
    paddingVertical: theme.space.xxxs,
    borderRadius: 3,
  },
});
