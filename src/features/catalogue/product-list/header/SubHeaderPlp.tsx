import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import type { MainfilterFragment } from '@/graphql/generated/operations';
import { capitalise } from '@/i18n/capitalise';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { useAction, useFilterCountData, useFilterData, useSearchData } from '../context/ProductListProvider';
import { activeChipsOf, withoutField } from './activeChips';
import { ActiveFilterPill, FilterPill, SortPill } from './pills';
import { SlidingBar, type SlidingBarHandle } from './SlidingBar';

export interface ListControls {
  currentLocationName?: string;
  onPressChangeLocation: () => void;
  onPressOpenFilter: () => void;
  onPressSort: () => void;
}

interface Props extends ListControls {
  ref: Ref<SlidingBarHandle>;
  hideSort: boolean;
  mainFilterData?: MainfilterFragment;
}

const SLIDE = { distance: 100, durations: { SHOW: 300, HIDE: 300 } };

export function SubHeaderPlp({ ref, currentLocationName = '', hideSort, mainFilterData, ...on }: Props) {
  const filter = useFilterData();
  const { setFilterData } = useAction();
  const chips = activeChipsOf(filter, useSearchData(), mainFilterData?.stock);
  const hasUnofferedStocks = Boolean(filter.stocks?.length) && !chips.some(({ field }) => field === 'stocks');
  const count = useFilterCountData() - Number(hasUnofferedStocks);
  const hasDivider = !hideSort || chips.some(({ field }) => field !== 'stocks');

  return (
    <SlidingBar ref={ref} {...SLIDE}>
      <View style={styles.locationRow}>
        <TouchableOsResponsive role="button" onPress={on.onPressChangeLocation} style={styles.location}>
          <Picture source={Images.shipmentFrom} size={16} />
          <AppText font="base12PoppinsRegular">
            Dikirim dari <Span face="PoppinsMedium">{capitalise(currentLocationName)}</Span>
          </AppText>
          <Icon set="entypo" name="chevron-down" size={16} color={Colors.black400} />
        </TouchableOsResponsive>
      </View>
      <View style={styles.filterRow}>
        <FilterPill count={count} onPress={on.onPressOpenFilter} />
        <View style={styles.strip}>
          {hasDivider && <Line orientation="vertical" padding={theme.space.medium} />}
          <ScrollArea horizontal contentContainerStyle={styles.chips}>
            {!hideSort && <SortPill onPress={on.onPressSort} />}
            {chips.map((chip) => (
              <ActiveFilterPill
                key={chip.field}
                chip={chip}
                onRemove={() => setFilterData(withoutField(filter, chip.field))}
              />
            ))}
          </ScrollArea>
        </View>
      </View>
    </SlidingBar>
  );
}

const styles = StyleSheet.create({
  locationRow: { flexDirection: 'row', height: 30, borderBottomWidth: 1, borderBottomColor: Colors.black30 },
  location: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    paddingHorizontal: theme.space.large,
  },
  filterRow: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    paddingLeft: theme.space.medium,
  },
  strip: { flex: 1, flexDirection: 'row', alignSelf: 'stretch' },
  chips: { alignItems: 'center', gap: theme.space.small, paddingHorizontal: theme.space.small },
});
