/*
 * Draws a scrolling row of category chips inside a sliding bar, whose handle goes to the parent
 * through `ref`. The choice is not kept here: a press writes a new filter to the shared filter
 * data, and the chips take their state from it on the next render.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Chips } from '@/components/selection/Chips';
import { PLP_CATEGORY_HEIGHT } from '@/config/constants';
import { theme } from '@/theme/theme';
import type { CategoryNode } from '../context/FilterData';
import { useAction, useFilterData } from '../context/ProductListProvider';
import { withoutField } from '../header/activeChips';
import { SlidingBar, type SlidingBarHandle } from '../header/SlidingBar';

interface Props {
  ref: Ref<SlidingBarHandle>;
  categories?: readonly CategoryNode[];
}

/**
 * ProductGrid pads its head with the same constant, so the strip's travel and the room left for it
 * change together.
 */
const SLIDE = { distance: PLP_CATEGORY_HEIGHT, durations: { SHOW: 100, HIDE: 80 } };

/** Stands where the chip bar does in the newer layout. */
export function CategoryStrip({ ref, categories = [] }: Props) {
  const filter = useFilterData();
  const { setFilterData } = useAction();
  // Compared by path and not by object, so a category still counts as chosen after the nodes have
  // been loaded anew.
  const isChosen = ({ path }: CategoryNode) => path === filter.category?.path;
  // Pressing the chosen chip again clears the category; another chip replaces it and leaves the
  // other filter fields as they were.
  const press = (category: CategoryNode) =>
    setFilterData(isChosen(category) ? withoutField(filter, 'category') : { ...filter, category });

  return (
    <SlidingBar ref={ref} {...SLIDE}>
      <ScrollArea horizontal contentContainerStyle={styles.chips}>
        {categories.map((category) => (
          <Chips
            key={category.id}
            data={category}
            value={category.name}
            state={isChosen(category) ? 'active' : 'default'}
            onPress={press}
          />
        ))}
      </ScrollArea>
    </SlidingBar>
  );
}

const styles = StyleSheet.create({
  chips: { alignItems: 'center', gap: theme.space.small, paddingHorizontal: theme.space.medium },
});
