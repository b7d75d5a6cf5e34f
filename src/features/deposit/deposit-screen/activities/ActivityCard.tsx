import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

/** A card on its section's white ground. */
export function ActivityCard({ testID, children }: { testID?: string; children: ReactNode }) {
  return (
    <View style={styles.ground}>
      <View testID={testID} style={styles.card}>
        {children}
      </View>
    </View>
  );
}

export function Columns({ left, right }: { left: ReactNode; right: ReactNode }) {
  return (
    <View style={styles.line}>
      <View style={styles.column}>{left}</View>
      <View style={[styles.column, styles.right]}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.xs,
    backgroundColor: Colors.white,
  },
  card: {
    gap: theme.space.xs,
    padding: theme.space.medium,
    borderRadius: 5,
    backgroundColor: Colors.white,
    boxShadow: `0 1px 4px ${Colors.black20}`,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.small },
  column: { flex: 1, gap: theme.space.xxs },
  right: { alignItems: 'flex-end' },
});
