/*
 * Draws one branch of the stock sheet: a `BranchLine` coloured by the stock type, and a bell where
 * `canRemind` allows a reminder. The row holds no state; `isReminded` comes with the item and a
 * press goes to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { Touchable } from '@/components/touchables/Touchable';
import type { StockInfoItem } from '@/features/product/useProductStock';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { BranchLine, type BranchLineColors } from '../BranchLine';
import { canRemind } from '../stockRules';

const IN_STOCK = {
  initial: Colors.blue600,
  initialBox: Colors.blue50v2,
  name: Colors.black,
  text: Colors.green500,
};
const SOLD_OUT = {
  initial: Colors.black200,
  initialBox: Colors.gray10,
  name: Colors.black400,
  text: Colors.black300,
};

/**
 * A type without an entry, such as `SOLD_OUT`, gets the sold-out colours through the `??` at the
 * lookup, so a new type looks sold out until it is added here. `RESTOCK` keeps those greys and
 * changes just the text to orange.
 */
const COLORS: Partial<Record<StockInfoItem['type'], BranchLineColors>> = {
  AVAILABLE: IN_STOCK,
  PRE_ORDER: IN_STOCK,
  REMAINING: {
    ...IN_STOCK,
    initial: Colors.orange500,
    initialBox: Colors.orange50v2,
    text: Colors.orange500,
  },
  RESTOCK: { ...SOLD_OUT, text: Colors.orange500 },
};

export function StockInfoRow({ item, onPressBell }: { item: StockInfoItem; onPressBell: () => void }) {
  // A branch that has its reminder keeps its bell, but greyed and disabled, so this row cannot ask
  // for the same reminder twice.
  const { isReminded } = item;
  return (
    <View style={styles.row}>
      <BranchLine item={item} colors={COLORS[item.type] ?? SOLD_OUT} />
      {canRemind(item) && (
        <Touchable
          aria-label={`${translate('remindme.title')} ${item.name}`}
          disabled={isReminded}
          hitSlop={theme.space.small}
          onPress={onPressBell}
          style={[styles.bell, { backgroundColor: isReminded ? Colors.black50 : Colors.blue500 }]}
        >
          <Icon name="notifications" size={16} color={isReminded ? Colors.black200 : Colors.white} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    marginVertical: theme.space.small,
  },
  bell: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius.medium,
  },
});
