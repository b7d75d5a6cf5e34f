/*
 * Loads a product's questions and answers in pages of ten, and renames the view model's general
 * fields for its callers.
 */
import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import { AllProductFaQsByProductIdDocument } from '@/graphql/generated/operations';

/** Holds every page asked for since page 1. */
export function useProductFAQ() {
  // The default turns a `loading` that is not yet set into a plain false.
  const [getProductFAQs, { loading = false, data, meta, error }] = createGraphqlViewModel({
    service: AllProductFaQsByProductIdDocument,
    param: { variables: { limit: 10, page: 1 } },
  });
  return [
    getProductFAQs,
    { isLoadingProductFAQs: loading, productFAQs: data, productFAQPage: meta, error },
  ] as const;
}
