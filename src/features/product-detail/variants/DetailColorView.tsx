/*
 * Lays out colour chips in a horizontally scrolling row and reports the SKU of a pressed one. The
 * order comes from the caller; this view keeps it and scrolls back to the start when the active
 * SKU changes.
 */
import { useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { useOnChange } from '@/components/hooks/useOnChange';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { theme } from '@/theme/theme';
import type { Sku } from '../pageTypes';
import { ColorItemView } from './ColorItemView';
import type { ColorChip } from './variantTree';

interface Props {
  /**
   * Chips are keyed by SKU id, so they keep their identity when the order changes, while their
   * test ids count positions and move to whichever colour stands there.
   */
  colors: readonly ColorChip[];
  activeSkuId?: string;
  testID: string;
  onPressItem: (sku: Sku) => void;
}

export function DetailColorView({ colors, activeSkuId, testID, onPressItem }: Props) {
  // Null until the scroll area is mounted, so the scroll call below is optional.
  const scroller = useRef<ScrollView>(null);
  // The pressed colour moves to the front, where it might otherwise be out of sight.
  useOnChange(activeSkuId, () => scroller.current?.scrollTo({ x: 0 }));

  return (
    <ScrollArea ref={scroller} testID={testID} horizontal contentContainerStyle={styles.row}>
      {colors.map(({ sku, ...color }, index) => (
        <ColorItemView
          key={sku.id}
          testID={`colorItemView${index}`}
          color1={color.colorCode}
          color2={color.colorCode2}
          colorName={color.name}
          isSoldOut={color.isSoldOut}
          productActive={sku.isActive}
          isActive={sku.id === activeSkuId}
          onPress={() => onPressItem(sku)}
        />
      ))}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  row: { gap: theme.space.small, paddingHorizontal: theme.space.large },
});
