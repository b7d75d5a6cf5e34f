import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Metrics } from '@/theme/Metrics';

export interface TabItemViewProps {
  /** Read by `TabView`, as the tab's key and label. */
  title: string;
  children?: ReactNode;
}

/** @public */
export function TabItemView({ children }: TabItemViewProps) {
  return <View style={styles.page}>{children}</View>;
}

const styles = StyleSheet.create({
  page: { width: Metrics.screenWidth, flexGrow: 1 },
});
