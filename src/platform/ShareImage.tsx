import { useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

export interface ShareImageProps {
  imageUrl: string;
  price: string;
  /** Drawn struck through, when given. */
  normalPrice?: string;
  discount?: string;
  color: string;
  /** Called once with the PNG as a data URL, or with null when it cannot be drawn. */
  onDone(dataUrl: string | null): void;
}

/** Draws a product's picture over its price, out of sight. Mount it for one share. */
export function ShareImage({ imageUrl, price, normalPrice, discount, color, onDone }: ShareImageProps) {
  const card = useRef<View>(null);

  async function capture() {
    const base64 = await captureRef(card, { format: 'png', result: 'base64' }).catch(() => null);
    onDone(base64 && `data:image/png;base64,${base64}`);
  }

  return (
    <View ref={card} collapsable={false} aria-hidden style={styles.card}>
      <Image
        testID="imgShare"
        source={{ uri: imageUrl }}
        resizeMode="contain"
        // Android would still be fading the picture in when it is captured.
        fadeDuration={0}
        onLoad={() => requestAnimationFrame(capture)}
        onError={() => onDone(null)}
        style={styles.picture}
      />
      <View style={[styles.band, { backgroundColor: color }]}>
        <Text style={styles.price}>{price}</Text>
        <Text style={[styles.detail, styles.struck]}>{normalPrice}</Text>
        <Text style={styles.detail}>{discount}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', left: -1000, width: 360, backgroundColor: 'white' },
  picture: { width: 360, height: 360 },
  band: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 56, paddingHorizontal: 12 },
  price: { flex: 1, color: 'white', fontSize: 22, fontWeight: 'bold' },
  detail: { color: 'white', fontSize: 14 },
  struck: { textDecorationLine: 'line-through' },
});
