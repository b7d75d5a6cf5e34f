import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeKeyboardView } from '@/components/layout/SafeKeyboardView';
import { device } from '@/platform/device';
import { useBottomPadding } from '@/theme/Metrics';

/** Keeps a web page clear of the system's bottom bar and of the keyboard, which only iOS's web view avoids by itself. */
export function PageArea({ children }: { children: ReactNode }) {
  const bottomPadding = useBottomPadding();
  return (
    <SafeKeyboardView enabled={device.os === 'android'}>
      <View style={[styles.area, bottomPadding]}>{children}</View>
    </SafeKeyboardView>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
