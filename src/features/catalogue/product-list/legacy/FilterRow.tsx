/*
 * Draws a row of buttons for the branch, the sort order and the filter of a product list. The list
 * type decides how much of it appears: nothing, the branch button alone, or all three. Labels come
 * from the shared search data, the filter count and the location's name, while presses go to the
 * handlers that the parent passes in.
 */
import { StyleSheet, View } from 'react-native';
import { Divider, Line } from '@/components/layout/separators';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { ProductType } from '@/config/ProductType';
import { capitalise } from '@/i18n/capitalise';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { useFilterCountData, useSearchData } from '../context/ProductListProvider';
import { SORT_DATA } from '../context/sortOptions';
import { CountBadge } from '../header/CountBadge';
import type { ListControls } from '../header/SubHeaderPlp';

/**
 * A type has to be listed here to get a row at all; sort and filter then ask for DEFAULT as well.
 */
const BY_BRANCH: ProductType[] = [ProductType.DEFAULT, ProductType.WHATS_NEW, ProductType.JUST_ARRIVED];

/**
 * Defined outside the component, so that it stays the same component type between renders and is
 * not mounted anew.
 */
const Chevron = () => <Icon set="entypo" name="chevron-down" size={16} color={Colors.black400} />;

/** The header's second row, from before the chip bar. */
export function FilterRow({ type, currentLocationName, ...on }: ListControls & { type: ProductType }) {
  // Undefined while there is no search data or no sort in it. The sort button then shows the
  // option flagged `isActive`; otherwise it shows the one whose value equals the sort.
  const sort = useSearchData()?.productListSort;
  const filterCount = useFilterCountData();
  // Must stay below the hooks, which have to run in the same order on each render, even if the
  // type changes.
  if (!BY_BRANCH.includes(type)) return null;

  return (
    <View style={styles.row}>
      <TouchableOsResponsive role="button" onPress={on.onPressChangeLocation} style={styles.button}>
        <Picture source={Images.locationBorderBottom} size={16} />
        <AppText font="base12Regular">
          {capitalise(currentLocationName ?? translate('location.branch'))}
        </AppText>
        <Chevron />
      </TouchableOsResponsive>
      {type === ProductType.DEFAULT && (
        <>
          <Line orientation="vertical" padding={theme.space.small} />
          <TouchableOsResponsive role="button" onPress={on.onPressSort} style={styles.button}>
            <AppText font="base12Regular">
              {SORT_DATA.find(({ value, isActive }) => (sort ? value === sort : isActive))?.name}
            </AppText>
            <Chevron />
          </TouchableOsResponsive>
          <Divider />
          <TouchableOsResponsive role="button" onPress={on.onPressOpenFilter} style={styles.button}>
            <Picture source={Images.filterIcon} size={16} />
            <AppText font="base12Regular">Filter</AppText>
            <CountBadge count={filterCount} />
          </TouchableOsResponsive>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.small, paddingHorizontal: theme.space.large },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xxs,
    paddingVertical: theme.space.small,
  },
});
