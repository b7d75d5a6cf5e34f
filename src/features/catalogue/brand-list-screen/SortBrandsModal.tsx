/*
 * Offers the brand orders as a group of radio buttons in a popup over the screen. It keeps no
 * state: the caller says which order is active, receives the pressed one and takes the popup away.
 * Choosing an option does not call `onCloseModal`, so the caller's `onPressItem` has to close the
 * popup as well.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { ScreenPopup } from '@/components/overlays/Popup';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { translate } from '@/i18n/translator';
import type { BrandSort } from '@/state/catalogue/brands';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

/**
 * The translated name is looked up once, when the module loads, and keeps that wording afterwards.
 * Each `value` is also the React key of its row, so it must be unique.
 */
const OPTIONS: readonly { name: string; value: BrandSort }[] = [
  { name: 'Default', value: 'default' },
  { name: translate('search.alphabet_asc'), value: 'alphabet' },
];

interface Props {
  active: BrandSort;
  onPressItem: (sort: BrandSort) => void;
  onCloseModal: () => void;
}

/**
 * The full-size touchable comes before the card and therefore lies beneath it: a press beside the
 * card closes the popup, while one on the card does not reach it. It is hidden from screen
 * readers, which have the labelled close button instead.
 */
export function SortBrandsModal({ active, onPressItem, onCloseModal }: Props) {
  return (
    <ScreenPopup backdropColor={Colors.black80}>
      <Touchable accessible={false} onPress={onCloseModal} style={StyleSheet.absoluteFill} />
      <View role="radiogroup" style={styles.card}>
        <View style={[styles.row, styles.heading]}>
          <AppText font="base16SemiBold">{translate('search.sorting')}</AppText>
          <Touchable accessibilityLabel="Tutup" hitSlop={12} onPress={onCloseModal}>
            <Icon name="close" size={20} color={Colors.black500} />
          </Touchable>
        </View>
        {OPTIONS.map(({ name, value }) => (
          <ItemModal key={value} name={name} isActive={value === active} onPress={() => onPressItem(value)} />
        ))}
      </View>
    </ScreenPopup>
  );
}

/**
 * The choice is told by `aria-checked` as well as by weight and colour, so it does not rest on
 * sight alone. The active row can still be pressed and reports its value again.
 */
function ItemModal({ name, isActive, onPress }: { name: string; isActive: boolean; onPress: () => void }) {
  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      onPress={onPress}
      style={[styles.row, isActive && styles.active]}
    >
      <AppText
        font={isActive ? 'base14Bold' : 'base14Regular'}
        color={isActive ? Colors.orange40 : Colors.black}
      >
        {name}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 320,
    paddingVertical: theme.space.small,
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.white,
  },
  row: { paddingHorizontal: theme.space.xl, paddingVertical: theme.space.medium },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  active: { backgroundColor: Colors.orange10 },
});
