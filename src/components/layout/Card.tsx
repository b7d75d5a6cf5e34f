import { StyleSheet, View, type ViewProps } from 'react-native';
import { ApplicationStyles } from '@/theme/ApplicationStyles';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

/** A white, shadowed panel. Its fill, corners and margin win over the caller's style. */
export function Card({ style, ...props }: ViewProps) {
  const { shadowMediumAndroid, shadowMediumIOS } = ApplicationStyles.shadow;
  return <View {...props} style={[shadowMediumAndroid, shadowMediumIOS, style, styles.card]} />;
}

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.white, borderRadius: theme.radius.medium, margin: theme.space.xxs },
});
