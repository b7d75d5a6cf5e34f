/*
 * Changes a member's phone number through one field, checked for its format before it is sent. The
 * outcome hook closes the screen on success and puts a validation refusal under the field.
 */
import { toPhoneNumber } from '@/components/inputs/typedText';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { FormPage } from '@/features/account/FormPage';
import { phoneFormatError } from '@/features/account/fieldRules';
import { PhoneInput } from '@/features/account/formInputs';
import { useFormField } from '@/features/account/useFormField';
import { useProfileUpdatePhone } from '@/features/member/useProfileUpdate';
import { translate } from '@/i18n/translator';
import { useUpdateOutcome } from './useUpdateOutcome';

/** Changes the number without a one-time code; in use while `verify_phone_number` is off. */
export function PhoneForm({ phoneNumber }: { phoneNumber?: string }) {
  // The stored number passes through the conversion before it fills the field, and a missing one
  // counts as empty text. As an initial value it is read once and does not replace later typing.
  const phone = useFormField(phoneFormatError, toPhoneNumber(phoneNumber ?? ''));
  const [listener, dialogRef] = useUpdateOutcome({ [GraphQLErrorCode.ValidationError]: phone });
  const [updatePhone, { isLoadingUpdatePhone }] = useProfileUpdatePhone(listener);

  return (
    <FormPage
      title="Ubah Nomor Telepon"
      submitLabel={translate('save')}
      fields={[phone]}
      isSubmitting={isLoadingUpdatePhone}
      onSubmit={() => phone.check() && updatePhone({ telephone: phone.value })}
      dialogRef={dialogRef}
    >
      <PhoneInput field={phone} label={translate('telp')} editable={!isLoadingUpdatePhone} />
    </FormPage>
  );
}
