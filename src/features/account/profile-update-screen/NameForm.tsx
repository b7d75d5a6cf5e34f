/*
 * Changes a member's name through a single field that starts with the present one. A valid name
 * goes to the update hook, and the outcome hook closes the screen or shows the refusal.
 */
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { FormPage } from '@/features/account/FormPage';
import { fullNameError } from '@/features/account/fieldRules';
import { FieldInput } from '@/features/account/formInputs';
import { useFormField } from '@/features/account/useFormField';
import { useProfileUpdateName } from '@/features/member/useProfileUpdate';
import { translate } from '@/i18n/translator';
import { useUpdateOutcome } from './useUpdateOutcome';

export function NameForm({ fullName }: { fullName?: string }) {
  // Only the initial value: a different name passed in later does not overwrite what has been
  // typed.
  const name = useFormField(fullNameError, fullName);
  const [listener, dialogRef] = useUpdateOutcome({ [GraphQLErrorCode.ValidationError]: name });
  const [updateName, { isLoadingUpdateName }] = useProfileUpdateName(listener);

  return (
    <FormPage
      title="Ubah Nama"
      submitLabel={translate('save')}
      fields={[name]}
      isSubmitting={isLoadingUpdateName}
      onSubmit={() => name.check() && updateName({ name: name.value })}
      dialogRef={dialogRef}
    >
      <FieldInput field={name} label={translate('name')} editable={!isLoadingUpdateName} />
    </FormPage>
  );
}
