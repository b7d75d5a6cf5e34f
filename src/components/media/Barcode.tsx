/*
 * Draws a text as a single SVG path, one closed rectangle for each bar. `code39Bars` measures in
 * narrow bars, and `barWidth` scales that to the drawing's units.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '@/theme/Colors';
import { code39Bars } from './code39';

/** The blank that a scanner needs on either side, in narrow bars. */
const QUIET_ZONE = 10;

interface Props {
  value: string;
  /** Of a narrow bar. */
  barWidth: number;
  height: number;
  testID?: string;
}

/** A CODE39 barcode, centred. */
export function Barcode({ value, barWidth, height, testID }: Props) {
  const bars = code39Bars(value);
  const last = bars.at(-1);
  // An empty or unsupported text has no bars, and so no view.
  if (!last) return null;
  // With a `barWidth` of 2, the first bar (x 0, width 1) starts at "M20 0h2": ten blank units,
  // doubled.
  const outline = bars
    .map(
      ({ x, width }) =>
        `M${(QUIET_ZONE + x) * barWidth} 0h${width * barWidth}v${height}h${-width * barWidth}z`,
    )
    .join('');
  return (
    <View testID={testID} role="img" aria-label="Barcode" style={styles.ground}>
      <Svg width={(last.x + last.width + 2 * QUIET_ZONE) * barWidth} height={height}>
        <Path d={outline} fill={Colors.black} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { alignSelf: 'center', backgroundColor: Colors.white },
});
