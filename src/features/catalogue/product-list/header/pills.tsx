/*
 * Draws the rounded, bordered pills of a product list's header: one for the filter, one for the
 * sort order and one for a filter in force. None of them keeps state: counts, texts and handlers
 * come in as props, and a press goes straight back to the caller. All three share the `pill`
 * shape, and `active` is laid over it to turn a pill blue.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import type { ActiveChip } from './activeChips';
import { CountBadge } from './CountBadge';

/**
 * Shared by both pills that carry a badge, so that the two badges look alike.
 */
const BLUE_BADGE = { color: Colors.blue500, size: 18 };

/**
 * At count 0 the pill shows its icon and the word; from 1 up it turns blue and drops the word. The
 * fixed accessibility label still names the button once the word is gone.
 */
export function FilterPill({ count, onPress }: { count: number; onPress: () => void }) {
  return (
    <TouchableOsResponsive
      testID="btnPlpFilter"
      accessibilityLabel="Filter"
      onPress={onPress}
      style={[styles.pill, count > 0 && styles.active]}
    >
      <CountBadge {...BLUE_BADGE} count={count} />
      <Picture source={Images.filterIcon} size={16} tint={Colors.blue500} />
      {count === 0 && <AppText font="base12Regular">Filter</AppText>}
    </TouchableOsResponsive>
  );
}

export function SortPill({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOsResponsive role="button" onPress={onPress} style={styles.pill}>
      <AppText font="base12Regular">Urutkan</AppText>
      <Icon set="entypo" name="chevron-down" size={16} color={Colors.black300} />
    </TouchableOsResponsive>
  );
}

/**
 * The pill itself is a plain View, so only the cross reacts to a press. The cross is 15 points
 * wide, and `hitSlop` widens the area that takes the touch without changing the layout.
 */
export function ActiveFilterPill({ chip, onRemove }: { chip: ActiveChip; onRemove: () => void }) {
  return (
    <View testID="viewActiveFilter" style={[styles.pill, styles.active]}>
      <CountBadge {...BLUE_BADGE} count={chip.count} />
      <AppText font="base12Regular" color={Colors.blue500}>
        {chip.text}
      </AppText>
      <Touchable
        accessibilityLabel={`Hapus filter ${chip.text}`}
        hitSlop={theme.space.medium}
        onPress={onRemove}
        style={styles.remove}
      >
        <Icon set="entypo" name="cross" size={12} color={Colors.white} />
      </Touchable>
    </View>
  );
}

/**
 * The radii are half the heights and must change with them: 34 / 2 = 17 rounds the pill's ends,
 * and 15 / 2 = 7.5 makes the cross's background a circle.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    height: 34,
    paddingHorizontal: theme.space.medium,
    borderWidth: 1,
    borderColor: Colors.black100,
    borderRadius: 17,
  },
  active: { borderColor: Colors.blue500, backgroundColor: Colors.blue50v2 },
  remove: {
    width: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7.5,
    backgroundColor: Colors.black300,
  },
});
