/*
 * Wraps ready-made choices in a row that breaks onto new lines and groups them as radio buttons
 * for accessibility.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme/theme';

/** Each item needs a key. */
export function GridView({ items, testID }: { items: readonly ReactElement[]; testID: string }) {
  // React needs the key on the outermost element of a list, so each item's key is repeated on its
  // wrapper.
  return (
    <View testID={testID} role="radiogroup" style={styles.grid}>
      {items.map((item) => (
        <View key={item.key} testID={`viewItem${testID}`} style={styles.cell}>
          {item}
        </View>
      ))}
    </View>
  );
}

/**
 * The width cap keeps a long choice within the row, so its text can be cut off.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.space.xxs, rowGap: theme.space.small },
  cell: { maxWidth: '100%' },
});
