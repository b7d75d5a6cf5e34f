import { StyleSheet, View } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { Chunk } from '@/components/utils/Chunk';
import { formatCurrency } from '@/i18n/money';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import type { SearchTerm } from '../homeData';
import { SectionTitle } from './SectionTitle';
import { sectionStyles } from './sectionStyles';

interface Props {
  data: readonly SearchTerm[];
  onPress(term: SearchTerm): void;
}

export function MostSearchedView({ data, onPress }: Props) {
  return (
    <View style={sectionStyles.itemContainer}>
      <SectionTitle icon={Images.mostSearchedIcon} title="Lagi Banyak Dicari" />
      <ScrollArea horizontal contentContainerStyle={sectionStyles.strip}>
        {Chunk(data, 2).map((column) => (
          <View key={column[0]?.title} style={styles.column}>
            {column.map((term) => (
              <TermCard key={term.title} term={term} onPress={() => onPress(term)} />
            ))}
          </View>
        ))}
      </ScrollArea>
    </View>
  );
}

function TermCard({ term, onPress }: { term: SearchTerm; onPress(): void }) {
  return (
    <Touchable
      testID="btnMostSearched"
      role="button"
      onPress={onPress}
      style={[sectionStyles.tile, styles.card]}
    >
      <Picture source={term.image} size={40} style={styles.picture} />
      <View style={styles.texts}>
        <AppText font="base12SemiBold" numberOfLines={1}>
          {term.title}
        </AppText>
        <AppText font="base10Regular" color={theme.colors.neutral[500]}>
          {`${formatCurrency(term.totalProduct ?? 0)} Produk`}
        </AppText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  column: { height: 120, justifyContent: 'space-between' },
  card: {
    width: 160,
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    paddingHorizontal: theme.space.small,
  },
  picture: { borderRadius: theme.radius.medium },
  texts: { flex: 1 },
});
