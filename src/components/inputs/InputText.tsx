/*
 * Draws a text field with an outline, a floating label, an optional icon at its end and a line of
 * help below. The text comes from `value`, or from the component's own state when the caller gives
 * none, and decides together with the focus where the label sits. Enabled state, error and focus
 * are reduced to one accent colour that outline and label share. Props not named here go on to the
 * native field, and the caller's handlers run after the component's own bookkeeping.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { FloatingLabel } from './FloatingLabel';

export const TYPE = { password: 'password' } as const;

export interface InputTextHandle {
  /** Gives the field the keyboard. */
  onFocus(): void;
}

/**
 * Props spread onto the `TextInput` replace the defaults set before them, such as
 * `placeholderTextColor` or `autoCapitalize`, but not what is set after them, such as `readOnly`
 * and `scrollEnabled`.
 */
export interface InputTextProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<InputTextHandle>;
  type?: (typeof TYPE)[keyof typeof TYPE];
  label?: string;
  hint?: string;
  /** Turns the outline red; a text is also shown under the field. */
  error?: string | boolean | null;
  /**
   * Shows the length against `maxLength`, as in "5/255" with the default limit.
   */
  showMaxLengthIndicator?: boolean;
  /** For the error's text; without it, the field's test id followed by "Error". */
  errorTestID?: string;
  rightIconSource?: PictureSource;
  /** Drawn at the right end in place of `rightIconSource`. */
  rightIcon?: ReactNode;
  /** Leaves the field itself out. */
  rowSpan?: boolean;
  isNewInput?: boolean;
  containerInputStyle?: StyleProp<ViewStyle>;
  /**
   * Laid over the field's other styles, so it can replace the colour and the minimum height.
   */
  inputTextStyle?: StyleProp<TextStyle>;
}

const LOOKS = {
  older: { font: 'base14Regular', radius: 4, outline: Colors.gray40, label: Colors.gray60 },
  newer: { font: 'base14PoppinsRegular', radius: 6, outline: Colors.black100, label: Colors.black500 },
} as const;

const INK = '#0F2236';
/**
 * The height for one line of text; each further line asked for adds `LINE_HEIGHT`, so
 * `numberOfLines` 3 gives at least 46 + 2 * 20 = 86.
 */
const FIELD_HEIGHT = 46;
const LINE_HEIGHT = 20;

