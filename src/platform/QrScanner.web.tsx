/*
 * Draws a plain dark box where the phone shows its camera, and hands the caller the texts that
 * arrive on the `qr` signal.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import type { QrScannerProps } from './QrScanner';
import { signals } from './virtual-device/signals';

export function QrScanner({ onRead, style }: QrScannerProps) {
  useEffect(
    () =>
      signals.qr.subscribe((text) => {
        // A camera reports one code many times.
        onRead(text);
        onRead(text);
      }),
    [onRead],
  );
  return <View testID="qrScanner" style={[{ backgroundColor: '#20242a' }, style]} />;
}
