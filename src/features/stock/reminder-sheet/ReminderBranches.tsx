/*
 * Lists the branches for which a reminder can be set, as groups of checkboxes with one group open
 * at a time. The state lives in the `ReminderForm` that is passed in: headers call `openGroup`,
 * rows call `toggleBranch`, and the new `openIndex` and `branchIds` arrive with the next render.
 * Closing a group just unmounts its rows, so its ticks are kept.
 */
import { StyleSheet, View } from 'react-native';
import { Dash } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import type { StockInfoItem } from '@/features/product/useProductStock';
import { capitalise } from '@/i18n/capitalise';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { BranchLine } from '../BranchLine';
import { GroupHeader } from '../GroupHeader';
import type { ReminderForm } from './useReminderForm';

/**
 * The form's groups have passed `canRemind`, which lets through `SOLD_OUT` and `RESTOCK`, so this
 * palette and the next cover the rows that can appear here.
 */
const SOLD_OUT = {
  initial: Colors.gray50,
  initialBox: Colors.gray10,
  name: Colors.black700,
  text: Colors.black300,
};
const RESTOCK = { ...SOLD_OUT, initial: Colors.blue500, initialBox: Colors.blue50v2, text: Colors.orange500 };

/**
 * Empty groups are skipped while drawing and not filtered out first, so that `index` still agrees
 * with the form's `openIndex`. With groups of 0, 2 and 1 branches, the first header drawn has
 * index 1.
 */
export function ReminderBranches({ form }: { form: ReminderForm }) {
  const { groups, openIndex, branchIds } = form;
  return (
    <View style={styles.content}>
      <View style={styles.infoBar}>
        <Picture source={Images.infoGray} size={16} />
        <AppText font="base12Regular" color={Colors.black500} style={styles.infoText}>
          {translate('remindme.info')}
        </AppText>
      </View>
      {groups.map(
        ({ name, items }, index) =>
          items.length > 0 && (
            <View key={name}>
              <GroupHeader
                name={capitalise(name)}
                isOpen={index === openIndex}
                onPress={() => form.openGroup(index)}
              />
              <Dash />
              {index === openIndex &&
                items.map((item) => (
                  <BranchChoice
                    key={item.stockBranchId}
                    item={item}
                    isSelected={branchIds.includes(item.stockBranchId)}
                    onPress={() => form.toggleBranch(item.stockBranchId)}
                  />
                ))}
            </View>
          ),
      )}
    </View>
  );
}

interface BranchChoiceProps {
  item: StockInfoItem;
  /**
   * Whether the id is in the form's `branchIds`. Reminders that exist already are not part of it;
   * they come with the item.
   */
  isSelected: boolean;
  onPress: () => void;
}

function BranchChoice({ item, isSelected, onPress }: BranchChoiceProps) {
  const { isReminded } = item;
  // A branch that already has its reminder looks ticked, yet the form leaves it out of
  // `branchIds`. Disabling the row goes with that: a press could not change anything.
  const isTicked = isReminded || isSelected;
  return (
    <>
      <Touchable
        role="checkbox"
        aria-checked={isTicked}
        disabled={isReminded}
        onPress={onPress}
        style={styles.row}
      >
        <Picture
          source={isTicked ? Images.checkBoxChecked : Images.checkBoxUnchecked}
          size={20}
          tint={isReminded ? Colors.black100 : Colors.blue500}
        />
        <BranchLine item={item} colors={item.type === 'RESTOCK' ? RESTOCK : SOLD_OUT} />
        <Picture source={isReminded ? Images.remindmeActive : Images.remindmeInactive} size={20} />
      </Touchable>
      <Dash />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: theme.space.large, paddingTop: theme.space.medium },
  infoBar: {
    minHeight: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    marginBottom: theme.space.xxs,
    paddingHorizontal: theme.space.small,
    borderWidth: 1,
    borderColor: Colors.blue200,
    borderRadius: theme.radius.medium,
    backgroundColor: Colors.blue50v2,
  },
  infoText: { flex: 1 },
  row: { height: 44, flexDirection: 'row', alignItems: 'center', gap: theme.space.small },
});
