/*
 * Offers the brands as a checklist that can be searched. The search text belongs to the caller and
 * only narrows the rows, while the ticks live in ChecklistSheet. A ticked brand that the search
 * hides therefore stays ticked and is still handed back on saving.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { type FilterChoice, sharedChoices } from '../context/FilterData';
import { type ChecklistCallbacks, ChecklistSheet } from './ChecklistSheet';
import { toggleBrand } from './pendingFilter';

/**
 * The search bar keeps no copy of the text, so the caller must feed each change back in for typing
 * to show.
 */
interface SearchProps {
  searchText: string;
  onChangeSearchText: (text: string) => void;
}

interface Props extends ChecklistCallbacks, SearchProps {
  brands: readonly FilterChoice[];
  selectedBrands: readonly FilterChoice[];
}

/**
 * What remains in callbacks is onApply, onPressReset and onClose, passed on untouched.
 */
export function AllBrandsBottomSheet({
  brands,
  selectedBrands,
  searchText,
  onChangeSearchText,
  ...callbacks
}: Props) {
  // Matching ignores case and looks anywhere in the name: "OX" keeps "Red Fox". An empty search
  // keeps every brand, and one with an undefined name matches only then. tickedAtFirst is worked
  // out again on each keystroke, but the checklist reads it on its first render only, so typing
  // does not reset the ticks.
  return (
    <ChecklistSheet
      {...callbacks}
      testID="viewBrandSheet"
      title={translate('brands')}
      listed={brands.filter(({ name = '' }) => name.toLowerCase().includes(searchText.toLowerCase()))}
      tickedAtFirst={sharedChoices(brands, selectedBrands)}
      toggle={toggleBrand}
      header={<SearchBar searchText={searchText} onChangeSearchText={onChangeSearchText} />}
      whenEmpty={<NoBrandFound />}
    />
  );
}

/**
 * The cross appears only when there is text to remove, and pressing it sends an empty string,
 * which brings the full list back.
 */
function SearchBar({ searchText, onChangeSearchText }: SearchProps) {
  return (
    <View style={styles.searchBar}>
      <Picture source={Images.newSearchIcon} size={20} />
      <TextInput
        accessibilityLabel="Cari Brand"
        placeholder="Cari Brand"
        placeholderTextColor={Colors.black300}
        autoCorrect={false}
        value={searchText}
        onChangeText={onChangeSearchText}
        style={styles.input}
      />
      {searchText !== '' && (
        <TouchableImageView
          accessibilityLabel="Hapus pencarian brand"
          source={Images.newcross}
          size={12}
          tint={Colors.black400}
          hitSlop={theme.space.medium}
          onPress={() => onChangeSearchText('')}
        />
      )}
    </View>
  );
}

/**
 * Replaces the rows when no brand matches. The search bar sits outside the list and stays, so the
 * text can still be changed.
 */
function NoBrandFound() {
  return (
    <View style={styles.empty}>
      <Picture source={Images.emptyBrand} size={120} />
      <AppText font="base16PoppinsSemiBold">Brand Tidak Ditemukan</AppText>
      <AppText font="base12Regular" color={Colors.black500} align="center">
        Brand belum terdaftar di TorvakStore. Silahkan cari brand dengan kata kunci yang berbeda.
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  searchBar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    marginHorizontal: theme.space.large,
    marginBottom: theme.space.small,
    paddingHorizontal: theme.space.medium,
    borderWidth: 1,
    borderColor: Colors.black100,
    borderRadius: theme.radius.large,
  },
  input: { ...Fonts.style.base14Regular, flex: 1, height: 40, padding: 0, color: Colors.black900 },
  empty: { alignItems: 'center', gap: theme.space.xxs, padding: theme.space.xxxl },
});
