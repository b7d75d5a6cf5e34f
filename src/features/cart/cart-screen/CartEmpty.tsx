/*
 * Draws a centred picture, two texts and a button that leads to the product list, for a cart that
 * was read and has no lines.
 */
import { StyleSheet } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { ProductType } from '@/config/ProductType';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export function CartEmpty() {
  // push puts a new list screen on top of the stack even if one is already open, so going back
  // returns to the cart.
  const navigation = useAppNavigation();
  return (
    <StackView align="center" spacing={theme.space.large} style={styles.block}>
      <Picture source={Images.cartEmpty} size={100} />
      <StackView style={styles.column}>
        <AppText font="base16PoppinsSemiBold" align="center">
          {translate('cart.empty')}
        </AppText>
        <AppText font="base12Regular" color={theme.colors.font.tertiary} align="center">
          {translate('cart.offer')}
        </AppText>
        <SkyButton
          style={styles.button}
          onPress={() => navigation.push('ProductListScreen2', { type: ProductType.WHATS_NEW })}
        >
          {translate('cart.start')}
        </SkyButton>
      </StackView>
    </StackView>
  );
}

/**
 * The fixed column width makes both texts wrap under the picture, so a longer translation grows
 * downwards and not sideways. The top margin leaves a strip between this white block and whatever
 * is above it.
 */
const styles = StyleSheet.create({
  block: {
    marginTop: theme.space.small,
    paddingVertical: theme.space.xxxl,
    backgroundColor: theme.colors.white,
  },
  column: { width: 231 },
  button: { height: 40, marginTop: theme.space.small },
});
