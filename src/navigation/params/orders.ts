export type OrdersRoutes = {
  PurchaseHistoryScreen: undefined;
  PurchaseHistoryDetailScreen: undefined;
  PurchaseHistoryDetailStatusScreen: undefined;
  ListOrderRiwayatBelanjaScreen: undefined;
  QrPickupScreen: undefined;
};
