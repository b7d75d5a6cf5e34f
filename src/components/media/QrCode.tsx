import { View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

/** An empty text has no code, and leaves its place blank. */
export function QrCode({ value, size }: { value: string; size: number }) {
  return (
    <View role="img" aria-label="Kode QR" style={{ width: size, height: size }}>
      {value ? <QRCode value={value} size={size} /> : null}
    </View>
  );
}
