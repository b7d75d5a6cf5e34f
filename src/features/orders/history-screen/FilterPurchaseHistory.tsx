import { StyleSheet, TextInput, View } from 'react-native';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { FilterChipRow } from '@/features/orders/filters/FilterChipRow';
import { FilterPurchaseHistoryItem } from '@/features/orders/filters/FilterPurchaseHistoryItem';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  searchValue: string;
  statusLabel?: string;
  dateLabel?: string;
  onsearchInput: (text: string) => void;
  onSearch: () => void;
  onClear: () => void;
  onPressStatusFilter: () => void;
  onPressDateFilter: () => void;
}

export function FilterPurchaseHistory({ statusLabel, dateLabel, ...props }: Props) {
  return (
    <View style={styles.bar}>
      <FilterChipRow>
        {statusLabel || dateLabel ? <FilterPurchaseHistoryItem icon="cross" onPress={props.onClear} /> : null}
        <FilterPurchaseHistoryItem
          label={statusLabel || 'Status Pesanan'}
          isActive={Boolean(statusLabel)}
          onPress={props.onPressStatusFilter}
        />
        <FilterPurchaseHistoryItem
          label={dateLabel || 'Semua Tanggal'}
          isActive={Boolean(dateLabel)}
          onPress={props.onPressDateFilter}
        />
      </FilterChipRow>
      <View style={styles.searchBox}>
        <TextInput
          value={props.searchValue}
          placeholder={translate('history.search')}
          placeholderTextColor={Colors.black300}
          returnKeyType="search"
          autoCorrect={false}
          onChangeText={props.onsearchInput}
          onSubmitEditing={() => props.onSearch()}
          style={styles.field}
        />
        <TouchableImageView
          source={Images.searchGray}
          size={18}
          accessibilityLabel="Cari"
          onPress={props.onSearch}
          style={styles.searchButton}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: theme.space.medium,
    paddingTop: theme.space.xxs,
    paddingBottom: theme.space.medium,
    backgroundColor: Colors.white,
  },
  searchBox: {
    flexDirection: 'row',
    height: 40,
    marginHorizontal: theme.space.large,
    borderWidth: 1,
    borderColor: Colors.black50,
    borderRadius: theme.radius.large,
  },
  field: {
    ...Fonts.style.base12Regular,
    flex: 1,
    paddingVertical: 0,
    paddingLeft: theme.space.medium,
    color: Colors.black700,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  searchButton: { width: 40 },
});
