/*
 * Gathers the overlays that a screen with reviews needs, all driven by what useReviewActions
 * returns. The writing sheet, the dialog and the toast stay mounted and are reached through refs,
 * while the report sheet is mounted only as long as reportSheet holds its props.
 */
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { ProductReviewWriteView, type ReviewedProductProps } from './ProductReviewWriteView';
import { ReportReviewBottomSheet } from './ReportReviewBottomSheet';
import type { useReviewActions } from './useReviewActions';

interface Props extends ReviewedProductProps {
  actions: ReturnType<typeof useReviewActions>;
  /** Lifts the toast clear of the screen's footer. */
  toastBottom?: number;
}

/**
 * The product's fields and onSuccess pass through unchanged to the writing sheet.
 */
export function ReviewOverlays({ actions, toastBottom, ...product }: Props) {
  const { writeSheet, reportSheet, dialog, toast } = actions;
  return (
    <>
      <ProductReviewWriteView {...product} ref={writeSheet} onClose={() => writeSheet.current?.hide()} />
      {reportSheet && <ReportReviewBottomSheet {...reportSheet} />}
      <MessageDialog ref={dialog} />
      <AlertMessage ref={toast} bottom={toastBottom} />
    </>
  );
}
