import { memo, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { StackView } from '@/components/layout/StackView';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { formatRupiah } from '@/i18n/money';
import type { CheckoutDetailLine } from '@/navigation/params/checkout';
import { Fonts } from '@/theme/Fonts';
import { Images } from '@/theme/Images';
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
  const submit = () => {
    onUpdate({ productId: line.productSKU.id, quantity });
    onClose();
  };

  return (
    <BottomSheet title="Edit Jumlah Produk" onClose={onClose}>
      <StackView style={styles.body}>
        <LineProduct sku={line.productSKU}>
          <Price price={line.price} />
        </LineProduct>
        <AppText testID="txtStockHint" font="base12Regular" color={colors.font.warning} style={styles.hint}>
          {shortageText(stock, quantity, (left) => `Stok sisa ${left}`)}
        </AppText>
        <StackView direction="row" justify="space-between">
          <Stepper
            quantity={quantity}
            stock={stock}
            onChange={(next) => setDraft({ line, quantity: next })}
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

interface StepperProps {
  quantity: number;
  stock: number;
  onChange: (quantity: number) => void;
}

function Stepper({ quantity, stock, onChange }: StepperProps) {
  const button = { disableDebounce: true, size: 14, style: styles.step };
  return (
    <View style={styles.stepper}>
      <TouchableImageView
        {...button}
        testID="btnSteperMinus"
        accessibilityLabel="Kurangi jumlah"
        source={Images.minusGrey}
        onPress={() => quantity > 1 && onChange(quantity - 1)}
      />
      <TextInput
        testID="inputQty"
        accessibilityLabel="Jumlah"
        keyboardType="number-pad"
        selectTextOnFocus
        value={String(quantity)}
        onChangeText={(text) => onChange(typedQuantity(text, stock) ?? quantity)}
        style={styles.field}
      />
      <TouchableImageView
        {...button}
        testID="btnSteperPlus"
        accessibilityLabel="Tambah jumlah"
        source={Images.plusBlue}
        onPress={() => quantity < stock && onChange(quantity + 1)}
      />
    </View>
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
  stepper: {
    flexDirection: 'row',
    borderWidth: theme.borderWidths.small,
    borderColor: colors.border.secondary,
    borderRadius: theme.radius.large,
  },
  step: { width: 36 },
  field: {
    ...Fonts.style.base14SemiBold,
    width: 52,
    padding: 0,
    textAlign: 'center',
    color: colors.font.primary,
  },
  submit: { width: 133 },
});
