export type CatalogueRoutes = {
  KATEGORI: undefined;
  ProductListScreen2: undefined;
  BrandlistScreen: undefined;
  SearchScreen: undefined;
};
