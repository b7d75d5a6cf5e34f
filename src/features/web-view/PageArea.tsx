import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type LoadFailure, RetryView } from '@/components/feedback/RetryView';
import { SafeKeyboardView } from '@/components/layout/SafeKeyboardView';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { useBottomPadding } from '@/theme/Metrics';

/** Keeps a web page clear of the system's bottom bar and of the keyboard, which only iOS's web view avoids by itself. */
export function PageArea({ failure, children }: { failure?: LoadFailure; children: ReactNode }) {
  const bottomPadding = useBottomPadding();
  return (
    <SafeKeyboardView enabled={device.os === 'android'}>
      <View style={[styles.area, bottomPadding]}>
        {children}
        {failure && (
          <View style={[StyleSheet.absoluteFill, styles.failure]}>
            <RetryView {...failure} />
          </View>
        )}
      </View>
    </SafeKeyboardView>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 }, failure: { backgroundColor: Colors.white } });
