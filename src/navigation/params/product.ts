import type { ProductDetailFragment } from '@/graphql/generated/operations';
import type { Rating } from '@/graphql/generated/schema';

export type ProductRoutes = {
  /** The product is loaded by the first of `id`, `idSku` and `idItem` that is given. */
  ProductDetailScreen: {
    id?: string;
    idSku?: string;
    idItem?: string | number;
    eventId?: string;
    eventLegacyId?: string | number;
    idItemLegacy?: string | number;
    /** Shows the stock of this group instead of the selected one. */
    branch_group_id?: string;
    disableAnimation?: boolean;
  };
  ProductDescriptionScreen: {
    detailProduct: ProductDetailFragment;
    selectedSku?: ProductDetailFragment['skus'][number];
  };
  FAQListScreen: { productId: string };
  ProductReviewListScreen: { dataProduct: ProductDetailFragment; rating?: Rating };
  ReviewSayaScreen: undefined;
};
