import { View } from 'react-native';
import { Dash } from '@/components/layout/separators';
import { Icon } from '@/components/media/Icon';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { ApplyButton } from '@/features/orders/filters/ApplyButton';
import { FilterOption } from '@/features/orders/filters/FilterOption';
import { StatusInvoiceFilterModalStyles as styles } from '@/features/orders/filters/StatusInvoiceFilterModalStyles';
import type { OrderTypeChoice } from '@/features/orders/Order';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { ALL_STATUSES, labelOfStatusChoice, type StatusChoice, typeRowsOf } from './statusChoice';
import { type FilterSheetProps, useSheetChoice } from './useSheetChoice';

interface Props extends FilterSheetProps {
  data: readonly OrderTypeChoice[];
  onPressApply: (typeId: StatusChoice['typeId'], statusId: string, label: string) => void;
}

export function StatusInvoiceFilterModal({ data, isVisible, resetState, toggleModal, onPressApply }: Props) {
  const [choice, setChoice] = useSheetChoice(ALL_STATUSES, resetState);
  if (!isVisible) return null;

  const apply = () => onPressApply(choice.typeId, choice.statusId, labelOfStatusChoice(data, choice));
  return (
    <BottomSheet
      fitToScreen
      title={translate('history.order_status')}
      onClose={toggleModal}
      footerComponent={<ApplyButton onPress={apply} />}
    >
      {typeRowsOf(data).map(({ id: typeId, name, status }) => {
        const isMarked = typeId === choice.typeId;
        const chevron = isMarked ? 'chevron-up' : 'chevron-down';
        return (
          <View key={typeId} style={styles.itemContainer}>
            <FilterOption
              label={name}
              isMarked={isMarked}
              trailing={status.length > 0 && <Icon set="entypo" name={chevron} color={Colors.black300} />}
              onPress={() => setChoice({ typeId, statusId: '' })}
            />
            {isMarked &&
              status.map(({ id: statusId, name }) => (
                <FilterOption
                  key={statusId}
                  isChild
                  label={name}
                  isMarked={statusId === choice.statusId}
                  onPress={() => setChoice({ typeId, statusId })}
                />
              ))}
            <Dash />
          </View>
        );
      })}
    </BottomSheet>
  );
}
