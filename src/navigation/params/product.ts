export type ProductRoutes = {
  ProductDetailScreen: undefined;
  ProductDescriptionScreen: undefined;
  FAQListScreen: undefined;
  ProductReviewListScreen: undefined;
  ReviewSayaScreen: undefined;
};
