import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { List } from '@/components/lists/List';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import type { FoundRegion } from '@/navigation/params/address';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { highlight } from './highlight';

interface RowProps {
  query: string;
  onPress: (region: FoundRegion) => void;
}

export function AutoCompleteRegion({ data, ...row }: RowProps & { data: readonly FoundRegion[] }) {
  return (
    <List
      data={data}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <RegionRow {...row} region={item} />}
      contentContainerStyle={styles.list}
    />
  );
}

const RegionRow = memo(function RegionRow({ region, query, onPress }: RowProps & { region: FoundRegion }) {
  return (
    <TouchableOsResponsive role="button" onPress={() => onPress(region)} style={styles.row}>
      <AppText numberOfLines={1}>
        {highlight(region.name, query).map(({ text, isMatch }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces hold no state, and may repeat
          <Span key={index} face={isMatch ? 'OpenSansBold' : undefined}>
            {text}
          </Span>
        ))}
      </AppText>
    </TouchableOsResponsive>
  );
});

const styles = StyleSheet.create({
  list: { paddingBottom: Metrics.navBarPaddingBottom },
  row: {
    marginHorizontal: theme.space.large,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.black50,
  },
});
