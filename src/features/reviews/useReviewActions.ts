/*
 * Gathers what a review screen lets the customer do, and holds the state behind the write sheet,
 * the report sheet, the error dialog and the toast. Writing and marking as helpful first pass a
 * sign-in check, while reporting does not. The screen hands the returned refs and sheet props to
 * the mounted overlays, which the callbacks here then open.
 */
import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useMessageDialog } from '@/components/hooks/useMessageDialog';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { ProductReviewWriteHandle } from './ProductReviewWriteView';
import { useAddProductHelpful } from './useAddProductHelpful';

/** Writing, marking and reporting, for a screen that shows reviews and mounts `ReviewOverlays`. */
export function useReviewActions() {
  const navigation = useAppNavigation();
  const isSignedIn = useAppSelector(({ login }) => Boolean(checkIsUserLogin(login)));
  const writeSheet = useRef<ProductReviewWriteHandle>(null);
  const [dialog, showError] = useMessageDialog();
  const toast = useRef<AlertMessageHandle>(null);
  const [reportingId, setReportingId] = useState<string>();
  // Kept in this hook's state only, so the list starts empty again at the next mount.
  const [reportedIds, setReportedIds] = useState<readonly string[]>([]);

  const markHelpful = useAddProductHelpful({ onError: showError });
  // A guest is sent to the login screen and the action is dropped, not resumed after signing in.
  const asMember = (action: () => void) => (isSignedIn ? action() : navigation.navigate('LoginScreen'));
  const onAddReview = useLatestCallback(() => asMember(() => writeSheet.current?.show()));
  const onHelpful = useLatestCallback((id: string) => asMember(() => markHelpful(id)));
  const onReport = useLatestCallback((id: string) => setReportingId(id));

  // False while no review is being reported. Pressing report leaves `reportingId` set, so the next
  // render passes `disabledReport` as true for the same review, until `onClose` clears the id.
  const reportSheet = reportingId !== undefined && {
    reviewId: reportingId,
    disabledReport: reportedIds.includes(reportingId),
    // The back end has no endpoint for reports.
    onPressReport(id: string) {
      setReportedIds([...reportedIds, id]);
      toast.current?.showAlert({ imageType: 'Success', message: translate('review.success_report') });
    },
    onClose: () => setReportingId(undefined),
  };

  return { isSignedIn, onAddReview, onHelpful, onReport, writeSheet, reportSheet, dialog, toast };
}
