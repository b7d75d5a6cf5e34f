export type HomeRoutes = {
  BERANDA: undefined;
  BerandaScreen: undefined;
  VideoShoppingScreen: undefined;
};
