/*
 * Draws one store as a card that can be pressed: its name, whether the goods are available, and
 * the count, weight and price of the order there. shownOption picks the option that speaks for the
 * store, and nearly everything else is derived from that and from the requested lines. An option
 * that is not enabled, or none at all, leaves a grey card with just the name and the reason.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoType, InfoView } from '@/components/feedback/InfoView';
import { Line } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import type { SkuLineInput } from '@/graphql/generated/schema';
import { amountText } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { ImageSizes } from '@/theme/ImageSizes';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { OptionStatus } from '../OptionStatus';
import { rowStyles } from './rowStyles';
import { type ListedStore, shownOption, totalsOf } from './shippingWays';

interface Props {
  data: ListedStore;
  /**
   * The lines asked for. totalsOf weighs them against the option to get the totals.
   */
  requested: readonly SkuLineInput[];
  isRecommendation: boolean;
  /**
   * Gets the whole store back, so the list can share one stable function among its rows and memo
   * can skip those that did not change.
   */
  onPress: (store: ListedStore) => void;
}

const { font } = theme.colors;

export const ShippingMethodItemView = memo(function ShippingMethodItemView(props: Props) {
  const { data: store, requested, isRecommendation, onPress } = props;
  const option = shownOption(store);
  // The strict comparison makes a missing option, null and undefined all count as disabled. It
  // also lets TypeScript treat option as present wherever isEnabled holds.
  const isEnabled = option?.isEnabled === true;
  // A missing count and 0 both mean that nothing is lacking. With 2 the card shows the option's
  // warning text, or "-" if that is empty. Without an option this is true as well, but the
  // disabled branch never reads it.
  const isEnough = !option?.totalDisabledSku;
  // A recommended store that is disabled gets no badge, and no extra room for one either.
  const hasBadge = isEnabled && isRecommendation;
  const { count, weight, price } = totalsOf(option, requested);

  return (
    <TouchableOsResponsive
      testID={`btnShippingMethod${store.name}`}
      role="button"
      disabled={!isEnabled}
      onPress={() => onPress(store)}
      style={[rowStyles.card, !isEnabled && styles.disabled, hasBadge && styles.belowBadge]}
    >
      <View style={rowStyles.line}>
        <View style={rowStyles.wide}>
          <AppText testID="txtName" font="base14PoppinsSemiBold">
            {store.name || '-'}
          </AppText>
          {isEnabled ? (
            <OptionStatus
              type={option.type}
              isEnough={isEnough}
              status={isEnough ? translate('shipping_method.stock.all_available') : option.warningText || '-'}
              typeTestID="txtAvailable"
              statusTestID={isEnough ? 'txtSuccess' : 'txtError'}
            />
          ) : (
            <AppText testID="txtError" font="base12Regular" color={font.error}>
              {option?.disabledText}
            </AppText>
          )}
        </View>
        <Picture source={Images.arrowRight} size={14} tint={isEnabled ? font.interactive : font.disabled} />
      </View>
      {isEnabled && (
        <>
          {store.warning ? (
            <InfoView
              testID="viewWarning"
              type={InfoType.ALERT}
              disableFlex
              data={[{ message: store.warning }]}
            />
          ) : null}
          <Line />
          <View style={rowStyles.line}>
            <AppText testID="txtTotal" font="base12Regular" color={font.tertiary} style={rowStyles.wide}>
              {translate('shipping_method.total', { qty: count, weight: weight.toFixed(1) })}
            </AppText>
            <AppText testID="txtPrice" font="base14PoppinsSemiBold">
              {amountText(price)}
            </AppText>
          </View>
        </>
      )}
      {hasBadge && (
        <Picture
          source={Images.recommendation}
          {...ImageSizes.recommendation}
          accessibilityLabel="Rekomendasi"
          style={styles.badge}
        />
      )}
    </TouchableOsResponsive>
  );
});

/**
 * The badge sticks out of the card by half its height. Were it 24 high, it would sit at top -12,
 * and the card would get a margin of 12 to make room.
 */
const BADGE_OVERHANG = ImageSizes.recommendation.height / 2;

/**
 * belowBadge and badge belong together: without the margin the badge would reach into whatever
 * stands above the card.
 */
const styles = StyleSheet.create({
  disabled: { backgroundColor: Colors.black40v2 },
  belowBadge: { marginTop: BADGE_OVERHANG, paddingTop: theme.space.large },
  badge: { position: 'absolute', top: -BADGE_OVERHANG, left: 0 },
});
