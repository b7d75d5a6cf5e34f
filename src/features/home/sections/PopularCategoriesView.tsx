import { StyleSheet, View } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import type { HomeLink } from '../homeData';
import { SectionTitle } from './SectionTitle';
import { sectionStyles } from './sectionStyles';

interface Props {
  data: readonly HomeLink[];
  onPress(category: HomeLink): void;
}

export function PopularCategoriesView({ data, onPress }: Props) {
  return (
    <View style={sectionStyles.itemContainer}>
      <SectionTitle icon={Images.popularCategoryIcon} title="Kategori Populer" />
      <ScrollArea horizontal contentContainerStyle={sectionStyles.strip}>
        {data.map((category) => (
          <Touchable
            key={category.title}
            testID="btnPopularCategory"
            role="button"
            onPress={() => onPress(category)}
            style={[sectionStyles.tile, styles.tile]}
          >
            <Picture source={category.image} size={80} />
            <View style={styles.title}>
              <AppText font="base12Regular" align="center" lineHeight={16} numberOfLines={2}>
                {category.title}
              </AppText>
            </View>
          </Touchable>
        ))}
      </ScrollArea>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { width: 100, height: 136, alignItems: 'center', gap: theme.space.xxs, padding: theme.space.small },
  title: { flex: 1, justifyContent: 'center' },
});
