/*
 * Puts the product page together: header, sections, footer, sheets and messages. The state comes
 * from `useProductDetailScreen` and is passed down as `page`, with the product beside it once that
 * is known to be there. Children act by calling back into `page`.
 */
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { RetryView } from '@/components/feedback/RetryView';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { Container } from '@/components/layout/Container';
import { SafeKeyboardView } from '@/components/layout/SafeKeyboardView';
import { ReviewOverlays } from '@/features/reviews/ReviewOverlays';
import { ShareImage } from '@/platform/ShareImage';
import { ProductFooter } from '../footer/ProductFooter';
import { HeaderDetail } from './HeaderDetail';
import { PageSheets } from './PageSheets';
import { ProductDetailPlaceHolderView } from './ProductDetailPlaceHolderView';
import { ProductSections } from './ProductSections';
import { useProductDetailScreen } from './useProductDetailScreen';

/**
 * Lifts the toasts clear of the footer; the page's own and those of the reviews stand at the same
 * height.
 */
const ABOVE_FOOTER = 64;

export function ProductDetailScreen() {
  const { isScreenReady } = useBaseScreen('ProductDetailScreen');
  // The dialog and the toast are mounted whatever the state of the product, so their refs also
  // work while it loads or has failed.
  const page = useProductDetailScreen();
  // A failure without a product leaves just the retry view, while one that comes with a product
  // stands above the sections. After a successful review action the list is loaded again if a
  // rating is set.
  const { shown, links, reviews, sharing } = page;
  // The branches decide on the footer and the stock banner, which should not pop in.
  const product = shown.isReady ? shown.product : undefined;

  return (
    <Container>
      <HeaderDetail
        cartRef={page.cart.headerCart}
        onPressSearch={links.openSearch}
        onPressChat={links.openCustomerService}
      />
      {shown.failure && <RetryView {...shown.failure} />}
      {isScreenReady && !product && !shown.failure && <ProductDetailPlaceHolderView />}
      {isScreenReady && product && (
        <>
          <SafeKeyboardView>
            <ProductSections page={page} product={product} />
            <ProductFooter page={page} />
          </SafeKeyboardView>
          <PageSheets page={page} product={product} />
          <ReviewOverlays
            actions={reviews.actions}
            productId={product.id}
            productName={product.name}
            productImage={shown.sku?.images[0]?.large}
            onSuccess={() => reviews.rating && reviews.load()}
            toastBottom={ABOVE_FOOTER}
          />
        </>
      )}
      {sharing.shareImage && <ShareImage {...sharing.shareImage} />}
      <MessageDialog ref={page.dialog} />
      <AlertMessage ref={page.toast} bottom={ABOVE_FOOTER} />
    </Container>
  );
}
