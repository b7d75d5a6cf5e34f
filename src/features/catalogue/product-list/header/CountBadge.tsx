import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';

interface Props {
  count: number;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Draws nothing for 0. */
export function CountBadge({ count, color = Colors.orange500, size = 14, style, testID }: Props) {
  if (count <= 0) return null;
  return (
    <View
      style={[
        styles.pill,
        { minWidth: size, height: size, borderRadius: size / 2, backgroundColor: color },
        style,
      ]}
    >
      <AppText testID={testID} font={size > 14 ? 'base11Bold' : 'base9Bold'} color={Colors.white}>
        {count}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 3 },
});
