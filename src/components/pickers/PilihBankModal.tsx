/*
 * Lists the given banks as rows in a picker box and hands the pressed one to the parent. It holds
 * no state: a row press calls `onSelect` and nothing else, so the box stays open until the parent
 * turns `visible` to false.
 */
import { StyleSheet } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { PickerModal } from './PickerModal';

export interface BankOption {
  /**
   * Doubles as the React key of the row, so it must be unique within `data`.
   */
  Id: number | string;
  Name: string;
}

interface Props<Bank> {
  data: readonly Bank[];
  visible: boolean;
  /**
   * Receives the caller's own object, with whatever fields it has beyond `BankOption`.
   */
  onSelect: (bank: Bank) => void;
  onToggle: () => void;
}

export function PilihBankModal<Bank extends BankOption>({ data, visible, onSelect, onToggle }: Props<Bank>) {
  if (!visible) return null;
  return (
    <PickerModal testID="viewBankList" onClose={onToggle}>
      <ScrollArea>
        {data.map((bank, index) => (
          <TouchableOsResponsive
            key={bank.Id}
            testID={`btnItem${index}`}
            role="button"
            onPress={() => onSelect(bank)}
            style={styles.row}
          >
            <AppText font="base12Regular" color={Colors.black} lineHeight={24}>
              {bank.Name}
            </AppText>
          </TouchableOsResponsive>
        ))}
      </ScrollArea>
    </PickerModal>
  );
}

const styles = StyleSheet.create({ row: { paddingVertical: 10, paddingHorizontal: theme.space.large } });
