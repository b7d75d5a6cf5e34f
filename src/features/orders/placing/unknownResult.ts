import type { MessageDialogOptions } from '@/components/dialogs/MessageDialog';
import { translate } from '@/i18n/translator';

/** For a call that moves money and went unanswered. Its one button leaves the step, so nothing there repeats it. */
export const unknownResult = (subject: 'order' | 'deposit', leave: () => void): MessageDialogOptions => ({
  title: translate('payment.unknown_title'),
  message: translate(subject === 'order' ? 'payment.unknown_order' : 'payment.unknown_deposit'),
  positiveButton: { name: translate('ok'), onClick: leave },
});
