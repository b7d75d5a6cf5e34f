/*
 * Turns one entry of the older feed into its section. `name` chooses the view and `data` fills it;
 * for most sections loaded from a request, missing data means a placeholder. The small factories
 * at the top build the tap handlers, which report to analytics before they open a product or a
 * list. Two kinds of entry are passed on to the renderer of the other home screen.
 */
import { memo } from 'react';
import { AppSettings } from '@/config/AppSettings';
import { ProductType } from '@/config/ProductType';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { jump } from '@/features/links/jump';
import { translate } from '@/i18n/translator';
import type { WebviewType } from '@/navigation/params/shell';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { RestTarget } from '@/state/restBody';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import type { HomeFeedProps } from '../HomeList';
import type { HomeEntry } from '../home-screen/homeEntries';
import { RenderBerandaItem } from '../home-screen/RenderBerandaItem';
import { HomeMainBannerView } from '../sections/HomeMainBannerView';
import { HomeSectionPlaceHolderView } from '../sections/HomeSectionPlaceHolderView';
import { LongBannerView } from '../sections/LongBannerView';
import { HomeBrandView } from './HomeBrandView';
import { HomeSubBannerView } from './HomeSubBannerView';
import { OlderAnnouncement } from './OlderAnnouncement';
import { OurStoreView } from './OurStoreView';
import { HomeSectionView, HomeWhatsNewView, OlderLimitedDealsView } from './productSections';
import type { OlderEntry } from './useOlderHomeFeed';

/**
 * The entry stays a union here, so a check of `name` in the switch also settles the type of
 * `data`.
 */
type Props = OlderEntry & Omit<HomeFeedProps, 'scrollProps'>;

/**
 * The list spreads each entry into props, so `memo` compares `name` and `data` one by one. A new
 * entry object around the same data does not by itself redraw the row.
 */
export const RenderOlderItem = memo(function RenderOlderItem({
  name,
  data,
  actions,
  isShowEmailVerification,
}: Props) {
  const navigation = useAppNavigation();
  const openTarget = (target: RestTarget) => jump(navigation, target);
  // `type` is optional: the Makasar banner gives only an address, while the store section passes a
  // type as well.
  const openPage = (url: string, type?: WebviewType) => navigation.push('WebViewScreen', { url, type });
  // Takes the report as a function and returns the handler for a card, so one factory serves
  // several sections. `JustArrived` does not use it and hands its taps to
  // `actions.onJustArrivedPress`.
  const productOpener = (report: () => void) => (skuId: string) => {
    report();
    actions.onProductPress(skuId);
  };
  // The handler behind a section's link to its full list; `type` tells the list screen which
  // products to show.
  const listOpener = (report: () => void, type: ProductType) => () => {
    report();
    navigation.push('ProductListScreen2', { type });
  };
  // Draws a row with the component of the other home screen. Its callers pass `name` again after
  // the switch has narrowed it, so the object matches one member of `HomeEntry`.
  const shared = (entry: HomeEntry) => (
    <RenderBerandaItem entry={entry} actions={actions} isShowEmailVerification={isShowEmailVerification} />
  );

  switch (name) {
    // While the slides load, `data` is undefined and goes to the view as it is; this case draws no
    // placeholder of its own.
    case 'ComponentBanner':
      return <HomeMainBannerView data={data} onPress={actions.onPressWithLink} />;
    case 'ExtensionBanner':
      return <HomeSubBannerView data={data} onPress={openTarget} />;
    case 'Announcement':
      return <OlderAnnouncement data={data} onPressLink={openPage} />;
    case 'EmailVerification':
      return shared({ name });
    case 'Parade':
      if (!data) return <HomeSectionPlaceHolderView />;
      return <OlderLimitedDealsView {...data} onPress={productOpener(AnalyticsEvents.productLimitedDeals)} />;
    // This row needs no data. Its height is three fifths of the screen width, rounded to a whole
    // number: 393 gives 235.8 and so 236.
    case 'Banner':
      return (
        <LongBannerView
          source={Images.bannerMakasar}
          height={Math.round((Metrics.screenWidth * 3) / 5)}
          marginTop={Metrics.margin.medium}
          onPress={() => openPage(AppSettings.bannerMakasar)}
        />
      );
    case 'VideoViral':
      return shared({ name, data });
    case 'TodaysDeal':
      if (!data) return <HomeSectionPlaceHolderView />;
      return (
        <HomeSectionView
          title={translate('home.todays_deal')}
          data={data}
          onPress={productOpener(AnalyticsEvents.productTodaysDeal)}
        />
      );
    // The placeholder is given `subTitle` and `more` because the finished section has both;
    // `TodaysDeal` has neither.
    case 'JustArrived':
      if (!data) return <HomeSectionPlaceHolderView subTitle more />;
      return (
        <HomeSectionView
          title={translate('home.just_arrived')}
          subTitle={translate('home.just_arrived_subtitle')}
          data={data}
          onPress={actions.onJustArrivedPress}
          onMorePress={listOpener(AnalyticsEvents.productJustArrivedMore, ProductType.JUST_ARRIVED)}
        />
      );
    case 'WhatsNew':
      if (!data) return <HomeSectionPlaceHolderView subTitle more />;
      return (
        <HomeWhatsNewView
          data={data}
          onPress={productOpener(AnalyticsEvents.productWhatsNew)}
          onMorePress={listOpener(AnalyticsEvents.productWhatsNewMore, ProductType.WHATS_NEW)}
        />
      );
    case 'ShopByBrand':
      if (!data) return <HomeSectionPlaceHolderView />;
      return (
        <HomeBrandView
          imgBrand={data.banner}
          brands={data.brand}
          onPress={openTarget}
          onMorePress={() => navigation.navigate('BrandlistScreen')}
        />
      );
    case 'ComingSoon':
      if (!data) return <HomeSectionPlaceHolderView subTitle more />;
      return (
        <HomeSectionView
          title={translate('home.coming_soon')}
          subTitle={translate('home.coming_soon_subtitle')}
          data={data}
          onPress={productOpener(AnalyticsEvents.productComingSoon)}
          onMorePress={listOpener(AnalyticsEvents.productComingSoonMore, ProductType.COMING_SOON)}
        />
      );
    case 'FindStore':
      return <OurStoreView onPress={openPage} />;
  }
});
