import { StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/touchables/Touchable';
import { theme } from '@/theme/theme';

interface Props extends TouchableProps {
  selected: boolean;
  pointerTestID?: string;
}

/** One of a row of equally wide choices. The chosen one points at the list that it governs. */
export function ChoiceCard({ selected, pointerTestID, style, children, ...props }: Props) {
  return (
    <Touchable
      {...props}
      role="radio"
      aria-checked={selected}
      style={[styles.card, selected && styles.selected, style]}
    >
      {children}
      {selected && (
        <View style={styles.pointerRow}>
          <View testID={pointerTestID} style={styles.pointer} />
        </View>
      )}
    </Touchable>
  );
}

const POINTER = 7;
const { colors } = theme;

const styles = StyleSheet.create({
  card: {
    flex: 1,
    padding: theme.space.small,
    borderWidth: theme.borderWidths.small,
    borderColor: colors.border.primary,
    borderRadius: theme.radius.xl,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.border.active, backgroundColor: colors.background.info },
  pointerRow: { position: 'absolute', right: 0, bottom: -POINTER, left: 0, alignItems: 'center' },
  pointer: {
    borderTopWidth: POINTER,
    borderRightWidth: POINTER,
    borderLeftWidth: POINTER,
    borderTopColor: colors.border.active,
    borderRightColor: colors.transparent,
    borderLeftColor: colors.transparent,
  },
});
