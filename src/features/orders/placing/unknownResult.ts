import type { MessageDialogOptions } from '@/components/dialogs/MessageDialog';
import { translate } from '@/i18n/translator';

type Subject = 'order' | 'deposit';

/** For a call that moves money and went unanswered. Its one button leaves the step, so nothing there repeats it. */
export const unknownResult = (subject: Subject, leave: () => void): MessageDialogOptions => ({
  title: translate('payment.unknown_title'),
  message: translate(`payment.unknown_${subject}`),
  positiveButton: { name: translate('ok'), onClick: leave },
});
