import { useMessageDialog } from '@/components/hooks/useMessageDialog';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import type { FormField } from '@/features/account/useFormField';
import type { ResultListener } from '@/features/member/ResultListener';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';

/** Closes the screen on success. A refusal goes under the field that its code names, or else into the dialog. */
export function useUpdateOutcome(fieldByCode: Partial<Record<string, FormField>>) {
  const navigation = useAppNavigation();
  const { onUpdateSuccess } = useRouteParams('ProfileUpdateScreen');
  const whenInFront = useWhenInFront();
  const [dialogRef, showError] = useMessageDialog();

  const listener: ResultListener = {
    onSuccess(message) {
      onUpdateSuccess?.(message);
      whenInFront(navigation.goBack);
    },
    onError(code, message) {
      const field = fieldByCode[code];
      if (field) field.refuse(message);
      else showError(code, message);
    },
  };
  return [listener, dialogRef] as const;
}
