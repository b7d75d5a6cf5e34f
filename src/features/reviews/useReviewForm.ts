/*
 * Holds the fields of a new review, checks them at the press of the post button and hands them to
 * `useAddProductReview`. Its outcome comes back as a dialog, and only a success empties the form.
 */
import { useState } from 'react';
import type { MessageDialogOptions } from '@/components/dialogs/MessageDialog';
import { translate } from '@/i18n/translator';
import { useAddProductReview } from './useAddProductReview';

const BLANK = { rating: 0, review: '', title: '', isAttempted: false };

interface Options {
  productId: string;
  productName: string;
  showDialog: (options: MessageDialogOptions) => void;
  onSuccess?: () => void;
  onDone: () => void;
}

/** What was entered stays until it has been posted. */
export function useReviewForm({ productId, productName, showDialog, onSuccess, onDone }: Options) {
  const [{ rating, review, title, isAttempted }, setForm] = useState(BLANK);
  // Merges into the latest form, so two changes made before the next render do not undo each
  // other.
  const change = (changes: Partial<typeof BLANK>) => setForm((form) => ({ ...form, ...changes }));

  const [addProductReview, { isLoadingAaddProductReview: isPosting, isUnsure }] = useAddProductReview({
    productName,
    onSuccess() {
      // Resets `isAttempted` as well, or the emptied fields would at once show their errors.
      // `onDone` waits until the customer presses the dialog's button.
      setForm(BLANK);
      onSuccess?.();
      showDialog({
        message: translate('review.success_message'),
        positiveButton: { name: translate('ok'), onClick: onDone },
      });
    },
    onError: (_code, message) => showDialog({ message }),
  });

  // A missing rating is reported by dialog before the texts are looked at. With a rating but an
  // empty text nothing is sent, and the errors beside the fields, switched on by `isAttempted`,
  // tell why.
  function post() {
    change({ isAttempted: true });
    if (rating === 0) showDialog({ message: translate('review.warning_message') });
    else if (review && title) addProductReview({ id: productId, rating, review, title });
  }

  return {
    rating,
    review,
    title,
    reviewError: isAttempted && !review && translate('review.write_review_empty'),
    titleError: isAttempted && !title && translate('review.post_review_empty'),
    isPosting,
    /** What may have been posted cannot be changed. */
    isLocked: isPosting || isUnsure,
    change,
    post,
  };
}
