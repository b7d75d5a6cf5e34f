import { useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { ErrorListener } from '@/core/errors/AppError';
import { useOperation } from '@/core/view-model/useOperation';
import { reportFailure } from '@/features/cart/reportFailure';
import { AddHelpfulProductReviewDocument } from '@/graphql/generated/operations';

/** Marks each review once; several may be on their way. The answers reach the lists through the cache. */
export function useAddProductHelpful(listener?: ErrorListener) {
  const [markedIds] = useState(() => new Set<string>());
  const [send] = useOperation(AddHelpfulProductReviewDocument);
  return useLatestCallback((id: string) => {
    if (markedIds.has(id)) return;
    markedIds.add(id);
    void send({ id }).then((outcome) => {
      if (!outcome?.error) return;
      markedIds.delete(id);
      reportFailure(outcome.error, listener);
    });
  });
}
