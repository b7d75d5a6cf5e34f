/*
 * Turns an order's type into one chip, or two for an online dropship order. The id is looked up in
 * a fixed table, and an order whose type has no entry there renders nothing at all.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { OrderTypeId } from '@/graphql/generated/schema';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { sectionStyles } from './Section';

/**
 * Partial, so that a lookup may give undefined and the compiler makes the component handle ids
 * outside the table.
 */
const TYPE_NAMES: Partial<Record<string, string>> = {
  [OrderTypeId.Online]: 'Online',
  [OrderTypeId.Direct]: 'Direct',
  [OrderTypeId.Cod]: 'COD',
  [OrderTypeId.Pickup]: 'Pickup',
  [OrderTypeId.Service]: 'CS',
};

interface Props {
  order: { type?: { id: string } | null; isDropship: boolean };
}

export function OrderTypeChips({ order: { type, isDropship } }: Props) {
  const name = type && TYPE_NAMES[type.id];
  // Covers a missing type as well as an unlisted id. It returns before the dropship flag is read,
  // so that flag alone never produces a chip.
  if (!name) return null;
  // An online dropship order gives 'Online' and 'Dropship', while a COD order with the flag set
  // gives just 'COD'. The labels also serve as React keys, so they must stay distinct.
  const labels = isDropship && type.id === OrderTypeId.Online ? [name, 'Dropship'] : [name];
  return (
    <View style={sectionStyles.inline}>
      {labels.map((label) => (
        <View key={label} style={styles.chip}>
          <AppText font="base10SemiBold" color={Colors.blue800}>
            {label}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    paddingVertical: theme.space.xxxs,
    paddingHorizontal: theme.space.xs,
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.blue160,
  },
});
