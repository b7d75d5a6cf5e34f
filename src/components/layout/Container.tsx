import { StyleSheet, View, type ViewProps } from 'react-native';
import { Colors } from '@/theme/Colors';

export function Container({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.container, style]} />;
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.white },
});
