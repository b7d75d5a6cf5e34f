/*
 * Shows the cart count as a small orange badge and leaves an empty container while the count is
 * zero.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { useCartCount } from './useCartCount';

/** The count over a cart icon. The caller places it. */
export function BadgeScreen() {
  const count = useCartCount();
  return (
    <View style={styles.container}>
      {count > 0 && (
        <View style={styles.badge}>
          <AppText testID="txtCartBadge" style={styles.count}>
            {count}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * Touches pass through to the icon below. One digit fits the minimum width of 14 and gives a
 * circle, as the height is 14 too; more digits widen it to a pill.
 */
const styles = StyleSheet.create({
  container: { zIndex: 2, pointerEvents: 'none' },
  badge: {
    alignSelf: 'flex-start',
    minWidth: 14,
    height: 14,
    paddingHorizontal: 2,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.orange50,
  },
  count: { ...Fonts.style.base8SemiBold, color: Colors.white, textAlign: 'center', lineHeight: 11 },
});
