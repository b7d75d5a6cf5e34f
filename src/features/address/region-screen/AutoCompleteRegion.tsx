/*
 * Lists the regions found for a keyword, with the matching part of each name highlighted. The list
 * passes the query and the press handler on to every row, and a pressed row hands back its whole
 * region.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { List } from '@/components/lists/List';
import { HighlightedText } from '@/components/text/HighlightedText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import type { FoundRegion } from '@/navigation/params/address';
import { Colors } from '@/theme/Colors';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

interface RowProps {
  query: string;
  onPress: (region: FoundRegion) => void;
}

/**
 * Region ids must be unique, as they become the keys of the rows.
 */
export function AutoCompleteRegion({ data, ...row }: RowProps & { data: readonly FoundRegion[] }) {
  const bottomPadding = useBottomPadding();
  return (
    <List
      data={data}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <RegionRow {...row} region={item} />}
      contentContainerStyle={bottomPadding}
    />
  );
}

/**
 * Memoised, so that a row is drawn again only for a new region, query or handler. That works only
 * while the caller's `onPress` keeps its identity between renders.
 */
const RegionRow = memo(function RegionRow({ region, query, onPress }: RowProps & { region: FoundRegion }) {
  return (
    <TouchableOsResponsive role="button" onPress={() => onPress(region)} style={styles.row}>
      {/* As many lines as it takes: the district, which tells the rows apart, comes last. */}
      <HighlightedText text={region.name} query={query} numberOfLines={0} />
    </TouchableOsResponsive>
  );
});

const styles = StyleSheet.create({
  row: {
    marginHorizontal: theme.space.large,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.black50,
  },
});
