/*
 * Draws one banner picture with rounded corners, at a height worked out from its natural size.
 */
import { StyleSheet } from 'react-native';
import { useNaturalSize } from '@/components/hooks/useNaturalSize';
import { Picture } from '@/components/media/Picture';
import { Metrics } from '@/theme/Metrics';

const WIDEST = Metrics.screenWidth - 26;

/** Keeps the picture's proportions, and takes no room until they are known. */
export function PageBannerImage({ uri, imgWidth }: { uri: string; imgWidth?: number }) {
  const natural = useNaturalSize(uri);
  // Also catches a width of 0, by which the height would be divided.
  if (!natural?.width) return null;
  // A given width wins, even above WIDEST; 0 counts as not given. An 800 by 400 picture with
  // `imgWidth` 300 becomes 150 high.
  const width = imgWidth || Math.min(natural.width, WIDEST);
  return (
    <Picture
      testID="imgPageBanner"
      source={uri}
      fit="cover"
      width={width}
      height={(natural.height * width) / natural.width}
      style={styles.picture}
    />
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 10 },
});
