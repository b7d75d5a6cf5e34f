import { StyleSheet, View } from 'react-native';
import type { InputTextProps } from '@/components/inputs/InputText';
import { Icon } from '@/components/media/Icon';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/Colors';
import { Field } from './Field';

interface Props extends Pick<InputTextProps, 'testID' | 'label' | 'value' | 'error' | 'rightIconSource'> {
  fieldTestID?: string;
  /** Shown in grey while there is no value. */
  prompt?: string;
  onOpen: () => void;
}

/** Looks like a field, but a press anywhere on it opens a picker. */
export function PickerField({ testID, fieldTestID, value, prompt, onOpen, ...field }: Props) {
  const chevron = (
    <View testID="iconSelect">
      <Icon name="keyboard-arrow-down" color={Colors.black500} />
    </View>
  );

  function open() {
    keyboard.dismiss();
    onOpen();
  }

  return (
    <View>
      <Field
        {...field}
        testID={fieldTestID}
        value={value ?? prompt}
        tabIndex={-1}
        inputTextStyle={!value && styles.prompt}
        rightIcon={field.rightIconSource ? undefined : chevron}
      />
      <TouchableOsResponsive
        testID={testID}
        accessibilityLabel={`${field.label}: ${value ?? prompt}`}
        onPress={open}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ prompt: { color: Colors.gray60 } });
