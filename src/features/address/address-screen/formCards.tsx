/*
 * Lays out the sender and receiver parts of the address form as cards of fields. Values, errors
 * and change handlers all come from the `form` object of `useAddressForm`, whose `field(name)`
 * result is spread into each text input. Region and postal code are pickers instead, and their
 * presses go to callbacks that the parent supplies.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { isManualPostalCode } from './addressForm';
import { CustomInputPaper, FormField, PickerField } from './fields';
import { MAX_NAME_LENGTH } from './formChecks';
import type { AddressFormState } from './useAddressForm';

/**
 * `as const` keeps 'words' a literal type, which the input's prop needs; a plain string would not
 * fit it.
 */
const NAME = { maxLength: MAX_NAME_LENGTH, autoCapitalize: 'words' } as const;
// Without a `maxLength`, which would cut a pasted number before its blanks and country code are taken away.
const PHONE = { keyboardType: 'number-pad' } as const;

export function FormCard({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={styles.card}>
      <AppText font="base14PoppinsSemiBold" role="heading" style={styles.title}>
        {title}
      </AppText>
      {children}
    </View>
  );
}

export function SenderFields({ form }: { form: AddressFormState }) {
  return (
    <>
      <FormField {...form.field('shipperName')} {...NAME} label={translate('address.shipper_name')} />
      <FormField
        {...form.field('shipperPhoneNumber')}
        {...PHONE}
        label={translate('address.shipper_phone_number')}
      />
    </>
  );
}

interface ReceiverFieldsProps {
  form: AddressFormState;
  onPressRegion: () => void;
  onPressPostalCode: () => void;
}

/**
 * The manual entry turns the postal code into two fields: the picker goes on showing the chosen
 * entry, and an input for the code appears below it.
 */
export function ReceiverFields({ form, onPressRegion, onPressPostalCode }: ReceiverFieldsProps) {
  // Its `value` is the typed code while the manual entry is chosen, so the picker reads
  // `chosenPostalCode` instead. Its `onChangeText` writes to the typed code.
  const postalCode = form.field('postalCode');
  // While this is true the error moves from the picker to the typed input, so it is shown once and
  // beside the field that can mend it.
  const isManual = isManualPostalCode(form.values);
  return (
    <>
      <FormField {...form.field('receiver')} {...NAME} label={translate('address.receiver_name')} />
      <FormField {...form.field('telephone')} {...PHONE} label={translate('address.telp')} />
      <PickerField
        testID="btnRegion"
        label={translate('address.city')}
        value={form.values.region?.name ?? ''}
        error={form.regionError}
        isNewInput={postalCode.isNewInput}
        onPress={onPressRegion}
      />
      <PickerField
        testID="btnPostalCode"
        label={translate('address.postal_code')}
        value={form.values.chosenPostalCode}
        error={isManual ? undefined : postalCode.error}
        hideChevron={isManual}
        isNewInput={postalCode.isNewInput}
        onPress={onPressPostalCode}
      />
      {isManual && (
        <FormField
          {...postalCode}
          testID="inputPostalCode"
          label={translate('address.postal_code')}
          keyboardType="number-pad"
          maxLength={5}
        />
      )}
      <CustomInputPaper {...form.field('text')} limit={form.textLimit} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: theme.space.large, paddingHorizontal: theme.space.xl, backgroundColor: Colors.white },
  title: { marginBottom: theme.space.medium },
});
