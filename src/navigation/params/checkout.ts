export type CheckoutRoutes = {
  ShippingMethodScreen: undefined;
  CheckoutDetailScreen: undefined;
  QrCodeScreen: undefined;
  CheckoutScreen: undefined;
  CheckoutPaymentScreen: undefined;
  CheckoutFinishScreen: undefined;
  CheckoutFinishQrssdScreen: undefined;
  KonfirmasiPembelianScreen: undefined;
};
