/*
 * Shows a code as a row of cells while one nearly invisible text field on top of them takes the
 * touches and the typing. The caller owns the text: a change goes out through `onTextChange` and
 * shows once it returns as `value`. The length of `value` then decides which cells are filled and
 * which one is drawn as focused. The cursor is held at the end, so typing appends and backspace
 * removes the last character.
 */
import { type ReactNode, type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { PinCodeCell } from './PinCodeCell';

interface Props
  extends Pick<TextInputProps, 'keyboardType' | 'editable' | 'autoFocus' | 'disableFullscreenUI' | 'testID'> {
  /** The hidden field, for `focus()` and `blur()`. */
  ref?: Ref<TextInput>;
  value: string;
  codeLength?: number;
  cellSize?: number;
  cellSpacing?: number;
  password?: boolean;
  /** Drawn in place of each digit of a password. */
  mask?: ReactNode;
  /** Leaves the last digit unmasked. */
  maskDelay?: boolean;
  placeholder?: ReactNode;
  restrictToNumbers?: boolean;
  /**
   * Swaps `cellStyle` for the error style, with the focused and filled styles still laid over it.
   */
  error?: boolean;
  cellStyle?: StyleProp<ViewStyle>;
  cellStyleFocused?: StyleProp<ViewStyle>;
  cellStyleFilled?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textStyleFocused?: StyleProp<TextStyle>;
  animated?: boolean;
  /**
   * Works only together with `animated`.
   */
  animationFocused?: 'pulse';
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Spread last onto the hidden field, so an entry here wins over the component's own, handlers
   * included.
   */
  inputProps?: TextInputProps;
  onTextChange?: (text: string) => void;
  onFulfill?: (text: string) => void;
  /** Backspace was pressed with nothing left to delete. */
  onBackspace?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
}

/** A row of cells under one invisible text field. */
export function PinCodeInput({
  value,
  codeLength = 4,
  cellSize = 48,
  cellSpacing = 8,
  password,
  mask,
  maskDelay,
  placeholder,
  restrictToNumbers,
  error,
  cellStyle = styles.cell,
  cellStyleFocused = styles.focusedCell,
  cellStyleFilled,
  textStyle = styles.text,
  textStyleFocused,
  animated,
  animationFocused,
  containerStyle,
  inputProps,
  onTextChange,
  onFulfill,
  onBackspace,
  onFocus,
  onBlur,
  ...fieldProps
}: Props) {
  const [hasFocus, setHasFocus] = useState(false);

  function changeText(typed: string) {
    const text = restrictToNumbers ? typed.replace(/\D/g, '') : typed;
    // With `restrictToNumbers`, typing "a" after "12" strips back to "12", which is no change and
    // is not reported.
    if (text === value) return;
    onTextChange?.(text);
    // Comes after `onTextChange`, so the caller has heard of the full text first.
    if (text.length === codeLength) onFulfill?.(text);
  }

  function contentOf(index: number): ReactNode {
    if (index >= value.length) return placeholder;
    // With a password, `maskDelay` and value "123", index 2 shows its digit and the two before it
    // the mask. Without a `mask`, digits are drawn as they are.
    const isRevealed = !password || (maskDelay && index === value.length - 1);
    return isRevealed || !mask ? value[index] : mask;
  }

  // Four cells of 48 with gaps of 8 make 4 * 48 + 3 * 8 = 216. In a narrower parent the cells
  // shrink.
  const size = { width: cellSize * codeLength + cellSpacing * (codeLength - 1), height: cellSize };
  return (
    <View testID="viewPinCodeContainer" style={[styles.container, size, containerStyle]}>
      <View aria-hidden style={[styles.cells, { gap: cellSpacing }]}>
        {Array.from({ length: codeLength }, (_, position) => position).map((position) => {
          // The next cell to fill; once the code is complete no cell matches, and the caret is
          // gone.
          const isFocused = hasFocus && position === value.length;
          return (
            <PinCodeCell
              key={position}
              size={cellSize}
              content={contentOf(position)}
              isFocused={isFocused}
              pulses={Boolean(animated && animationFocused)}
              style={[
                styles.shrinking,
                error ? styles.errorCell : cellStyle,
                isFocused && cellStyleFocused,
                position < value.length && cellStyleFilled,
              ]}
              textStyle={[textStyle, isFocused && textStyleFocused]}
            />
          );
        })}
      </View>
      <TextInput
        accessibilityLabel={password ? 'PIN' : 'Kode verifikasi'}
        keyboardType={device.os === 'ios' ? 'number-pad' : 'numeric'}
        {...fieldProps}
        value={value}
        maxLength={codeLength}
        selection={{ start: value.length, end: value.length }}
        secureTextEntry={password}
        caretHidden
        spellCheck={false}
        autoCorrect={false}
        onChangeText={changeText}
        onKeyPress={({ nativeEvent }) => {
          // With text left, backspace arrives through `onChangeText` instead.
          if (nativeEvent.key === 'Backspace' && value === '') onBackspace?.();
        }}
        onFocus={() => {
          setHasFocus(true);
          onFocus?.();
        }}
        onBlur={() => {
          setHasFocus(false);
          onBlur?.();
        }}
        style={[StyleSheet.absoluteFill, styles.field]}
        {...inputProps}
      />
    </View>
  );
}

/** The usual `mask`. */
export function PinDot() {
  return <View style={styles.dot} />;
}

/**
 * The field's text is transparent because the cells draw the characters, and it covers the whole
 * container so that a tap on a cell lands in the field.
 */
const styles = StyleSheet.create({
  container: { maxWidth: '100%', justifyContent: 'center' },
  cells: { flexDirection: 'row', justifyContent: 'center' },
  shrinking: { flexShrink: 1 },
  cell: { borderBottomWidth: 1, borderBottomColor: Colors.black40v2 },
  focusedCell: { borderBottomWidth: 2, borderBottomColor: Colors.blue500 },
  errorCell: { borderBottomWidth: 1, borderBottomColor: Colors.red600 },
  text: { fontSize: 24, color: Colors.black },
  // iOS gives no touches to a view that is fully transparent.
  field: { opacity: 0.02, color: Colors.transparent, textAlign: 'center' },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.black700 },
});
