import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/touchables/Touchable';
import { List, type ListProps } from './List';

interface AccordionProps<Item> {
  data: readonly Item[];
  /** The position, when not given. */
  keyExtractor?: (item: Item, index: number) => string;
  renderHeader: (item: Item, isExpanded: boolean) => ReactNode;
  renderBody: (item: Item) => ReactNode;
  /** Opening one entry closes the others. */
  exclusive?: boolean;
  testID?: string;
}

const byPosition = (_item: unknown, index: number) => String(index);

function useEntryRenderer<Item>({
  keyExtractor = byPosition,
  renderHeader,
  renderBody,
  exclusive,
}: AccordionProps<Item>) {
  const [expandedKeys, setExpandedKeys] = useState<readonly string[]>([]);

  return (item: Item, index: number) => {
    const key = keyExtractor(item, index);
    const isExpanded = expandedKeys.includes(key);
    const others = exclusive ? [] : expandedKeys.filter((other) => other !== key);
    return (
      <View key={key}>
        <Touchable
          role="button"
          aria-expanded={isExpanded}
          onPress={() => setExpandedKeys(isExpanded ? others : [...others, key])}
        >
          {renderHeader(item, isExpanded)}
        </Touchable>
        {isExpanded && renderBody(item)}
      </View>
    );
  };
}

/** Does not scroll by itself. */
export function Accordion<Item>(props: AccordionProps<Item>) {
  const renderEntry = useEntryRenderer(props);
  return <View testID={props.testID}>{props.data.map(renderEntry)}</View>;
}

/** The accordion as a `List`, with its refresh, paging and footer. */
export function AccordionList<Item>(props: AccordionProps<Item> & Omit<ListProps<Item>, 'renderItem'>) {
  const renderEntry = useEntryRenderer(props);
  const { renderHeader, renderBody, exclusive, ...listProps } = props;
  return <List {...listProps} renderItem={({ item, index }) => renderEntry(item, index)} />;
}
