/*
 * Lays the product page out as one scrolling column under a bar of tabs. The gallery comes first,
 * then the sections that have a view. Every block reports its layout to `useSectionTabs` under its
 * key, which ties the tabs to places in the column.
 */
import { View } from 'react-native';
import { AfterFirstDraw } from '@/components/layout/AfterFirstDraw';
import { SectionSpacer } from '@/components/layout/separators';
import { TabView } from '@/components/layout/TabView';
import { ScrollArea } from '@/components/lists/ScrollArea';
import type { ProductDetail } from '@/features/product/useProduct';
import { ProductDetail as ProductGallery } from '../gallery/ProductDetail';
import { bannerSections, offerSections, readingSections } from './pageSections';
import type { ProductPage } from './useProductDetailScreen';
import { useSectionTabs } from './useSectionTabs';

/** A banner that goes, as a promotion's does at its end, must not move what the customer reads below it. */
const KEEP_PLACE = { minIndexForVisible: 0 };

export function ProductSections({ page, product }: { page: ProductPage; product: ProductDetail }) {
  // Kept apart because its keys are asked for again below: these sections get a spacer and wait
  // for the first draw, so the top of the page appears sooner.
  const reading = readingSections(page, product);
  // String keys keep the order in which they were added, so the order of the three spreads is the
  // order on the page. The filter then drops the views that are false, null or undefined.
  const sections = Object.entries({
    ...bannerSections(page, product),
    ...offerSections(page, product),
    ...reading,
  }).filter(([, view]) => view);
  // The gallery is in none of the section lists, so its key is put in front by hand. It must match
  // the one it is measured under.
  const tabs = useSectionTabs(['BannerDetail', ...sections.map(([key]) => key)]);

  return (
    <>
      <TabView
        enableScrollTab
        data={tabs.tabData}
        currentKey={tabs.currentKey}
        onChangeTab={tabs.onChangeTab}
      />
      <ScrollArea
        testID="listPdp"
        maintainVisibleContentPosition={KEEP_PLACE}
        {...page.shown.pull}
        {...tabs.scrollProps}
      >
        <View onLayout={tabs.measure('BannerDetail')}>
          <ProductGallery
            displayVideoUrls={product.detail?.displayVideoUrls}
            images={page.shown.sku?.images}
            isVisibleOnScreen={tabs.isGalleryOnScreen}
            isThumbnailVideoFocus={!page.shown.hasChosenColor}
            toast={page.toast}
          />
        </View>
        {sections.map(([key, view]) => (
          <View key={key} onLayout={tabs.measure(key)}>
            {key in reading ? (
              <AfterFirstDraw>
                <SectionSpacer />
                {view}
              </AfterFirstDraw>
            ) : (
              view
            )}
          </View>
        ))}
      </ScrollArea>
    </>
  );
}
