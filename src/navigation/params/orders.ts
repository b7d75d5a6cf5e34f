export type OrdersRoutes = {
  PurchaseHistoryScreen: undefined;
  /** `id` is the order's code. `onSuccessDelete` is called with true after a cancellation, before going back. */
  PurchaseHistoryDetailScreen: { id: string; onSuccessDelete?: (isCancelled: boolean) => void };
  PurchaseHistoryDetailStatusScreen: { code?: string } | undefined;
  /** `addListener` is called when the screen closes. */
  ListOrderRiwayatBelanjaScreen: { addListener?: () => void } | undefined;
  /** `code` is the secret pickup code. */
  QrPickupScreen: { code?: string } | undefined;
};
