import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { StackView } from '@/components/layout/StackView';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { StepperView } from '@/features/cart/cart-line/StepperView';
import { formatRupiah } from '@/i18n/money';
import type { CheckoutDetailLine } from '@/navigation/params/checkout';
import { theme } from '@/theme/theme';
import { discountOf, shortageText, stockOf, typedQuantity } from './detailLines';
import { LineProduct } from './LineProduct';

interface Props {
  showModal: boolean;
  data?: CheckoutDetailLine;
  onClose: () => void;
  onUpdate: (change: { productId: string; quantity: number }) => void;
}

const { colors, space } = theme;

/** Keeps an unsent quantity for as long as it is given the same line record. */
export const CheckoutDetailModal = memo(function CheckoutDetailModal(props: Props) {
  const { showModal, data: line, onClose, onUpdate } = props;
  const [draft, setDraft] = useState<{ line: CheckoutDetailLine; quantity: number }>();
  if (!showModal || !line) return null;

  const quantity = draft?.line === line ? draft.quantity : line.quantity;
  const stock = stockOf(line);
  const change = (next: number) => setDraft({ line, quantity: next });
  const submit = () => {
    onUpdate({ productId: line.productSKU.id, quantity });
    onClose();
  };

  return (
    <BottomSheet title="Edit Jumlah Produk" onClose={onClose}>
      <StackView style={styles.body}>
        <LineProduct sku={line.productSKU}>
          {line.dataCheckout.price !== null && <Price price={line.price} />}
        </LineProduct>
        <AppText testID="txtStockHint" font="base12Regular" color={colors.font.warning} style={styles.hint}>
          {shortageText(stock, quantity, (left) => `Stok sisa ${left}`)}
        </AppText>
        <StackView direction="row" justify="space-between">
          <StepperView
            value={String(quantity)}
            onChangeText={(text) => change(typedQuantity(text, stock) ?? quantity)}
            isMinusDisabled={quantity <= 1}
            isPlusDisabled={quantity >= stock}
            onStep={(step) => change(quantity + step)}
          />
          <SkyButton onPress={submit} style={styles.submit}>
            Update Produk
          </SkyButton>
        </StackView>
      </StackView>
    </BottomSheet>
  );
});

function Price({ price }: Pick<CheckoutDetailLine, 'price'>) {
  const discount = discountOf(price);
  return (
    <StackView direction="row" spacing={space.xs} align="center" style={styles.wrapping}>
      <AppText testID="txtPrice" font="base14Bold">
        {formatRupiah(price.value)}
      </AppText>
      {discount > 0 && (
        <>
          <AppText
            testID="txtPriceDiscount"
            font="base10SemiBold"
            color={colors.font.error}
            style={styles.chip}
          >
            {`${discount}%`}
          </AppText>
          <AppText testID="txtPriceTop" font="base12Regular" color={colors.font.quaternary} struck>
            {formatRupiah(price.original)}
          </AppText>
        </>
      )}
    </StackView>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: space.large, paddingBottom: space.large },
  wrapping: { flexWrap: 'wrap' },
  chip: {
    overflow: 'hidden',
    paddingHorizontal: space.xxs,
    borderRadius: theme.radius.medium,
    backgroundColor: colors.background.error,
  },
  // Keeps its line when empty, so that the stepper stays under the finger.
  hint: { minHeight: 18 },
  submit: { width: 133 },
});
