import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { ProductSimpleView2 } from '@/features/product/cards/ProductSimpleView2';
import type { ProductUi } from '@/features/product/model/ProductUi';
import { amountToPay } from '@/features/product/model/productRules';
import { formatRupiah } from '@/i18n/money';
import { ImageSizes } from '@/theme/ImageSizes';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import type { HomeParade } from '../homeData';
import { CountDown, type ParadePeriod, WhileRunning } from './countDown';
import { MoreLink } from './SectionTitle';
import { SECTION_INSET, sectionStyles } from './sectionStyles';

type ParadeItem = HomeParade['items'][number];

const _converData = ({ id, imageUrl, price, stockType }: ParadeItem): ProductUi => ({
  id,
  skuId: id,
  imageUrl,
  priceFinal: formatRupiah(amountToPay(price)),
  priceNormal: formatRupiah(price?.top),
  discount: price?.discount.replace('%', ''),
  isStockAvailable: stockType === 'AVAILABLE',
});

interface Props {
  data: HomeParade;
  onPress(skuId: string): void;
  /** Opens the link of an event parade or of one of its items. */
  onLinkPress(linked: { link?: string | null }): void;
}

export const HomeLimitedDealsView = memo(function HomeLimitedDealsView({
  data,
  onPress,
  onLinkPress,
}: Props) {
  const period = { startTimeStamp: data.countdown?.start, endTimeStamp: data.countdown?.end };
  const isEvent = data.type === 'EVENT';

  const open = (item: ParadeItem) => {
    AnalyticsEvents.productLimitedDeals();
    if (isEvent) onLinkPress(item);
    else onPress(item.id);
  };

  return (
    <WhileRunning period={period}>
      <View style={sectionStyles.itemContainer}>
        <View style={styles.header}>
          <Picture testID="imgLimitedDealsIcon" source={Images.iconFlashSale} size={24} />
          {isEvent ? (
            <EventHeading period={period} onShowAllPress={() => onLinkPress(data)} />
          ) : (
            <DisplayHeading period={period} title={data.title} />
          )}
        </View>
        <ScrollArea horizontal removeClippedSubviews contentContainerStyle={sectionStyles.strip}>
          {data.items.map((item, position) => (
            <ProductSimpleView2
              key={item.id || position}
              testID="viewItemLimitedDeal"
              data={_converData(item)}
              newPrice
              useProgressBar={isEvent}
              proggressPercetage={item.stockPercent}
              status={item.stockType}
              statusText={item.stockTypeText}
              onPress={() => open(item)}
              style={styles.card}
            />
          ))}
        </ScrollArea>
      </View>
    </WhileRunning>
  );
});

function EventHeading({ period, onShowAllPress }: { period: ParadePeriod; onShowAllPress(): void }) {
  return (
    <>
      <Picture testID="imgLimitedDealsIcon" source={Images.flashSaleTxtIconlarge} style={styles.lettering} />
      <View style={styles.clock}>
        <CountDown period={period} />
      </View>
      <MoreLink testID="btnLimitedDealsMore" disableDebounce onPress={onShowAllPress} />
    </>
  );
}

function DisplayHeading({ period, title }: { period: ParadePeriod; title: string }) {
  return (
    <>
      <View style={styles.fill}>
        <Picture testID="imgLimitedDealsIcon" source={Images.flashSaleTxtIcon} width={82} height={24} />
        {title ? (
          <AppText font="base10Regular" color={theme.colors.neutral[600]} numberOfLines={1}>
            {title}
          </AppText>
        ) : null}
      </View>
      <View style={styles.ending}>
        <AppText font="base9Regular" color={theme.colors.neutral[400]}>
          Berakhir dalam
        </AppText>
        <CountDown period={period} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    paddingHorizontal: SECTION_INSET,
    paddingBottom: theme.space.medium,
  },
  fill: { flex: 1 },
  lettering: { ...ImageSizes.flashSaleTxtIconlarge, flexShrink: 1 },
  clock: { flexGrow: 1 },
  ending: { alignItems: 'flex-end', gap: theme.space.xxs },
  card: { width: 150 },
});
