import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeKeyboardView } from '@/components/layout/SafeKeyboardView';
import { device } from '@/platform/device';
import { Metrics } from '@/theme/Metrics';

/** Keeps a web page clear of the system's bottom bar and of the keyboard, which only iOS's web view avoids by itself. */
export function PageArea({ children }: { children: ReactNode }) {
  return (
    <SafeKeyboardView enabled={device.os === 'android'}>
      <View style={styles.area}>{children}</View>
    </SafeKeyboardView>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, paddingBottom: Metrics.navBarPaddingBottom } });
