import { useCallback, useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useAfterPaint } from '@/components/hooks/useAfterPaint';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useGetProductListPdp } from '@/features/product/lists/useGetProductListPdp';
import { useProductFAQ } from '@/features/product/useProductFAQ';
import { ProductListType } from '@/graphql/generated/schema';
import { useFlashSale } from '../flash-sale/useFlashSale';
import { useCartButton } from '../footer/useCartButton';
import { usePageLinks } from './usePageLinks';
import { usePageReviews } from './usePageReviews';
import { usePageStock } from './usePageStock';
import { useShareButton } from './useShareButton';
import { useShownProduct } from './useShownProduct';
import { useWatchlistButton } from './useWatchlistButton';

const QUESTION_LIMIT = 5;

function useStrip(productListType: ProductListType, skuId: string | undefined) {
  const [request, state] = useGetProductListPdp();
  useOnChange(skuId, () => skuId && request({ productListType, relatedSkuId: skuId, isSimple: true }));
  return state?.data ?? [];
}

export function useProductDetailScreen() {
  const notices = { toast: useRef<AlertMessageHandle>(null), dialog: useRef<MessageDialogHandle>(null) };
  const shown = useShownProduct(notices);
  const skuId = shown.sku?.id;
  // What hangs on these is asked for once the product has been drawn.
  const drawnSkuId = useAfterPaint(skuId);
  const drawnProductId = useAfterPaint(shown.productId);
  const [isVariantSheetOpen, setIsVariantSheetOpen] = useState(false);

  const [getQuestions, { productFAQs }] = useProductFAQ();
  useOnChange(
    drawnProductId,
    (productId) => productId && getQuestions({ productId, page: 1, limit: QUESTION_LIMIT }),
  );

  return {
    ...notices,
    shown,
    stock: usePageStock(shown, notices),
    cart: useCartButton(skuId, notices),
    flashSale: useFlashSale(shown, notices),
    watchlist: useWatchlistButton(shown, notices),
    sharing: useShareButton(shown),
    reviews: usePageReviews(drawnProductId),
    links: usePageLinks(shown, notices),
    questions: productFAQs ?? [],
    similarProducts: useStrip(ProductListType.SimilarProduct, drawnSkuId),
    boughtTogether: useStrip(ProductListType.RelatedProduct, drawnSkuId),
    isVariantSheetOpen,
    openVariantSheet: useCallback(() => setIsVariantSheetOpen(true), []),
    closeVariantSheet: () => setIsVariantSheetOpen(false),
  };
}

export type ProductPage = ReturnType<typeof useProductDetailScreen>;