export function InputText({
  ref,
  type,
  label,
  hint,
  error,
  showMaxLengthIndicator,
  errorTestID,
  rightIconSource,
  rightIcon,
  rowSpan,
  isNewInput,
  containerInputStyle,
  inputTextStyle,
  value,
  editable = true,
  maxLength = 255,
  placeholder,
  multiline = false,
  numberOfLines = 1,
  ...inputProps
}: InputTextProps) {
  const field = useRef<TextInput>(null);
  // Used only while `value` is undefined; a caller that passes `value` must answer `onChangeText`
  // with the new text.
  const [typed, setTyped] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const [isHidden, setIsHidden] = useState(true);
  // The field is looked up at each call, so the handle can stay the same; with `rowSpan` there is
  // no field and the call does nothing.
  useImperativeHandle(ref, () => ({ onFocus: () => field.current?.focus() }), []);

  const text = value ?? typed;
  const isPassword = type === TYPE.password;
  // The label comes down only when the field is empty and unfocused. While it is down it takes the
  // placeholder's room, so the placeholder waits until it is raised.
  const isLabelRaised = isFocused || text !== '';
  const look = isNewInput ? LOOKS.newer : LOOKS.older;
  // Undefined in the plain state, which leaves outline and label each to their own colour from the
  // look.
  const accent = accentOf({ editable, error, isFocused });
  const outline = {
    borderColor: accent ?? look.outline,
    borderRadius: look.radius,
    borderWidth: isFocused ? 2 : 1,
  };

  return (
    <View style={[styles.container, containerInputStyle]}>
      <View style={styles.row}>
        {!rowSpan && (
          <>
            <View style={[styles.outline, outline]} />
            <TextInput
              accessibilityLabel={label}
              secureTextEntry={isPassword && isHidden}
              {...(isPassword && { autoCapitalize: 'none', autoCorrect: false })}
              placeholderTextColor={look.label}
              {...inputProps}
              // It grows with its text, past `numberOfLines`. iOS leaves one that scrolls by itself under the keyboard.
              multiline={multiline}
              scrollEnabled={!multiline}
              ref={field}
              value={text}
              readOnly={!editable}
              maxLength={maxLength}
              placeholder={!label || isLabelRaised ? placeholder : undefined}
              onChangeText={(next) => {
                // An empty string from the caller still counts as controlled.
                if (value === undefined) setTyped(next);
                inputProps.onChangeText?.(next);
              }}
              onFocus={(event) => {
                // The handler here stands in the place of the caller's, which came with
                // `inputProps`, so it has to pass the event on.
                setIsFocused(true);
                inputProps.onFocus?.(event);
              }}
              onBlur={(event) => {
                setIsFocused(false);
                inputProps.onBlur?.(event);
              }}
              style={[
                styles.input,
                multiline && styles.multiline,
                Fonts.style[look.font],
                {
                  color: editable ? INK : Colors.black100,
                  minHeight: FIELD_HEIGHT + (numberOfLines - 1) * LINE_HEIGHT,
                },
                inputTextStyle,
              ]}
            />
            {label ? (
              <FloatingLabel
                text={label}
                font={look.font}
                color={accent ?? look.label}
                isRaised={isLabelRaised}
                restingOffset={FIELD_HEIGHT / 2}
              />
            ) : null}
          </>
        )}
        {isPassword && (
          <TouchableImageView
            accessibilityLabel={isHidden ? 'Tampilkan sandi' : 'Sembunyikan sandi'}
            source={isHidden ? Images.eyeClosed : Images.eyeOpened}
            onPress={() => setIsHidden(!isHidden)}
            style={styles.trailing}
          />
        )}
        {!isPassword && (rightIcon || rightIconSource) ? (
          <View style={styles.trailing}>{rightIcon || <Picture source={rightIconSource} size={20} />}</View>
        ) : null}
      </View>
      <View style={styles.row}>
        <HelperLine
          error={error}
          hint={hint}
          editable={editable}
          testID={errorTestID ?? (inputProps.testID && `${inputProps.testID}Error`)}
        />
        {showMaxLengthIndicator && (
          <AppText font="base12Regular" color={Colors.black300} style={[styles.helper, styles.counter]}>
            {`${text.length}/${maxLength}`}
          </AppText>
        )}
      </View>
    </View>
  );
}

type FieldState = Pick<InputTextProps, 'editable' | 'error' | 'hint' | 'testID'>;

/** The colour of outline and label, when the field is not in its plain state. */
function accentOf({ editable, error, isFocused }: FieldState & { isFocused: boolean }) {
  // The order is the priority: a disabled field shows no error colour, and an error hides the
  // focus colour, though the focused outline is still thicker.
  if (!editable) return Colors.black100;
  if (error) return Colors.red30;
  return isFocused ? Colors.blue40 : undefined;
}

/**
 * An error takes the hint's place, and only an error carries the test id and the alert role.
 */
function HelperLine({ error, hint, editable, testID }: FieldState) {
  const message = error || hint;
  // An `error` of true has no text to show, so it leaves the line empty and hides the hint too.
  // The empty view still takes the free width, which keeps the counter at the right.
  if (typeof message !== 'string' || message === '') return <View style={styles.emptyHelper} />;
  const hintColor = editable ? Colors.gray60 : Colors.black100;
  return (
    <AppText
      testID={error ? testID : undefined}
      role={error ? 'alert' : undefined}
      font="base12Regular"
      color={error ? Colors.red30 : hintColor}
      style={[styles.helper, styles.message]}
    >
      {message}
    </AppText>
  );
}

const styles = StyleSheet.create({
  container: { paddingTop: theme.space.xs },
  row: { flexDirection: 'row' },
  // A layer of its own, so that the thicker outline of the focused field moves nothing.
  outline: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: Colors.white },
  input: {
    position: 'relative',
    flex: 1,
    paddingHorizontal: 13,
    paddingVertical: 0,
    includeFontPadding: false,
  },
  multiline: { paddingTop: 13, paddingBottom: 13, textAlignVertical: 'top' },
  trailing: { width: 40, height: FIELD_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  helper: { marginTop: theme.space.xxs, marginBottom: theme.space.large },
  message: { flex: 1 },
  emptyHelper: { flex: 1, height: 20 },
  counter: { marginLeft: theme.space.small },
});
