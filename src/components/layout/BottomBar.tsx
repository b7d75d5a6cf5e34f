import { StyleSheet, View, type ViewProps } from 'react-native';
import { Colors } from '@/theme/Colors';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

/** The white bar at the foot of a screen, clear of the system's navigation area. `style` goes to its content. */
export function BottomBar({ style, children, ...props }: ViewProps) {
  const bottomPadding = useBottomPadding();
  return (
    <View {...props} style={[styles.bar, bottomPadding]}>
      <View style={[styles.content, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: Colors.white,
    borderTopColor: Colors.black50,
    borderTopWidth: 1,
  },
  content: { paddingHorizontal: theme.space.large, paddingVertical: theme.space.medium },
});
