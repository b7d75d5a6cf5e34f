/*
 * Draws a search bar with an icon, a text field and a button that clears it. The caller owns the
 * text: typing and the clear button both report through `onChangeText`, the button with an empty
 * string, and the bar changes once the new `value` comes back.
 */
import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/components/media/Icon';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { theme } from '@/theme/theme';

/**
 * All but `style` goes to the `TextInput` and can replace the defaults set there; `style` is for
 * the bar around it.
 */
interface Props extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  value: string;
  onChangeText: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

export function SearchField({ style, ...input }: Props) {
  return (
    <View style={[styles.bar, style]}>
      <Icon name="search" size={18} color={Colors.black400} />
      <TextInput
        accessibilityLabel={input.placeholder}
        placeholderTextColor={Colors.black300}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        {...input}
        style={styles.input}
      />
      {input.value !== '' && (
        <Touchable accessibilityLabel="Hapus pencarian" hitSlop={12} onPress={() => input.onChangeText('')}>
          <Icon name="cancel" size={14} color={Colors.black400} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The input stretches to the bar's inner height, so taps above and below the text reach it too.
 */
const styles = StyleSheet.create({
  bar: {
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    paddingHorizontal: theme.space.medium,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.black50,
    backgroundColor: Colors.white,
  },
  input: { ...Fonts.style.base14Regular, flex: 1, alignSelf: 'stretch', padding: 0, color: Colors.black700 },
});
