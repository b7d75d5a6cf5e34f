/*
 * Shows the brands in four columns, with a popup for choosing their order. `useBrandList` supplies
 * the brands and the handlers: reaching the end asks for more, and a pull asks for the first page
 * again. Progress and failure appear in the list's footer, so brands already loaded stay visible
 * above them.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { RetryView } from '@/components/feedback/RetryView';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { List } from '@/components/lists/List';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { WebUrlHolder } from '@/config/AppSettings';
import { translate } from '@/i18n/translator';
import type { Brand } from '@/state/catalogue/brands';
import { Colors } from '@/theme/Colors';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { SortBrandsModal } from './SortBrandsModal';
import { useBrandList } from './useBrandList';

export function BrandlistScreen() {
  const bottomPadding = useBottomPadding(theme.space.small);
  const list = useBrandList();
  // `refreshing` is fixed at false, which leaves the footer's indicator to show progress for pulls
  // and further pages alike. Fetching is tested before failure, so the retry view gives way to the
  // indicator as soon as a retry runs. A threshold of 0.1 calls `loadMore` when the end is within
  // a tenth of the visible length. The popup is mounted only while open.
  return (
    <Container style={styles.screen}>
      <CustomHeader
        title={translate('navigation.brand_list')}
        right="sort"
        onPressRight={() => list.setIsSortOpen(true)}
      />
      <List
        data={list.brands}
        numColumns={4}
        renderItem={({ item }) => <BrandCell item={item} onPress={list.openBrand} />}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.1}
        refreshing={false}
        onRefresh={list.refresh}
        ListFooterComponent={
          list.isFetching ? <LoadingIndicator /> : list.failure && <RetryView {...list.failure} />
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.grid, bottomPadding]}
      />
      {list.isSortOpen && (
        <SortBrandsModal
          active={list.chosenSort}
          onPressItem={list.chooseSort}
          onCloseModal={() => list.setIsSortOpen(false)}
        />
      )}
    </Container>
  );
}

/**
 * The handler receives the brand, so one function can serve all the cells. `memo` then redraws a
 * cell only when its brand or that function changes.
 */
const BrandCell = memo(function BrandCell({
  item,
  onPress,
}: {
  item: Brand;
  onPress: (item: Brand) => void;
}) {
  // `image` is a path relative to the web address, and the slash is added here: `a.png` becomes
  // the address followed by `/a.png`. The name is held to two lines.
  return (
    <TouchableOsResponsive testID="btnBrand" role="button" onPress={() => onPress(item)} style={styles.cell}>
      <View style={styles.box}>
        <Picture source={`${WebUrlHolder.webUrl}/${item.brand.image}`} size={50} />
      </View>
      <AppText font="base11Regular" color={Colors.black500} align="center" numberOfLines={2}>
        {item.brand.Name}
      </AppText>
    </TouchableOsResponsive>
  );
});

/**
 * A box is 80 wide, so four of them need 320 besides the grid's padding. The picture of 50 leaves
 * 15 free at each side and 6.5 above and below.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.gray10 },
  grid: { padding: theme.space.small },
  cell: { alignItems: 'center', gap: theme.space.xs, paddingVertical: theme.space.small },
  box: {
    width: 80,
    height: 63,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
});
