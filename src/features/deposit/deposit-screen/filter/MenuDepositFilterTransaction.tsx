import { useState } from 'react';
import { View } from 'react-native';
import { Dash } from '@/components/layout/separators';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { ApplyButton } from '@/features/orders/filters/ApplyButton';
import { FilterOption } from '@/features/orders/filters/FilterOption';
import { StatusInvoiceFilterModalStyles } from '@/features/orders/filters/StatusInvoiceFilterModalStyles';
import type { DepositActivityType } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { ALL_TYPES, TYPE_NAMES } from './historyFilter';

interface Props {
  applied?: DepositActivityType;
  onPressApply: (type: DepositActivityType | undefined) => void;
  onClose: () => void;
}

const OPTIONS = [undefined, 'SHOPPING', 'WITHDRAWAL'] as const;

export function MenuDepositFilterTransaction({ applied, onPressApply, onClose }: Props) {
  const [selected, setSelected] = useState(applied);
  return (
    <BottomSheet
      title={translate('deposit.filter_by_type')}
      onClose={onClose}
      fitToScreen
      footerComponent={<ApplyButton testID="buttonApply" onPress={() => onPressApply(selected)} />}
    >
      {OPTIONS.map((type) => (
        <View key={type ?? ALL_TYPES} style={StatusInvoiceFilterModalStyles.itemContainer}>
          <FilterOption
            testID={`btnType${type ?? 'ALL'}`}
            label={type ? TYPE_NAMES[type] : ALL_TYPES}
            isMarked={type === selected}
            onPress={() => setSelected(type)}
          />
          <Dash />
        </View>
      ))}
    </BottomSheet>
  );
}
