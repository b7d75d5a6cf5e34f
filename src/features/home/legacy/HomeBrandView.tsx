/*
 * Draws the brand section: a title with a link to all brands, a carousel when there are banners,
 * and one row of logos. Taps on banners and logos go through `opener`, which reports the tap and
 * then hands the deeplink to the parent. The link has its own handler, `showAll`, with the same
 * order of report first and navigation second.
 */
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { Picture } from '@/components/media/Picture';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { translate } from '@/i18n/translator';
import type { ShopByBrand } from '@/state/home/byBrands';
import type { RestTarget } from '@/state/restBody';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { MoreLink, SectionTitle } from '../sections/SectionTitle';
import { sectionStyles } from '../sections/sectionStyles';

const MAX_LOGOS = 6;
/**
 * Six logos fill the width left between the two side insets. On a screen of 392 with an inset of
 * 16 that is (392 - 32) / 6 = 60, and each logo is then 60 * 3 / 5 = 36 high.
 */
const LOGO_WIDTH = (Metrics.screenWidth - 2 * theme.space.large) / MAX_LOGOS;

interface Props {
  imgBrand: ShopByBrand['banner'];
  brands: ShopByBrand['brand'];
  onPress(deeplink: RestTarget): void;
  onMorePress(): void;
}

export function HomeBrandView({ imgBrand, brands, onPress, onMorePress }: Props) {
  // Returns the handler instead of running it, so `report` is called at the tap and not while
  // rendering.
  const opener = (report: () => void, deeplink?: RestTarget | null) => () => {
    report();
    // A banner or logo without a deeplink is still reported, but opens nothing.
    if (deeplink) onPress(deeplink);
  };
  const showAll = () => {
    AnalyticsEvents.shopByBrandsMore();
    onMorePress();
  };

  return (
    <View style={sectionStyles.itemContainer}>
      <SectionTitle title={translate('home.shop_by_brand')}>
        <MoreLink testID="btnMore" label={translate('home.more')} onPress={showAll} />
      </SectionTitle>
      {imgBrand.length > 0 && (
        <Carousel
          testID="viewBanner"
          data={imgBrand}
          loop
          autoplay
          autoplayDelay={1000}
          autoplayInterval={5000}
          renderItem={({ item }) => (
            <TouchableOsResponsive
              accessibilityLabel="Promo brand"
              onPress={opener(AnalyticsEvents.shopByBrandsBanner, item.deeplink)}
            >
              <Picture source={item.image} fit="cover" style={styles.slide} />
            </TouchableOsResponsive>
          )}
        />
      )}
      <View style={styles.logos}>
        {brands.slice(0, MAX_LOGOS).map(({ brand, deeplink }) => (
          <TouchableOsResponsive
            key={brand.image}
            testID="brandItem"
            accessibilityLabel={brand.Name}
            onPress={opener(AnalyticsEvents.shopByBrands, deeplink)}
          >
            <Picture source={brand.image} width={LOGO_WIDTH} height={(LOGO_WIDTH * 3) / 5} />
          </TouchableOsResponsive>
        ))}
      </View>
    </View>
  );
}

/**
 * Slides keep a ratio of 450 to 200: a screen 360 wide gives a height of 160.
 */
const styles = StyleSheet.create({
  slide: { width: Metrics.screenWidth, height: (Metrics.screenWidth * 200) / 450 },
  logos: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: theme.space.medium,
    paddingHorizontal: theme.space.large,
  },
});
