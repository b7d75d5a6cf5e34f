import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { theme } from '@/theme/theme';

export function FilterChipRow({ children }: { children: ReactNode }) {
  return (
    <ScrollArea horizontal style={styles.row} contentContainerStyle={styles.chips}>
      {children}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { paddingLeft: theme.space.large },
});
