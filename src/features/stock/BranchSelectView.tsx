/*
 * Lists the stock groups as pressable rows and turns a press into a branch group id. A StockGroup
 * carries only a branch id, so the press looks that branch up in currentBranchStock and reports
 * the group it belongs to.
 */
import { StyleSheet, View } from 'react-native';
import { Dash } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import type { StockBranchRecord } from '@/core/branch/branchGroups';
import type { StockGroup } from '@/features/product/useProductStock';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  data: readonly StockGroup[];
  currentBranchStock: readonly StockBranchRecord[];
  onBranchSelected: (groupId: string) => void;
}

/** The rows of the product page's group chooser. The sheet around them scrolls. */
export function BranchSelectView({ data, currentBranchStock, onBranchSelected }: Props) {
  // Both ids are compared as strings, so 12 matches '12'. When no record matches, the press does
  // nothing.
  const select = ({ selectBranchId }: StockGroup) => {
    const found = currentBranchStock.find(({ branch }) => String(branch.id) === String(selectBranchId));
    if (found) onBranchSelected(found.branch.groupId);
  };
  // Returns a bare array without a container. Group names serve as keys and so must be unique; the
  // dash is drawn from the second row on, between rows only.
  return data.map((group, index) => (
    <View key={group.name}>
      {index > 0 && <Dash padding={theme.space.large} />}
      <Touchable role="button" onPress={() => select(group)} style={styles.row}>
        <AppText font="base14PoppinsMedium">{group.name}</AppText>
        <AppText font="base12Regular" color={group.type === 'SOLD_OUT' ? Colors.black300 : Colors.green500}>
          {group.text}
        </AppText>
      </Touchable>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: theme.space.large, paddingVertical: theme.space.medium },
});
