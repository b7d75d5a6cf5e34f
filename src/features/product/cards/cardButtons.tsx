/*
 * Holds the buttons that product cards use. Those that buy or add to the cart from a card or the
 * watchlist wrap their handler in `usePressSpinner`, whose flag then shows them as busy. Each
 * button calls the hook itself, so one busy card does not affect its neighbours. What a press
 * means is left to the caller.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button, ButtonSize } from '@/components/buttons/Button';
import { SkyButton } from '@/components/buttons/SkyButton';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { usePressSpinner } from './usePressSpinner';

/**
 * `as const` keeps the labels as exact keys for `translate`, and the names of the actions become
 * the type of `action`.
 */
const ACTIONS = {
  addToCart: { testID: 'btnAddToCart', label: 'cart.addToCart' },
  remindMe: { testID: 'btnRemindMe', label: 'remindme.title' },
  buyNow: { testID: 'btnBuyNow', label: 'detail_product.buy_now' },
} as const;

export function ActionButton({ action, onPress }: { action: keyof typeof ACTIONS; onPress: () => void }) {
  const { isSpinning, spin } = usePressSpinner();
  const { testID, label } = ACTIONS[action];
  return (
    <Button
      testID={testID}
      text={translate(label)}
      buttonSize={ButtonSize.SMALL}
      loading={isSpinning}
      onPress={spin(onPress)}
    />
  );
}

export function FlashSaleButton({ isSoldOut, onBuy }: { isSoldOut: boolean; onBuy: () => void }) {
  // Called before the sold-out choice, because hooks must run in the same order on each render and
  // `isSoldOut` may change while the card is shown.
  const { isSpinning, spin } = usePressSpinner();
  const styleText = Fonts.style.base12PoppinsMedium;
  // The sold-out button is given no handler at all, so a press on it reaches nobody.
  return isSoldOut ? (
    <SkyButton backgroundColor={Colors.black40v2} fontColor={Colors.black200} styleText={styleText}>
      {translate('sold_out')}
    </SkyButton>
  ) : (
    <SkyButton loading={isSpinning} onPress={spin(onBuy)} styleText={styleText}>
      {translate('flashSale.buy')}
    </SkyButton>
  );
}

interface WatchlistButtonsProps {
  /**
   * Governs the cart button alone. An item that is sold out can still be removed from the list.
   */
  isAvailable: boolean;
  onRemove: () => void;
  onAddToCart: () => void;
}

/**
 * The cart button is disabled both when the item is unavailable and while it spins. The spinner
 * takes the place of icon and label, so `aria-busy` is what tells a screen reader about the wait.
 */
export function WatchlistButtons({ isAvailable, onRemove, onAddToCart }: WatchlistButtonsProps) {
  const { isSpinning, spin } = usePressSpinner();
  const ink = isAvailable ? Colors.white : Colors.black200;
  return (
    <View style={styles.row}>
      <Touchable aria-label="Hapus dari watchlist" onPress={onRemove} style={[styles.button, styles.trash]}>
        <Picture source={Images.deleteTrashIcon} size={18} />
      </Touchable>
      <Touchable
        role="button"
        aria-busy={isSpinning}
        disabled={!isAvailable || isSpinning}
        onPress={spin(onAddToCart)}
        style={[styles.button, styles.rest, isAvailable ? styles.filled : styles.greyed]}
      >
        {isSpinning ? (
          <ActivityIndicator color={Colors.white} />
        ) : (
          <>
            <Icon name="add" size={16} color={ink} />
            <AppText font="base12PoppinsMedium" color={ink}>
              Keranjang
            </AppText>
          </>
        )}
      </Touchable>
    </View>
  );
}

/** The one button of the what's-new and coming-soon lists. */
export function BadgeButton({ canBuy, onPress }: { canBuy: boolean; onPress: () => void }) {
  // `canBuy` changes only the icon and the words. The same `onPress` runs either way, so the
  // caller has to choose the matching action.
  return (
    <Touchable role="button" onPress={onPress} style={[styles.button, styles.filled]}>
      <Picture source={canBuy ? Images.plusWhite : Images.notifWhite} size={14} />
      <AppText font="base12PoppinsMedium" color={Colors.white}>
        {canBuy ? 'Keranjang' : 'Ingatkan Saya'}
      </AppText>
    </Touchable>
  );
}

/**
 * `trash` is 36 wide to match the button height of 36, which makes it square; `rest` takes what
 * remains of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.small },
  button: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.xxs,
    borderRadius: 5,
  },
  trash: { width: 36, borderWidth: 1, borderColor: Colors.blue500 },
  rest: { flex: 1 },
  filled: { backgroundColor: Colors.blue500 },
  greyed: { backgroundColor: Colors.black40v2 },
});
