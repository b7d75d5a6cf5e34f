/*
 * Draws the card that starts a self request: a title, a pill with the word for select, and a line
 * of explanation. It holds no state and hands the tap to its caller.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';
import { rowStyles } from './rowStyles';

export const ShippingMethodSelfRequestView = memo(function ShippingMethodSelfRequestView({
  onPress,
}: {
  /**
   * Called without arguments. A new function on each render would make memo draw the card again
   * each time.
   */
  onPress: () => void;
}) {
  // The whole card is the touch target. The pill looks like a button but has no handler of its
  // own, so a tap on it counts as one on the card.
  return (
    <TouchableOsResponsive
      testID="btnShippingMethodSelfRequest"
      role="button"
      onPress={onPress}
      style={rowStyles.card}
    >
      <View style={rowStyles.line}>
        <AppText testID="txtName" font="base14PoppinsSemiBold">
          {translate('shipping_method.self_request.title')}
        </AppText>
        <View style={styles.pill}>
          <AppText testID="txtSelect" font="base12PoppinsMedium" color={theme.colors.font.interactive}>
            {translate('select')}
          </AppText>
        </View>
      </View>
      <AppText testID="txtInfo" font="base12Regular" color={theme.colors.font.tertiary}>
        {translate('shipping_method.self_request.info')}
      </AppText>
    </TouchableOsResponsive>
  );
});

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.xxxs,
    borderWidth: theme.borderWidths.small,
    borderColor: theme.colors.border.active,
    borderRadius: theme.space.large,
  },
});
