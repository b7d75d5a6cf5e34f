/*
 * Draws the bottom sheet in which a customer picks a branch group, by hand or through the
 * nearest-branch row. A press on a group only moves the local mark; the Apply button hands the
 * marked group to the owner, while the nearest-branch row hands over right away. Both ways end
 * with a request to close. The mark is worked out anew in each render from the press, the caller's
 * preselection and the application's branch, so it appears by itself once the groups have come.
 */
import { type ReactNode, useState } from 'react';
import { type PressableProps, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { type LoadFailure, RetryView } from '@/components/feedback/RetryView';
import { Dash } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { CheckBox2 } from '@/components/selection/CheckBox2';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { useBranchContext } from '@/core/branch/AppProvider';
import type { BranchGroup } from '@/core/branch/branchGroups';
import { capitalise } from '@/i18n/capitalise';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/**
 * One size for the icon, the check box and the empty ring, so the labels start at the same place
 * in each row.
 */
const MARK_SIZE = 15;

interface Props {
  /** None until they have come. */
  locations: readonly BranchGroup[];
  /** Stands in for the groups that could not be loaded. */
  failure?: LoadFailure;
  /** Preselected in place of the application's own group. */
  selectedLocation?: BranchGroup;
  withIcon?: boolean;
  subTitle?: string;
  onPressApply(group: BranchGroup): void;
  onPressFindLocation(): void;
  onClose(): void;
}

/** Shows the groups and reports the choice; it saves nothing itself. */
export function SelectedLocationBottomSheet({
  locations,
  failure,
  selectedLocation,
  withIcon,
  subTitle,
  onPressApply,
  onPressFindLocation,
  onClose,
}: Props) {
  const { selectedBranch } = useBranchContext();
  // Stays undefined until a group is pressed, which lets the two fallbacks below count until then.
  const [pressedGroup, setPressedGroup] = useState<BranchGroup>();
  const currentGroup = locations.find((group) => group.graphqlId === selectedBranch?.graphql_id);
  // A press wins over the preselection, and that over the current group. With none of them, Apply
  // is disabled.
  const chosen = pressedGroup ?? selectedLocation ?? currentGroup;
  const isEmpty = locations.length === 0;

  // The owner may already close in its own handler, as `BranchChooserSheet` does in `applyGroup`.
  // `onClose` then runs twice and has to bear that.
  const apply = () => {
    if (chosen) onPressApply(chosen);
    onClose();
  };
  // Closes without waiting for a position. `BranchChooserSheet` goes on with the groups it had
  // when the row was pressed, so the row is of use only when there are some, and is disabled until
  // then.
  const findLocation = () => {
    onPressFindLocation();
    onClose();
  };

  return (
    <BottomSheet
      testID="modalChooseBranch"
      title={translate('choose_branch.modal_title')}
      subTitle={subTitle}
      icon={withIcon ? Images.locationInactive : undefined}
      onClose={onClose}
      footerComponent={
        <Button
          testID="btnApply"
          text={translate('apply')}
          disabled={!chosen}
          onPress={apply}
          style={styles.apply}
        />
      }
    >
      <OptionRow
        testID="btnOption"
        role="button"
        label={translate('choose_branch.closest_branch')}
        disabled={isEmpty}
        onPress={findLocation}
      >
        <Picture source={Images.locationInactive} size={MARK_SIZE} />
      </OptionRow>
      {isEmpty && (failure ? <RetryView {...failure} /> : <LoadingIndicator style={styles.loading} />)}
      {locations.map((group) => {
        const { groupId } = group;
        // Compared by id and not by object, so the mark survives a reload that brings new objects
        // for the same groups.
        const isChosen = groupId === chosen?.groupId;
        return (
          <OptionRow
            key={groupId}
            testID={`btnOption${groupId}`}
            role="radio"
            aria-checked={isChosen}
            label={capitalise(groupId)}
            onPress={() => setPressedGroup(group)}
          >
            {isChosen ? <CheckBox2 active size={MARK_SIZE} testID={groupId} /> : <View style={styles.ring} />}
          </OptionRow>
        );
      })}
    </BottomSheet>
  );
}

interface OptionRowProps extends Pick<PressableProps, 'testID' | 'role' | 'aria-checked' | 'disabled'> {
  label: string;
  onPress(): void;
  /** The mark before the label. */
  children: ReactNode;
}

/**
 * `disabled` goes on to the touchable and also greys the label.
 */
function OptionRow({ label, children, ...touchable }: OptionRowProps) {
  return (
    <>
      <Touchable {...touchable} style={styles.row}>
        {children}
        <AppText
          testID="is"
          font="base12SemiBold"
          color={touchable.disabled ? Colors.black200 : Colors.black}
        >
          {label}
        </AppText>
      </Touchable>
      <Dash padding={theme.space.large} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    height: 42,
    paddingHorizontal: theme.space.large,
  },
  ring: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    borderRadius: MARK_SIZE / 2,
    borderWidth: 1.5,
    borderColor: Colors.black200,
  },
  loading: { paddingVertical: theme.space.large },
  apply: { margin: theme.space.large },
});
