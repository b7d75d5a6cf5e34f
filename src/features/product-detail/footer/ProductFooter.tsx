import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SkyButton } from '@/components/buttons/SkyButton';
import { BottomBar } from '@/components/layout/BottomBar';
import { StepperView } from '@/features/cart/cart-line/StepperView';
import { translate } from '@/i18n/translator';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import type { ProductPage } from '../product-screen/useProductDetailScreen';
import { useQuantity } from './useQuantity';

const STEPPER_IDS = { minus: 'btnPdpQtyMinus', field: 'inputPdpQty', plus: 'btnPdpQtyPlus' };

export function ProductFooter({ page }: { page: ProductPage }) {
  const { shown, stock, flashSale, cart } = page;
  const field = useQuantity();
  const bottomPadding = useBottomPadding();

  if (stock.isSoldOut) {
    return (
      <BottomBar>
        <Button testID="btnPdpRemindMe" text={translate('remindme.button')} onPress={stock.openReminder} />
      </BottomBar>
    );
  }
  // Without a bar, the page still ends above the system's navigation area.
  if (!stock.canBuy) return <View style={bottomPadding} />;
  if (shown.product?.event) {
    return (
      <BottomBar>
        <SkyButton
          testID="btnBuy"
          disabled={flashSale.isSoldOut || shown.entry.discountPrice === undefined}
          loading={flashSale.isChecking}
          onPress={flashSale.buy}
          style={styles.buyNow}
        >
          {translate('event_product.buy')}
        </SkyButton>
      </BottomBar>
    );
  }
  return (
    <BottomBar style={styles.row}>
      <StepperView
        testIDs={STEPPER_IDS}
        value={field.text}
        isMinusDisabled={!field.canDecrease}
        isPlusDisabled={!field.canIncrease}
        onStep={field.step}
        onChangeText={field.type}
        onBlur={field.restore}
        style={styles.stepper}
      />
      <SkyButton
        testID="btnBuy"
        loading={cart.isAdding}
        onPress={() => cart.add(field.quantity)}
        style={styles.add}
      >
        {translate('cart.addToCart')}
      </SkyButton>
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.medium },
  stepper: { height: 40 },
  buyNow: { height: 45 },
  add: { flex: 1, height: 40 },
});
