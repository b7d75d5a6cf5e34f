import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { FilterChipRow } from '@/features/orders/filters/FilterChipRow';
import { FilterPurchaseHistoryItem } from '@/features/orders/filters/FilterPurchaseHistoryItem';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { ALL_TYPES, type DepositHistoryFilter, LAST_SEVEN_DAYS, TYPE_NAMES } from './historyFilter';

interface Props {
  filter: DepositHistoryFilter;
  onPressDateFilter: () => void;
  onPressStatusFilter: () => void;
  onClearFilter: () => void;
}

/** The list draws a sticky row twice, so the filter and its sheets belong to the screen. */
export function MenuDepositFilterView({ filter: { range, type }, ...handlers }: Props) {
  return (
    <View testID="menuDepositFilter" style={styles.bar}>
      <AppText role="heading" font="base16PoppinsSemiBold" style={styles.title}>
        {translate('deposit.history_transaction_title')}
      </AppText>
      <FilterChipRow>
        {range || type ? (
          <FilterPurchaseHistoryItem testID="Clear" icon="cross" onPress={handlers.onClearFilter} />
        ) : null}
        <FilterPurchaseHistoryItem
          testID="DateFilter"
          label={range ? `${range.startDate} - ${range.endDate}` : LAST_SEVEN_DAYS}
          isActive={range !== undefined}
          onPress={handlers.onPressDateFilter}
        />
        <FilterPurchaseHistoryItem
          testID="TransactionFilter"
          label={type ? TYPE_NAMES[type] : ALL_TYPES}
          isActive={type !== undefined}
          onPress={handlers.onPressStatusFilter}
        />
      </FilterChipRow>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: theme.space.small, paddingVertical: theme.space.medium, backgroundColor: Colors.white },
  title: { marginHorizontal: theme.space.large },
});
