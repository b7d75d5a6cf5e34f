/*
 * Shows choices as checkbox rows inside the common sheet frame. The ticks are local state: they
 * start from tickedAtFirst, change through toggle on each tap, and go to the caller as a whole
 * when saved. Because they are kept apart from the listed rows, a caller may filter the rows
 * without losing ticks.
 */
import { type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Dash } from '@/components/layout/separators';
import { List } from '@/components/lists/List';
import { CheckBox } from '@/components/selection/CheckBox';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { theme } from '@/theme/theme';
import { type FilterChoice, includesChoice } from '../context/FilterData';
import { ChoiceSheet, SELECTION_SHEET_SIZE } from './ChoiceSheet';
import { toggleChoice } from './pendingFilter';

export interface ChecklistCallbacks {
  /**
   * Receives the complete set of ticks, not the changes, including ticked choices that are not
   * listed at the moment.
   */
  onApply: (chosen: readonly FilterChoice[]) => void;
  /**
   * Runs at once on reset, without waiting for a save.
   */
  onPressReset: () => void;
  onClose: () => void;
}

interface Props extends ChecklistCallbacks {
  title: string;
  testID: string;
  listed: readonly FilterChoice[];
  /**
   * Read on the first render only; to start from other ticks the sheet has to be mounted anew.
   */
  tickedAtFirst: readonly FilterChoice[];
  /** The ticks after a tap on a row. */
  toggle?: (ticked: readonly FilterChoice[], tapped: FilterChoice) => readonly FilterChoice[];
  /**
   * Placed above the list rather than in it, so it does not scroll away with the rows.
   */
  header?: ReactNode;
  whenEmpty?: ReactElement;
}

const UNTICKED = '#DADADA';

const RowDivider = () => <Dash padding={theme.space.large} />;

/** Checkbox rows whose ticks are handed back only on saving. */
export function ChecklistSheet({
  listed,
  tickedAtFirst,
  toggle = toggleChoice,
  header,
  whenEmpty,
  onApply,
  onPressReset,
  ...frame
}: Props) {
  const [ticked, setTicked] = useState(tickedAtFirst);

  // Clears the local ticks as well as telling the caller. Without the first step the rows would
  // stay ticked, and a later save would bring the old choice back.
  const reset = () => {
    setTicked([]);
    onPressReset();
  };
  const save = () => {
    onApply(ticked);
    // Closing comes last, after the ticks have been handed over.
    frame.onClose();
  };

  return (
    <ChoiceSheet {...frame} useView size={SELECTION_SHEET_SIZE} onReset={reset} onSubmit={save}>
      {header}
      <List
        data={listed}
        keyExtractor={({ id }) => id}
        scrollEnabled={listed.length > 0}
        ItemSeparatorComponent={RowDivider}
        ListEmptyComponent={whenEmpty}
        renderItem={({ item }) => {
          const isTicked = includesChoice(ticked, item);
          return (
            <CheckBox
              checked={isTicked}
              label={item.name ?? ''}
              onChange={() => setTicked(toggle(ticked, item))}
              containerStyle={styles.row}
              checkboxStyle={isTicked ? styles.tickedBox : styles.box}
              labelStyle={styles.label}
            />
          );
        }}
      />
    </ChoiceSheet>
  );
}

const styles = StyleSheet.create({
  row: { height: 42, paddingHorizontal: theme.space.large },
  box: { width: 18, height: 18, tintColor: UNTICKED },
  tickedBox: { width: 18, height: 18, tintColor: Colors.blue500 },
  label: { ...Fonts.style.base14Regular, color: Colors.black900 },
});
