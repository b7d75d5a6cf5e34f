/*
 * Joins the available and the unavailable lines of one option into a single scrolling list that
 * looks like two white cards. Each row carries whether it begins or ends its section, and that
 * decides the rounded corners, the separator and the heading. A press on edit hands the line
 * itself to the parent. When both sections are empty, a message chosen by the option's type takes
 * the list's place.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { List } from '@/components/lists/List';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import type { CheckoutStoreOptionType } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import type { CheckoutDetailLine } from '@/navigation/params/checkout';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { CheckoutDetailItem } from './CheckoutDetailItem';
import type { DetailLists } from './detailLines';

interface Props {
  lists: DetailLists;
  /**
   * Matters only when there are no lines, to choose the wording.
   */
  optionType: CheckoutStoreOptionType;
  onPressEdit: (line: CheckoutDetailLine) => void;
}

const { colors, space, radius } = theme;

/**
 * Positions are counted within one section, so call it on each list before joining them. Two
 * available lines and one unavailable give a first row, a last row, and one that is both.
 */
const rowsOf = (section: readonly CheckoutDetailLine[]) =>
  section.map((line, index) => ({ line, isFirst: index === 0, isLast: index === section.length - 1 }));

/**
 * The heading goes above a section's first row if that line is disabled. This relies on the caller
 * having split the lists by `dataCheckout.isEnabled`. Rows are keyed by SKU, so an SKU should
 * stand in one row across the two lists.
 */
export function DetailList({ lists, optionType, onPressEdit }: Props) {
  // Stands before the early return because React needs the same hooks on each render. It rebuilds
  // when `lists` is a new object, so a list changed in place would go unnoticed.
  const rows = useMemo(() => [...rowsOf(lists.availableItems), ...rowsOf(lists.unavailableItems)], [lists]);
  if (rows.length === 0) return <EmptyOption isStock={optionType === 'STOCK'} />;

  return (
    <View testID="sectionListContent" style={styles.list}>
      <List
        data={rows}
        keyExtractor={({ line }) => line.productSKU.id}
        contentContainerStyle={styles.content}
        renderItem={({ item: { line, isFirst, isLast } }) => (
          <>
            {isFirst && !line.dataCheckout.isEnabled && (
              <AppText
                testID="txtUnAvailable"
                font="base13PoppinsMedium"
                color={colors.font.error}
                style={styles.heading}
              >
                {translate('checkout_detail.product_unavailable')}
              </AppText>
            )}
            <View style={[styles.row, isFirst && styles.first, isLast && styles.last]}>
              <CheckoutDetailItem data={line} onPressEdit={onPressEdit} />
              {!isLast && <Line padding={space.medium} />}
            </View>
          </>
        )}
      />
    </View>
  );
}

/**
 * Each wording points to the other kind: an empty stock option suggests pre-order, and an empty
 * pre-order option says that the goods are in stock.
 */
function EmptyOption({ isStock }: { isStock: boolean }) {
  return (
    <View testID="viewEmptyContainer" style={styles.empty}>
      <Picture testID="imgEmpty" source={Images.preorderUnavailable} size={100} />
      <AppText testID="txtEmptyTitle" font="base16PoppinsSemiBold" align="center">
        {isStock ? 'Layanan tidak tersedia' : 'Layanan Pre-Order tidak tersedia'}
      </AppText>
      <AppText testID="txtEmptyDesc" font="base12Regular" color={colors.font.tertiary} align="center">
        {isStock ? 'Barang tidak tersedia, silakan lakukan pre-order' : 'Stok barang tersedia untuk dibeli'}
      </AppText>
    </View>
  );
}

/**
 * No view wraps a whole section, so the rows themselves carry the background and the corners. A
 * section of one row gets `first` and `last` together and is round on four sides; the margin in
 * `last` parts the two cards.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingTop: space.large, paddingHorizontal: space.large },
  heading: { marginBottom: space.small },
  row: { backgroundColor: colors.white },
  first: { borderTopLeftRadius: radius.xl, borderTopRightRadius: radius.xl },
  last: { marginBottom: space.large, borderBottomLeftRadius: radius.xl, borderBottomRightRadius: radius.xl },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.small, padding: space.large },
});
