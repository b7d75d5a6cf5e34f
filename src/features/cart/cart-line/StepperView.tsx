/*
 * Draws the stepper's row and holds no state: the value comes in as text, and raw typed text and
 * single steps go out for the caller to interpret.
 */
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { Fonts } from '@/theme/Fonts';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/**
 * The default test ids. A caller with its own must pass all three, as the prop takes its type from
 * this object.
 */
const CART_IDS = { minus: 'btnSteperMinus', field: 'inputQty', plus: 'btnSteperPlus' };

/**
 * These four reach the TextInput unchanged through the rest props. They are spread first, so the
 * props set after them win.
 */
interface Props extends Pick<TextInputProps, 'value' | 'onChangeText' | 'onSubmitEditing' | 'onBlur'> {
  isMinusDisabled?: boolean;
  isPlusDisabled?: boolean;
  testIDs?: typeof CART_IDS;
  style?: StyleProp<ViewStyle>;
  /**
   * A direction, not a new value: the caller adds it to the number it shows.
   */
  onStep: (step: 1 | -1) => void;
}

/** A number field between a minus and a plus. The limits are the caller's. */
export function StepperView({
  isMinusDisabled,
  isPlusDisabled,
  testIDs = CART_IDS,
  style,
  onStep,
  ...field
}: Props) {
  // Debouncing is off because quick presses in a row are meant as separate steps.
  const button = { disableDebounce: true, size: 14, style: styles.button };
  return (
    <View style={[styles.stepper, style]}>
      <TouchableImageView
        {...button}
        testID={testIDs.minus}
        accessibilityLabel="Kurangi jumlah"
        source={Images.minusGrey}
        disabled={isMinusDisabled}
        onPress={() => onStep(-1)}
      />
      <TextInput
        {...field}
        selectTextOnFocus
        testID={testIDs.field}
        accessibilityLabel="Jumlah"
        keyboardType="number-pad"
        returnKeyType="done"
        style={styles.field}
      />
      <TouchableImageView
        {...button}
        testID={testIDs.plus}
        accessibilityLabel="Tambah jumlah"
        source={Images.plusBlue}
        disabled={isPlusDisabled}
        onPress={() => onStep(1)}
      />
    </View>
  );
}

/**
 * The row is 34 + 44 + 34 = 112 wide plus its borders. Zero padding removes Android's default
 * inset, which could cut the digits at this height.
 */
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
