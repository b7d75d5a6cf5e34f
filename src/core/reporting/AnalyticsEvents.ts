import { DebugSettings } from '@/config/DebugSettings';
import { analytics } from '@/platform/analytics';

function log(event: string, params?: Record<string, string | number>): void {
  if (!DebugSettings.disableAnalytics) analytics.logEvent(event, params);
}

const plain = (event: string) => () => log(event);
const named = (event: string) => (name: string | null | undefined) => log(event, { name: name ?? '' });
const ofProduct = (event: string) => (name?: string, price?: number) =>
  log(event, { product_name: name ?? '', product_price: price ?? 0 });

export const AnalyticsEvents = {
  homebanner: plain('home_banner'),
  sidebanner: plain('side_banner'),
  productLimitedDeals: plain('product_limited_deals'),
  productTodaysDeal: plain('product_todays_deal'),
  productJustArrived: plain('product_just_arrived'),
  productJustArrivedMore: plain('product_just_arrived_more'),
  productWhatsNew: plain('product_whats_new'),
  productWhatsNewMore: plain('product_whats_new_more'),
  productVideoViral: plain('product_video_viral'),
  productVideoViralMore: plain('product_video_viral_more'),
  shopByBrandsBanner: plain('shop_by_brands_banner'),
  shopByBrands: plain('shop_by_brands'),
  shopByBrandsMore: plain('shop_by_brands_more'),
  productComingSoon: plain('product_coming_soon'),
  productComingSoonMore: plain('product_coming_soon_more'),
  productFloor: plain('product_floor'),
  productFloorMore: plain('product_floor_more'),
  ourStore: plain('our_store'),
  mainNavigation: named('main_navigation'),
  categoryNavigation: named('category_navigation'),
  categoryBanner: named('category_banner'),
  categoryBannerItem: named('category_banner_item'),
  categoryMore: named('category_more'),
  categoryRecommendation: named('category_recommendation'),
  categoryItem: named('category_item'),
  brandChoice: named('brand_choice'),
  searchProduct: (keyword: string | null | undefined) => log('search_product', { keyword: keyword ?? '' }),
  addItemToCart: (item_name = '', item_price = 0) => log('add_item_to_cart', { item_name, item_price }),
  viewProduct: ofProduct('view_product'),
  addToWatchlist: ofProduct('add_to_watchlist'),
  liveChat: (type: 'navigate' | 'whatsapp') => log('button_action', { screen: 'Live Chat', type }),
};
