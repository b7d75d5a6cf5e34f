/*
 * Builds the form's inputs on top of `InputText`. `FormField` adds the error icon, and both
 * `PickerField` and `CustomInputPaper` draw through it, so errors look alike in typed, picked and
 * multiline fields. Values and errors come in as props; nothing is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { InputText, type InputTextProps } from '@/components/inputs/InputText';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/**
 * An error replaces whatever icon the caller passed, including the arrow of a picker.
 */
export function FormField(props: InputTextProps) {
  return (
    <InputText {...props} rightIconSource={props.error ? Images.errorExclamation : props.rightIconSource} />
  );
}

interface PickerFieldProps
  extends Pick<InputTextProps, 'label' | 'value' | 'error' | 'isNewInput' | 'testID'> {
  hideChevron?: boolean;
  onPress: () => void;
}

/** Looks like a text field, and opens a list. */
export function PickerField({ hideChevron, onPress, testID, ...field }: PickerFieldProps) {
  // The inner field is hidden from Android's screen reader, so the touchable has to speak for it.
  // Empty parts are dropped: without a value or an error only the label is read.
  const { label, value, error } = field;
  return (
    <TouchableOsResponsive
      testID={testID}
      accessibilityLabel={[label, value, error].filter(Boolean).join(', ')}
      onPress={onPress}
    >
      <View style={styles.inert} importantForAccessibility="no-hide-descendants">
        <FormField
          {...field}
          // iOS measures a changed text by its former one, which hides lines. A new field is measured rightly.
          key={value}
          tabIndex={-1}
          multiline
          inputTextStyle={styles.picked}
          rightIconSource={hideChevron ? undefined : Images.arrowDownGrey}
        />
      </View>
    </TouchableOsResponsive>
  );
}

interface AddressInputProps extends InputTextProps {
  value: string;
  limit: number;
}

/**
 * The native limit grows to the length of a text that is already longer, so a stored text of 134
 * characters under a limit of 132 is not cut, and the counter shows 134/132. The hint and counter
 * give way to an error, which takes the same room.
 */
export function CustomInputPaper({ limit, ...field }: AddressInputProps) {
  return (
    <View>
      <FormField
        {...field}
        testID="inputAddress"
        label={translate('address.address')}
        multiline
        numberOfLines={4}
        maxLength={Math.max(limit, field.value.length)}
      />
      {!field.error && (
        <View style={styles.footer}>
          <AppText font="base11Regular" color={Colors.black400} style={styles.hint}>
            {translate('address.footer_alamat')}
          </AppText>
          <AppText font="base11Regular" color={Colors.black400}>
            {`${field.value.length}/${limit}`}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * `inert` lets a touch pass through the inner field to the touchable around it; otherwise the
 * field would take the press.
 */
const styles = StyleSheet.create({
  inert: { pointerEvents: 'none' },
  picked: { paddingRight: 0, fontSize: 13 },
  // Moves up into the room that the field keeps for its error.
  footer: {
    flexDirection: 'row',
    gap: theme.space.small,
    marginTop: -theme.space.large,
    marginBottom: theme.space.large,
  },
  hint: { flex: 1 },
});
