import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { FeatureFlags } from '@/config/FeatureFlags';
import { useAppSelector } from '@/core/store/hooks';
import type { WatchlistEntry } from '@/features/product/lists/useGetWatchlist';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { WatchListCartSelectors } from '@/state/watch-list/watchListCart';
import { theme } from '@/theme/theme';
import { cardStyles } from '../cardStyles';
import { RecommendedProduct, WatchlistProduct } from './productStrips';

interface Props {
  isSignedIn: boolean;
  watchlist: readonly WatchlistEntry[] | undefined;
  onPressItem: (skuId: string) => void;
}

export const CartStrips = memo(function CartStrips({ isSignedIn, watchlist = [], onPressItem }: Props) {
  const navigation = useAppNavigation();
  const olderWatchlist = useAppSelector(WatchListCartSelectors.getListWatched);
  const deals = useAppSelector((state) => state.todaysDeal.payload.data[0]?.parade_items) ?? [];
  const watched = FeatureFlags.plp ? watchlist : olderWatchlist;

  return (
    <>
      {isSignedIn && watched.length > 0 && (
        <View testID="viewCartWatchlist" style={[cardStyles.card, styles.section]}>
          <View style={[cardStyles.row, styles.title]}>
            <AppText font="base16PoppinsSemiBold">{translate('navigation.watched_list')}</AppText>
            <TouchableOsResponsive
              role="link"
              hitSlop={theme.space.medium}
              onPress={() => navigation.navigate('WatchListScreen')}
            >
              <AppText font="base12SemiBold" color={theme.colors.font.interactive}>
                {translate('watch_list.title_open_watchlist')}
              </AppText>
            </TouchableOsResponsive>
          </View>
          <WatchlistProduct items={watched} onPressItem={onPressItem} />
        </View>
      )}
      {deals.length > 0 && (
        <View style={[cardStyles.card, styles.section]}>
          <AppText font="base16PoppinsSemiBold" style={styles.title}>
            {translate('cart.recommend')}
          </AppText>
          <RecommendedProduct items={deals} onPressItem={onPressItem} />
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  section: { paddingTop: theme.space.medium, paddingBottom: theme.space.small },
  title: { paddingHorizontal: theme.space.large },
});
