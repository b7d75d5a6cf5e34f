export type CartRoutes = {
  KERANJANG: undefined;
  KeranjangScreen: undefined;
  SecondaryCartScreen: undefined;
  BadgeScreen: undefined;
  SavedCartScreen: undefined;
  DetailSavedCartScreen: undefined;
  WatchListScreen: undefined;
};
