export type DepositRoutes = {
  DepositScreen: undefined;
  DepositPinSetupScreen: undefined;
  DepositPinInputScreen: undefined;
  DepositPinLockScreen: undefined;
  DepositProcessingScreen: undefined;
  ConfirmPaymentScreen: undefined;
  PembayaranCreditCardScreen: undefined;
  SuksesKonfirmasiPembayaranScreen: undefined;
};
