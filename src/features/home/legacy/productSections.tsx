/*
 * Draws the product sections of the older home: a plain one, a coloured one for new products and
 * one for limited deals. All of them place their cards with `CardRow`, which passes the id of a
 * tapped product up through `onPress`. The first two show no more than `MAX_PRODUCTS` cards, while
 * the deals show each product they are given. The deals are also bound to a period, which controls
 * both the section and its countdown.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { ProductSimpleView2 } from '@/features/product/cards/ProductSimpleView2';
import type { ProductUi } from '@/features/product/model/ProductUi';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { CountDown, WhileRunning } from '../sections/countDown';
import { MoreLink, SectionTitle } from '../sections/SectionTitle';
import { sectionStyles } from '../sections/sectionStyles';
import type { OlderParade } from './useOlderParade';

/**
 * Of 23 products the first 10 are shown; a shorter list is shown whole.
 */
const MAX_PRODUCTS = 10;

interface RowProps {
  data: readonly ProductUi[];
  onPress(skuId: string): void;
}

/**
 * `removeClippedSubviews` lets the platform detach cards that are scrolled out of view. A product
 * with an empty id is keyed by its position, so that several of them do not share one key.
 */
function CardRow({ data, onPress, testID = 'viewHomeSectionItem' }: RowProps & { testID?: string }) {
  return (
    <ScrollArea horizontal removeClippedSubviews contentContainerStyle={sectionStyles.strip}>
      {data.map((product, position) => (
        <ProductSimpleView2
          key={product.id || position}
          testID={testID}
          data={product}
          onPress={onPress}
          style={styles.card}
        />
      ))}
    </ScrollArea>
  );
}

interface SectionProps extends RowProps {
  title: string;
  subTitle?: string;
  /**
   * Leaving this out removes the link from the header, as the section for today's deals does.
   */
  onMorePress?(): void;
}

export function HomeSectionView({ title, subTitle, data, onPress, onMorePress }: SectionProps) {
  return (
    <View style={sectionStyles.itemContainer}>
      <SectionTitle title={title} subTitle={subTitle}>
        {onMorePress && <MoreLink testID="txtShowAll" onPress={onMorePress} />}
      </SectionTitle>
      <CardRow data={data.slice(0, MAX_PRODUCTS)} onPress={onPress} />
    </View>
  );
}

export function HomeWhatsNewView({ data, onPress, onMorePress }: RowProps & { onMorePress(): void }) {
  // Inside the header the background picture comes first and is stretched over the whole area, so
  // the title picture, the text and the link lie above it.
  return (
    <View style={[styles.coloured, styles.whatsNew]}>
      <View style={[styles.header, styles.whatsNewHeader]}>
        <Picture source={Images.whatsNewBg} fit="fill" style={StyleSheet.absoluteFill} />
        <Picture source={Images.whatsNewTitle} width={108} height={50} />
        <AppText font="base12SemiBold" color={Colors.white} style={styles.subTitle}>
          {translate('home.whats_new_subtitle')}
        </AppText>
        <MoreLink color={Colors.white} onPress={onMorePress} />
      </View>
      <CardRow data={data.slice(0, MAX_PRODUCTS)} onPress={onPress} />
    </View>
  );
}

export function OlderLimitedDealsView({
  title,
  period,
  products,
  onPress,
}: OlderParade & Pick<RowProps, 'onPress'>) {
  // `WhileRunning` and `CountDown` get the same `period`, so the section and the clock in it go by
  // the same times. If they were given different ones, the clock could disagree with the section
  // around it.
  return (
    <WhileRunning period={period}>
      <View style={styles.coloured}>
        <Picture
          testID="viewImgBackground"
          source={Images.flashSaleBg}
          fit="fill"
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.header}>
          <Picture testID="imgLimitedDealsIcon" source={Images.flashSaleTxtIcon} width={82} height={24} />
          <CountDown period={period} />
        </View>
        <AppText
          font="base16PoppinsBoldItalic"
          color={Colors.white}
          numberOfLines={1}
          style={styles.paradeTitle}
        >
          {title}
        </AppText>
        <CardRow testID="viewItemLimitedDeal" data={products} onPress={onPress} />
      </View>
    </WhileRunning>
  );
}

/**
 * `coloured` copies the shared container and sets `paddingBottom` after the spread, so its own
 * value wins. `whatsNew` and `whatsNewHeader` are put after the common styles in their arrays for
 * the same reason: later entries override earlier ones.
 */
const styles = StyleSheet.create({
  card: { width: 150 },
  coloured: { ...sectionStyles.itemContainer, paddingBottom: theme.space.medium },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.space.medium,
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.medium,
  },
  whatsNew: { gap: theme.space.medium, backgroundColor: Colors.yellow500 },
  whatsNewHeader: { minHeight: 90 },
  subTitle: { flex: 1 },
  paradeTitle: { marginHorizontal: theme.space.large, marginBottom: theme.space.medium },
});
