/*
 * Lets the user pick one category from a tree of radio rows. A single trail, from the top category
 * down to the chosen node, decides both which row is chosen and which are expanded. Presses
 * replace the trail, and the caller hears of the choice only on saving.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { categoryTrail } from '../context/categoryTrail';
import type { CategoryNode } from '../context/FilterData';
import { ChoiceSheet, SELECTION_SHEET_SIZE } from './ChoiceSheet';
import { RadioRow } from './RadioRow';

interface Props {
  categories: readonly CategoryNode[];
  /** The path of the pending category. */
  selectedId?: string;
  /**
   * Gets undefined when saving with nothing chosen, as after a reset.
   */
  onApply: (chosen: CategoryNode | undefined) => void;
  onClose: () => void;
}

/**
 * One indent for each level, and their number also limits the tree to three levels.
 */
const INDENTS = [0, 36, 54];

export function CategoryFilterBottomSheet({ categories, selectedId, onApply, onClose }: Props) {
  // The chosen node after its ancestors. Exactly these rows are expanded.
  const [trail, setTrail] = useState(() => categoryTrail(categories, ({ path }) => path === selectedId));
  const chosen = trail.at(-1);

  // Pressing a row sets the trail to its ancestors plus itself. With trail [A, B, C], pressing B
  // gives [A, B]: C is no longer chosen, and B stays expanded.
  const rowsOf = (nodes: readonly CategoryNode[], ancestors: CategoryNode[]): ReactNode =>
    nodes.map((node) => {
      const level = ancestors.length;
      // Nodes at level 2 get an empty list even if they have children, so they show no chevron and
      // end the recursion.
      const children = (level < INDENTS.length - 1 && node.children) || [];
      const isExpanded = trail[level]?.path === node.path;
      const chevron = isExpanded ? 'chevron-up' : 'chevron-down';
      return (
        <Fragment key={node.path}>
          <RadioRow
            label={node.name}
            isChosen={node.path === chosen?.path}
            indent={INDENTS[level]}
            trailing={
              children.length > 0 && <Icon set="entypo" name={chevron} size={18} color={Colors.black200} />
            }
            onPress={() => setTrail([...ancestors, node])}
          />
          {isExpanded && rowsOf(children, [...ancestors, node])}
        </Fragment>
      );
    });

  const save = () => {
    onApply(chosen);
    onClose();
  };

  return (
    <ChoiceSheet
      testID="viewCategorySheet"
      title={translate('category.title')}
      size={SELECTION_SHEET_SIZE}
      onReset={() => setTrail([])}
      onSubmit={save}
      onClose={onClose}
    >
      <View style={styles.rows}>{rowsOf(categories, [])}</View>
    </ChoiceSheet>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 18 },
});
