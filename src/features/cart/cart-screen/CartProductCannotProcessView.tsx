/*
 * Draws a collapsible section of the lines that cannot be ordered, those out of stock before the
 * inactive ones. A press on the header runs one animated value, openness, between 0 and 1, and the
 * arrow, fade and slide are all derived from it. isExpanded is kept apart from it and decides
 * whether the lines are mounted at all.
 */
import { memo, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import type { CartLineSplitEntry } from '../CartLineUtils';
import {
  type CartLineHandlers,
  ProductCheckoutType,
  ProductCheckoutView,
} from '../cart-line/ProductCheckoutView';

type Handlers = Pick<CartLineHandlers, 'onDeleteClick' | 'onInfoStockClick'>;
type Entries = readonly CartLineSplitEntry[];

interface Props extends Handlers {
  dataNotActive?: Entries;
  dataEmptyStock?: Entries;
  style?: StyleProp<ViewStyle>;
}

/** `isExpanded` turns on at the start of an opening, and off at the end of a closing, even an interrupted one. */
function useCollapse() {
  const [isExpanded, setIsExpanded] = useState(true);
  // Created once through the initializer, as a new value on each render would lose a running
  // animation. It starts at 1 to match isExpanded.
  const [openness] = useState(() => new Animated.Value(1));

  function toggle() {
    // Must come first. Stopping a closing runs its callback, which turns isExpanded off; if that
    // happened after the next line, it would undo the opening.
    openness.stopAnimation();
    // The lines have to be mounted before the opening starts, or there would be nothing to see
    // fading in.
    if (!isExpanded) setIsExpanded(true);
    const timing = { toValue: isExpanded ? 0 : 1, duration: theme.time.long, useNativeDriver: false };
    // isExpanded is the value at the time of the press, so the callback unmounts the lines after a
    // closing and does nothing after an opening.
    Animated.timing(openness, timing).start(() => isExpanded && setIsExpanded(false));
  }
  return { isExpanded, openness, toggle };
}

export const CartProductCannotProcessView = memo(function CartProductCannotProcessView({
  dataNotActive = [],
  dataEmptyStock = [],
  style,
  ...handlers
}: Props) {
  // Called before the early return, as hooks must run on every render. It also means the section
  // stays collapsed if it empties and fills again while mounted.
  const { isExpanded, openness, toggle } = useCollapse();
  // Counts lines, not pieces: two inactive lines and one out of stock give 3, whatever their
  // quantities.
  const count = dataNotActive.length + dataEmptyStock.length;
  if (count === 0) return null;

  const rotate = openness.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  // At openness 0.5 the arrow is turned 90 degrees and the lines are half faded and 100 points
  // above their place.
  const translateY = openness.interpolate({ inputRange: [0, 1], outputRange: [-200, 0] });
  return (
    <View style={[styles.section, style]}>
      <Touchable role="button" aria-expanded={isExpanded} onPress={toggle} style={styles.header}>
        <AppText font="base14PoppinsSemiBold" color={theme.colors.font.primary} style={styles.title}>
          {`Tidak dapat diproses (${count})`}
        </AppText>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Picture source={Images.arrowDownGrey} size={20} />
        </Animated.View>
      </Touchable>
      {isExpanded && (
        <View style={styles.clip}>
          <Animated.View style={{ opacity: openness, transform: [{ translateY }] }}>
            <Group
              {...handlers}
              title={translate('detail_product.stock_empty')}
              type={ProductCheckoutType.STOCK_EMPTY}
              entries={dataEmptyStock}
            />
            <Group
              {...handlers}
              title={translate('detail_product.not_active')}
              type={ProductCheckoutType.NOT_ACTIVE}
              entries={dataNotActive}
            />
          </Animated.View>
        </View>
      )}
    </View>
  );
});

/**
 * lineProps carries the type and both handlers to each line, so a whole group is drawn in the same
 * state.
 */
function Group({
  title,
  entries,
  ...lineProps
}: Handlers & { title: string; type: ProductCheckoutType; entries: Entries }) {
  // Keeps a title from standing over no lines when only the other group has some.
  if (entries.length === 0) return null;
  return (
    <StackView spacing={0}>
      <AppText testID="txtError" font="base12SemiBold" color={theme.colors.font.error} style={styles.reason}>
        {title}
      </AppText>
      {entries.map(({ data }) => (
        <ProductCheckoutView key={data.productSKU.id} {...lineProps} data={data} />
      ))}
    </StackView>
  );
}

/**
 * clip cuts off the lines as they slide up; without it they would pass over the header.
 */
const styles = StyleSheet.create({
  section: { overflow: 'hidden', backgroundColor: theme.colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.medium,
  },
  title: { flexShrink: 1 },
  clip: { overflow: 'hidden' },
  reason: { paddingHorizontal: theme.space.large },
});
