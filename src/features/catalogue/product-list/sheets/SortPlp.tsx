import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useOnChange } from '@/components/hooks/useOnChange';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';
import { useSearchData, useSortData } from '../context/ProductListProvider';
import type { SortOption } from '../context/sortOptions';
import { RadioRow } from './RadioRow';

interface Props {
  /** Gets no option when the list's sort is not on offer and none was chosen. */
  onPressSort: (option: SortOption | undefined) => void;
  onClose: () => void;
}

export function SortPlp({ onPressSort, onClose }: Props) {
  const options = useSortData();
  const current = useSearchData()?.productListSort;
  const [chosen, setChosen] = useState(current);
  useOnChange(current, (sort) => setChosen(sort));

  const apply = () => {
    onPressSort(options.find(({ value }) => value === chosen));
    onClose();
  };

  return (
    <BottomSheet title="Urutkan" onClose={onClose}>
      <View style={styles.body}>
        {options.map(({ id, name, value }) => (
          <RadioRow key={id} label={name} isChosen={value === chosen} onPress={() => setChosen(value)} />
        ))}
        <Button text={translate('apply')} onPress={apply} style={styles.button} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: theme.space.large },
  button: { marginTop: theme.space.large, marginBottom: theme.space.small },
});
