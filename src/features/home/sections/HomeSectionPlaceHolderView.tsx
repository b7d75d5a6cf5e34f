import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

const CARDS = [1, 2, 3, 4, 5];

interface Props {
  subTitle?: boolean;
  more?: boolean;
}

export const HomeSectionPlaceHolderView = memo(function HomeSectionPlaceHolderView({
  subTitle,
  more,
}: Props) {
  return (
    <View testID="viewSectionPlaceholder">
      <View style={styles.header}>
        <View style={styles.titles}>
          <View style={[styles.bar, styles.title]} />
          {subTitle && <View style={[styles.bar, styles.subTitle]} />}
        </View>
        {more && <View style={[styles.bar, styles.more]} />}
      </View>
      <ScrollArea horizontal contentContainerStyle={styles.cards}>
        {CARDS.map((card) => (
          <View key={card} style={styles.card} />
        ))}
      </ScrollArea>
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: theme.space.large,
    paddingTop: theme.space.large,
  },
  titles: { gap: theme.space.small },
  bar: { height: 20, borderRadius: theme.radius.medium, backgroundColor: Colors.black50 },
  title: { width: 100 },
  subTitle: { width: 200 },
  more: { width: 70 },
  cards: { gap: theme.space.small, padding: theme.space.large, paddingTop: theme.space.medium },
  card: { width: 150, height: 250, borderRadius: theme.radius.xl, backgroundColor: Colors.black50 },
});
