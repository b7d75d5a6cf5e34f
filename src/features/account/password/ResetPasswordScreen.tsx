/*
 * Sets a new password with the code that the mailed link has put into the route. The value goes
 * from the field through the check to the reset hook, whose outcome comes back as a success alert
 * or an error dialog. From the request on, the route is held, and the alert's button has to let go
 * of it before it leads away.
 */
import { useMessageDialog } from '@/components/hooks/useMessageDialog';
import { FormPage } from '@/features/account/FormPage';
import { passwordError } from '@/features/account/fieldRules';
import { FieldInput } from '@/features/account/formInputs';
import { useFormField } from '@/features/account/useFormField';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useHoldRoute } from '@/navigation/useHoldRoute';
import { Images } from '@/theme/Images';
import { useResetPassword } from './passwordHooks';

export function ResetPasswordScreen() {
  const navigation = useAppNavigation();
  const { resetCode = '' } = useRouteParams('ResetPasswordScreen');
  const [dialogRef, showError] = useMessageDialog();
  const password = useFormField(passwordError);
  const [resetPassword, { isLoadingResetPassword }] = useResetPassword({
    onSuccess: (email) =>
      dialogRef.current?.showAlert({
        image: Images.checkSuccess,
        title: translate('reset_password.sent_success_title'),
        leftMessage: translate('reset_password.sent_success'),
        boldMessage: email,
        positiveButton: {
          name: 'Ok',
          onClick() {
            // The loading flag stays true after a success, since the hook counts a received answer
            // as loading. The hold therefore does not end by itself and must be released before
            // the navigation. The constant is declared further down, but is set by the time anyone
            // can press.
            release();
            navigation.navigate('BERANDA');
          },
        },
      }),
    onError: showError,
  });
  // The same link, pressed again, would open the screen anew, and its code works once.
  const { release } = useHoldRoute(isLoadingResetPassword);

  function submit() {
    if (!password.check()) return;
    // The form asks for the password once, so the same value also serves as its confirmation.
    void resetPassword({ code: resetCode, newPassword: password.value, confirmNewPassword: password.value });
  }

  return (
    <FormPage
      title="Buat Password Baru"
      submitLabel={translate('confirm')}
      fields={[password]}
      isSubmitting={isLoadingResetPassword}
      onSubmit={submit}
      dialogRef={dialogRef}
    >
      <FieldInput
        field={password}
        type="password"
        label={translate('new_password')}
        hint={translate('reset_password.example')}
        editable={!isLoadingResetPassword}
        autoFocus
        autoComplete="new-password"
        returnKeyType="next"
      />
    </FormPage>
  );
}
