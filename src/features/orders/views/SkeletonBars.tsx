// biome-ignore-all lint/suspicious/noArrayIndexKey: the bars have no identity but their position
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { ShimmerView } from '@/components/feedback/Shimmer';
import { sectionStyles } from './Section';

type Widths = readonly DimensionValue[];

interface BarsProps {
  widths: Widths;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** Shimmering bars, one under the other. */
export function Bars({ widths, height = 20, style = sectionStyles.stack }: BarsProps) {
  return (
    <View style={style}>
      {widths.map((width, index) => (
        <ShimmerView key={index} width={width} height={height} />
      ))}
    </View>
  );
}

/** Bars at both edges. */
export function BarRow({ left, right, height }: { left: Widths; right: Widths; height?: number }) {
  return (
    <View style={sectionStyles.spread}>
      <Bars widths={left} height={height} />
      <Bars widths={right} height={height} style={sectionStyles.stackAtEnd} />
    </View>
  );
}
