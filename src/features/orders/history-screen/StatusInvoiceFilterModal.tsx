import { View } from 'react-native';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { type LoadFailure, RetryView } from '@/components/feedback/RetryView';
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
  /** Absent until it has come. */
  data?: readonly OrderTypeChoice[];
  failure?: LoadFailure;
  onPressApply: (typeId: StatusChoice['typeId'], statusId: string, label: string) => void;
}

export function StatusInvoiceFilterModal({
  data,
  failure,
  isVisible,
  resetState,
  toggleModal,
  onPressApply,
}: Props) {
  const [choice, setChoice] = useSheetChoice(ALL_STATUSES, resetState);
  if (!isVisible) return null;

  const types = data ?? [];
  const apply = () => onPressApply(choice.typeId, choice.statusId, labelOfStatusChoice(types, choice));
  return (
    <BottomSheet
      fitToScreen
      title={translate('history.order_status')}
      onClose={toggleModal}
      footerComponent={<ApplyButton disabled={!data} onPress={apply} />}
    >
      {!data && (failure ? <RetryView {...failure} /> : <LoadingIndicator style={styles.itemContainer} />)}
      {typeRowsOf(types).map(({ id: typeId, name, status }) => {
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
