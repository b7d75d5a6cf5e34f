import { useCallback, useState } from 'react';
import type { ErrorListener } from '@/core/errors/AppError';
import { useOperation } from '@/core/view-model/useOperation';
import { AddHelpfulProductReviewDocument } from '@/graphql/generated/operations';

/** The answer reaches the lists through the cache. */
export function useAddProductHelpful({ onError }: ErrorListener = {}) {
  const [markedIds] = useState(() => new Set<string>());
  const [send] = useOperation(AddHelpfulProductReviewDocument, {
    ignoreWhileLoading: true,
    onSuccess: ({ addHelpfulProductReview }) => markedIds.add(addHelpfulProductReview.id),
    onError,
  });
  return useCallback(
    (id: string) => {
      if (!markedIds.has(id)) void send({ id });
    },
    [markedIds, send],
  );
}
