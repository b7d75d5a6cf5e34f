import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useOnChange } from '@/components/hooks/useOnChange';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { clamp } from '@/components/utils/clamp';
import { MAX_INPUT_QTY } from '@/state/cart/cart';
import { Fonts } from '@/theme/Fonts';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  quantity: number;
  /** A change is on its way to the server. Once it has ended, taken or refused, `quantity` counts again. */
  isUpdating?: boolean;
  onChange: (quantity: number) => void;
}

export function QuantityStepper({ quantity, isUpdating = false, onChange }: Props) {
  const [draft, setDraft] = useState<number>();
  const [isEmptied, setIsEmptied] = useState(false);
  const committed = draft ?? quantity;

  useOnChange(isUpdating ? undefined : quantity, () => isUpdating || setDraft(undefined));

  function set(wanted: number) {
    const next = clamp(wanted, 1, MAX_INPUT_QTY);
    setIsEmptied(wanted < 1);
    if (next === committed) return;
    setDraft(next);
    onChange(next);
  }
  const endEditing = () => setIsEmptied(false);
  const shown = isEmptied ? 0 : committed;
  const button = { disableDebounce: true, size: 14, style: styles.button };

  return (
    <View style={styles.stepper}>
      <TouchableImageView
        {...button}
        testID="btnSteperMinus"
        accessibilityLabel="Kurangi jumlah"
        source={Images.minusGrey}
        disabled={committed <= 1}
        onPress={() => set(shown - 1)}
      />
      <TextInput
        testID="inputQty"
        accessibilityLabel="Jumlah"
        keyboardType="number-pad"
        returnKeyType="done"
        value={shown ? String(shown) : ''}
        onChangeText={(text) => set(Number(text.replace(/\D/g, '')))}
        onSubmitEditing={endEditing}
        onBlur={endEditing}
        style={styles.field}
      />
      <TouchableImageView
        {...button}
        testID="btnSteperPlus"
        accessibilityLabel="Tambah jumlah"
        source={Images.plusBlue}
        disabled={committed >= MAX_INPUT_QTY}
        onPress={() => set(shown + 1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    height: 34,
    borderWidth: theme.borderWidths.small,
    borderColor: theme.colors.border.secondary,
    borderRadius: theme.radius.large,
  },
  button: { width: 34 },
  field: {
    ...Fonts.style.base14SemiBold,
    width: 44,
    padding: 0,
    textAlign: 'center',
    color: theme.colors.font.primary,
  },
});
