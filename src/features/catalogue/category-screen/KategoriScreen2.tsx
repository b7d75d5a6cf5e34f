/*
 * Lays out the category tab as a rail of category cards on the left and a panel for the selected
 * one on the right. `useKategoriScreen` supplies the categories, the selection and the handlers;
 * picking a card changes `selected`, from which all four sections of the panel are filled.
 * Placeholders take the place of cards and sections during the first load, and a failure replaces
 * the whole page.
 */
import { StyleSheet, View } from 'react-native';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { RetryView } from '@/components/feedback/RetryView';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { Container } from '@/components/layout/Container';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { CardCategory } from './CardCategory';
import { CategoryAllView } from './CategoryAllView';
import { CategoryDetailView } from './CategoryDetailView';
import { PanelPlaceholder, RailPlaceholder } from './placeholders';
import { BrandChoiceView, CategoryRecommendationView } from './strips';
import { pathOf } from './useGetCategory';
import { useKategoriScreen } from './useKategoriScreen';

export function KategoriScreen2() {
  // There is no header here to keep the content clear of the status bar, so the container is
  // padded instead, in the failure view too.
  const belowStatusBar = { paddingTop: useBarMetrics().navBarPaddingTop };
  const { isScreenReady } = useBaseScreen('KategoriScreen2');
  const tab = useKategoriScreen();
  const { selected, open } = tab;

  // Returns only after the hooks above have run, as React needs the same hooks in each render. The
  // retry view sits in a scroll area so that pulling to refresh works here as well.
  if (tab.failure) {
    return (
      <Container style={belowStatusBar}>
        <ScrollArea {...tab.pullToRefresh}>
          <RetryView {...tab.failure} />
        </ScrollArea>
      </Container>
    );
  }

  // `active` compares objects, so `selected` has to be the very element of `categories`; an equal
  // copy would leave every card unmarked. The path passed here serves `CardCategory` both to find
  // its icon and to report the selection.
  const cards = tab.categories.map((category) => (
    <CardCategory
      key={category.id}
      title={category.name}
      idCategory={pathOf(category)}
      active={category === selected}
      onPress={tab.select}
    />
  ));

  // The rail is drawn at once, while the panel waits for `isScreenReady`. Both scroll areas take
  // the same pull props, so a pull on either side starts the same refresh. The sections read
  // `selected` with `?.`, so they can be drawn even when nothing is selected.
  return (
    <Container style={[styles.page, belowStatusBar]}>
      <View>
        <ScrollArea
          {...tab.pullToRefresh}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.rail}
        >
          {tab.isFirstLoading ? <RailPlaceholder /> : cards}
        </ScrollArea>
      </View>
      <View style={styles.panel}>
        {isScreenReady && (
          // Keyed, so that another category starts at its top and with its strips rewound.
          <ScrollArea key={tab.selectedPath} {...tab.pullToRefresh} contentContainerStyle={styles.sections}>
            {tab.isFirstLoading ? (
              <PanelPlaceholder />
            ) : (
              <>
                <CategoryDetailView
                  category={selected}
                  onPress={open.sku}
                  onBannerPress={open.banner}
                  onMorePress={open.more}
                />
                <CategoryRecommendationView data={selected?.categories} onPress={open.recommendation} />
                <BrandChoiceView data={selected?.brands} onPress={open.brand} />
                <CategoryAllView
                  data={selected?.children}
                  onPress={open.entry}
                  onChangeEnvironmentPress={tab.onChangeEnvironmentPress}
                />
              </>
            )}
          </ScrollArea>
        )}
      </View>
      <MessageDialog ref={tab.dialog} />
    </Container>
  );
}

/**
 * The rail has no width of its own and takes that of its cards; `flex: 1` gives the panel whatever
 * remains.
 */
const styles = StyleSheet.create({
  page: { flexDirection: 'row' },
  rail: { paddingHorizontal: theme.space.large, paddingTop: theme.space.large },
  panel: { flex: 1 },
  sections: { gap: theme.space.xl, paddingVertical: theme.space.large },
});
