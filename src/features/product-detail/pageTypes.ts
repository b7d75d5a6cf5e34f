import type { RefObject } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import type { ProductDetail } from '@/features/product/useProduct';

export type Sku = ProductDetail['skus'][number];
export type SkuPrice = Sku['prices'][number];
export type ProductEvent = NonNullable<ProductDetail['event']>;

/** The page's toast and dialog, through which its hooks speak to the customer. */
export interface PageNotices {
  toast: RefObject<AlertMessageHandle | null>;
  dialog: RefObject<MessageDialogHandle | null>;
}
