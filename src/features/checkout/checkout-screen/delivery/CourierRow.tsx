/*
 * Draws one courier as a radio row with its name, delivery days and charge, followed by an
 * optional HTML note and a warning. A warning code makes the courier unavailable, which disables
 * the radio, greys its texts and replaces the charge with the warning below. The row holds no
 * state, so the mark and the effect of each press come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { RadioButtonBlue } from '@/components/selection/RadioButton';
import { AppText } from '@/components/text/AppText';
import { HtmlText } from '@/components/text/HtmlText';
import { Touchable } from '@/components/touchables/Touchable';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { links } from '@/platform/links';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { sectionStyles } from '../CheckoutSection';
import { type Courier, daysText, rateText, warningText } from './couriers';

interface Props {
  courier: Courier;
  isMarked: boolean;
  onPress: () => void;
  onPressInfo: () => void;
}

const OPENABLE = /^(https?|mailto|tel):/i;

/**
 * The note is part of the courier's data, so its links are tested before the platform gets them.
 * Pressing one that does not match does nothing.
 */
const openLink = (url: string) => OPENABLE.test(url) && links.open(url);

export function CourierRow({ courier, isMarked, onPress, onPressInfo }: Props) {
  const isUnavailable = Boolean(courier.warningCode);
  // Left undefined for an available courier, so the name keeps the default text colour and the
  // days fall back to black500.
  const greyed = isUnavailable ? Colors.black200 : undefined;

  return (
    <View style={styles.courier}>
      <View style={styles.top}>
        <Touchable
          role="radio"
          aria-checked={isMarked}
          disabled={isUnavailable}
          hitSlop={theme.space.medium}
          onPress={onPress}
          style={[sectionStyles.row, sectionStyles.fill]}
        >
          <RadioButtonBlue isActived={isMarked} inactiveColor={greyed} />
          <View style={sectionStyles.priced}>
            <View>
              <AppText font="base14SemiBold" color={greyed}>
                {courier.name}
              </AppText>
              <AppText font="base12Regular" color={greyed ?? Colors.black500}>
                {daysText(courier)}
              </AppText>
            </View>
            {!isUnavailable && <Charge courier={courier} />}
          </View>
        </Touchable>
        {courier.isRateHidden && (
          <TouchableImageView
            accessibilityLabel={translate('shipment.torvak_courier')}
            source={Images.blueInfoCircle}
            size={INFO_SIZE}
            hitSlop={theme.space.medium}
            onPress={onPressInfo}
            style={styles.info}
          />
        )}
      </View>
      {courier.information ? (
        <HtmlText
          html={courier.information}
          color={Colors.black500}
          onPressLink={openLink}
          style={styles.note}
        />
      ) : null}
      {isUnavailable && (
        <View style={[sectionStyles.row, styles.note]}>
          <Picture source={Images.errorExclamation} size={14} />
          <AppText font="base12Regular" color={Colors.red600}>
            {warningText(courier)}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * Shows the total fee with one line below it: the weight if the rate is hidden, otherwise the
 * rate. A hidden rate also brings the info button, which lies over the bottom right corner of the
 * row, so the weight gets a margin to keep clear of it.
 */
function Charge({ courier }: { courier: Courier }) {
  const { isRateHidden, weight } = courier;
  return (
    <View style={sectionStyles.amount}>
      <AppText font="base14SemiBold" align="right">
        {formatRupiah(courier.totalFee)}
      </AppText>
      <AppText
        font="base12Regular"
        color={Colors.black500}
        align="right"
        style={isRateHidden && styles.beforeInfo}
      >
        {isRateHidden ? `${weight} ${translate('pembayaran.kilo_unit')}` : rateText(courier)}
      </AppText>
    </View>
  );
}

/**
 * Serves as both the icon's size and part of the margin beside it, so the two change together. The
 * components above can use it because they render only after the module has been evaluated.
 */
const INFO_SIZE = 15;

/**
 * The info button is placed against the top view, its parent, because React Native views are
 * positioned relatively by default. Moving it out of that view would move it on the screen.
 */
const styles = StyleSheet.create({
  courier: {
    gap: theme.space.xxs,
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.medium,
  },
  top: { flexDirection: 'row' },
  // Beside the radio rather than in it, where a screen reader would not reach it.
  info: { position: 'absolute', right: 0, bottom: 1 },
  beforeInfo: { marginRight: INFO_SIZE + theme.space.xxs },
  note: { marginLeft: 26 },
});
