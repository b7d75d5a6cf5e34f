/*
 * Draws the bar at the top of the product page: back, a search field, the cart with its badge, and
 * customer service. Back and cart navigate from here, while search and chat are handed to the
 * caller. The search field is a button made to look like an input, so nothing is typed in it.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { BadgeScreen } from '@/features/cart/BadgeScreen';
import { type CartShakeHandle, HeaderCartButton } from '@/features/cart/header-button/HeaderCartButton';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics, useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

interface Props {
  /**
   * Passed straight on to the cart button, so that the page can reach that button's handle without
   * knowing how the header is built.
   */
  cartRef: Ref<CartShakeHandle>;
  onPressSearch: () => void;
  onPressChat: () => void;
}

export function HeaderDetail({ cartRef, onPressSearch, onPressChat }: Props) {
  // Added to the height as well as to the padding, because the height includes the padding. With a
  // bar of 56 and an inset of 24 the header is 80 high and its row keeps the full 56.
  const { navBarPaddingTop } = useBarMetrics();
  // Back asks for the focus first: on a second quick tap this screen has already lost it, and no
  // further screen is closed. The cart is pushed, so it opens on top even when another cart screen
  // lies deeper in the stack.
  const navigation = useAppNavigation();
  return (
    <View
      style={[
        styles.header,
        { height: Metrics.navBarHeight + navBarPaddingTop, paddingTop: navBarPaddingTop },
      ]}
    >
      <TouchableImageView
        controlId="back"
        accessibilityLabel="Kembali"
        source={Images.arrowBack}
        size={18}
        tint={Colors.blue500}
        hitSlop={theme.space.medium}
        onPress={() => navigation.isFocused() && navigation.goBack()}
      />
      <Touchable testID="btnPdpSearch" role="button" onPress={onPressSearch} style={styles.search}>
        <Picture source={Images.searchIcon} size={12} tint={Colors.black300} />
        <AppText font="base12Regular" color={Colors.black300} numberOfLines={1}>
          {translate('header_home.placeholder')}
        </AppText>
      </Touchable>
      <HeaderCartButton ref={cartRef} onPress={() => navigation.push('SecondaryCartScreen')}>
        <Picture source={Images.shoppingCart} size={22} tint={Colors.blue500} />
        <View style={styles.badge}>
          <BadgeScreen />
        </View>
      </HeaderCartButton>
      <TouchableImageView
        accessibilityLabel="Layanan pelanggan"
        source={Images.supportAgent}
        tint={Colors.black400}
        hitSlop={theme.space.xs}
        onPress={onPressChat}
      />
    </View>
  );
}

/**
 * The search field takes the width the icons leave, and its text is cut to one line. The badge is
 * positioned absolutely over the cart's corner, so its appearing does not move the icons.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    paddingHorizontal: theme.space.large,
    backgroundColor: Colors.white,
  },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    height: 36,
    paddingHorizontal: theme.space.medium,
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.gray10,
  },
  badge: { position: 'absolute', top: -5, right: -5 },
});
