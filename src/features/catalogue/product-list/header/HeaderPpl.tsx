import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { type CartShakeHandle, HeaderCartButton } from '@/features/cart/header-button/HeaderCartButton';
import { useCartCount } from '@/features/cart/useCartCount';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics, useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { CountBadge } from './CountBadge';
import type { HeaderTexts } from './headerRules';
import { SearchBox } from './SearchBox';

interface Props extends HeaderTexts {
  ref: Ref<CartShakeHandle>;
  onPressSearch: () => void;
  onPressClearSearch: () => void;
  onPressShare: () => void;
  /** A second row. */
  children?: ReactNode;
}

export function HeaderPpl({ ref, title, placeholder, withSearch, withShare, children, ...on }: Props) {
  const { navBarPaddingTop } = useBarMetrics();
  const navigation = useAppNavigation();
  const cartCount = useCartCount();
  // Equal sides keep the title centred whatever buttons are shown.
  const side = !withSearch && styles.equalSide;

  return (
    <View style={[styles.header, { paddingTop: navBarPaddingTop }]}>
      <View style={styles.row}>
        <View style={side}>
          <TouchableImageView
            controlId="back"
            testID="btnBack"
            accessibilityLabel="Kembali"
            source={Images.arrowBack}
            size={18}
            tint={Colors.blue500}
            onPress={navigation.goBack}
            style={styles.back}
          />
        </View>
        {withSearch ? (
          <SearchBox
            keyword={title}
            scope={placeholder}
            onPress={on.onPressSearch}
            onPressClear={on.onPressClearSearch}
          />
        ) : (
          <AppText
            testID="txtHeaderTitle"
            role="heading"
            font="base16PoppinsSemiBold"
            align="center"
            numberOfLines={1}
            style={styles.title}
          >
            {title}
          </AppText>
        )}
        <View style={side}>
          <View style={styles.actions}>
            {withShare && (
              <TouchableImageView
                accessibilityLabel="Bagikan"
                source={Images.shareIconGrey}
                size={24}
                hitSlop={theme.space.xs}
                onPress={on.onPressShare}
              />
            )}
            <HeaderCartButton ref={ref} onPress={() => navigation.navigate('SecondaryCartScreen')}>
              <Picture source={Images.shoppingCartOutline} size={24} style={styles.cart} />
              <CountBadge testID="txtCartBadge" count={cartCount} style={styles.badge} />
            </HeaderCartButton>
          </View>
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', height: Metrics.navBarHeight },
  equalSide: { flex: 1 },
  back: {
    alignSelf: 'flex-start',
    height: 36,
    paddingLeft: theme.space.large,
    paddingRight: theme.space.medium,
  },
  title: { flex: 2 },
  actions: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: theme.space.medium,
    paddingHorizontal: theme.space.medium,
  },
  cart: { marginRight: theme.space.xs },
  badge: { position: 'absolute', top: -3, left: 8 },
});
