import { CameraView } from 'expo-camera';
import type { StyleProp, ViewStyle } from 'react-native';

export interface QrScannerProps {
  /** Called again and again while a code is in view. */
  onRead(text: string): void;
  style?: StyleProp<ViewStyle>;
}

/** Mount it only with the camera permission. Draw a marker as its sibling. */
export function QrScanner({ onRead, style }: QrScannerProps) {
  return (
    <CameraView
      testID="qrScanner"
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onRead(data)}
      style={style}
    />
  );
}
