/*
 * Renders a controlled text field whose label sits on the top border once the field is focused or
 * filled, with an error line underneath. The text belongs to the parent, which passes `value` in
 * and hears of edits through `onChangeText`; focus is the one thing remembered here.
 */
import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { theme } from '@/theme/theme';

interface Props extends Pick<TextInputProps, 'placeholder' | 'keyboardType' | 'editable' | 'onChangeText'> {
  label: string;
  value: string;
  errrorMessage?: string;
  containerStyle?: StyleProp<ViewStyle>;
  txtStyle?: StyleProp<TextStyle>;
}

/**
 * The props named here are used by the component itself. The rest, `value` included, is spread on
 * the `TextInput` first, so the settings written after the spread win.
 */
export function FloatingTextInput({
  label,
  placeholder,
  errrorMessage,
  containerStyle,
  txtStyle,
  ...input
}: Props) {
  const [isFocused, setIsFocused] = useState(false);
  // An empty field without focus shows the placeholder; in other cases the label replaces it, so
  // the two are not seen together. Text that was typed keeps the label up after the focus is gone.
  const isActive = isFocused || input.value !== '';
  return (
    <View style={containerStyle}>
      <TextInput
        {...input}
        aria-label={label}
        autoCapitalize={input.keyboardType === 'email-address' ? 'none' : undefined}
        autoCorrect={false}
        placeholder={isActive ? undefined : placeholder}
        placeholderTextColor={Colors.black300}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[styles.field, { borderColor: isActive ? Colors.blue500 : Colors.black100 }, txtStyle]}
      />
      {isActive && (
        <AppText aria-hidden font="base12Regular" color={Colors.blue500} style={styles.label}>
          {label}
        </AppText>
      )}
      {errrorMessage ? (
        <AppText role="alert" font="base10Regular" color={Colors.red500} style={styles.error}>
          {errrorMessage}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    ...Fonts.style.base14Regular,
    height: 40,
    paddingHorizontal: theme.space.medium,
    paddingVertical: 0,
    borderWidth: 1,
    borderRadius: theme.space.xxs,
    color: Colors.black700,
  },
  label: {
    position: 'absolute',
    top: -10,
    left: 10,
    paddingHorizontal: theme.space.xxs,
    backgroundColor: Colors.white,
  },
  error: { marginTop: theme.space.xxs },
});
