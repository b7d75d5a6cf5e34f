/*
 * Draws the filter form and the selection sheets that open from it. Chips, price fields and
 * selection sheets all edit one pending filter held by useFilterPlp. The product list is told only
 * on submit, when the hook's own apply runs and the caller then receives the pending filter.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnceDrawn } from '@/components/hooks/useOnceDrawn';
import { InputText } from '@/components/inputs/InputText';
import { Chips } from '@/components/selection/Chips';
import type { MainfilterFragment } from '@/graphql/generated/operations';
import { formatRupiah } from '@/i18n/money';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { type FilterData, includesChoice } from '../context/FilterData';
import { AllBrandsBottomSheet } from './AllBrandsBottomSheet';
import { CategoryFilterBottomSheet } from './CategoryFilterBottomSheet';
import { ChoiceSheet } from './ChoiceSheet';
import { ColorFilterBottomSheet } from './ColorFilterBottomSheet';
import { ChipSection, FilterSection } from './FilterSection';
import {
  brandChips,
  CHIP_LIMIT,
  categoryChips,
  colorChips,
  isBrandActive,
  isSameCategory,
} from './pendingFilter';
import { useFilterPlp } from './useFilterPlp';

interface Props {
  /** Offers the stock locations, brands and colours. */
  initialFilterData?: MainfilterFragment;
  /** Offers the categories. */
  mainFilterData?: MainfilterFragment;
  /** The path of the category that the list was opened with. */
  initialCategoryId: string | null;
  /**
   * Hides the brand section. Brands already pending still go out with the rest on submit.
   */
  isBrandSearch: boolean;
  onClose: () => void;
  onApplyFilter: (applied: FilterData) => void;
}

/**
 * One value names the open selection sheet, so at most one is open at a time.
 */
type Selection = 'brands' | 'category' | 'colors';

/**
 * Each pair ties a key of pending.price to its field label. The const assertion keeps the keys as
 * literals, so they can index the price and be passed to typeBound.
 */
const BOUNDS = [
  ['min', 'Minimum'],
  ['max', 'Maksimum'],
] as const;

export function FilterPlp({ initialFilterData, mainFilterData, isBrandSearch, ...props }: Props) {
  // The sheet object holds the remaining handlers of the hook, along with the brand search text,
  // which therefore lives outside the brand sheet.
  const { pending, choose, ...sheet } = useFilterPlp(initialFilterData?.brand, props.initialCategoryId);
  // Before the choices arrive these are empty lists. The chip sections then have nothing offered,
  // while stock status and price can still be set.
  const { stock: stocks = [], brand: brands = [], color: colors = [] } = initialFilterData ?? {};
  const categories = mainFilterData?.category ?? [];

  // A selection sheet is mounted only while it is named here. Each opening therefore starts from
  // the pending filter, and ticks left unsaved in an earlier opening are gone.
  const [selection, setSelection] = useState<Selection>();
  // Returning undefined rather than an idle handler matters, because FilterSection draws its link
  // whenever a handler is given. Brands and colours are linked when there are more than CHIP_LIMIT
  // of them, categories when there are at least two.
  const linkTo = (next: Selection, isOffered: boolean) => (isOffered ? () => setSelection(next) : undefined);
  const closeSelection = () => setSelection(undefined);

  const apply = useOnceDrawn(() => {
    // The hook applies first, since the caller's handler may close this sheet.
    sheet.apply();
    props.onApplyFilter(pending);
  });

  // A price bound of 0 means no limit entered and shows as an empty field, while a positive one is
  // shown formatted, so typeBound receives text that can contain that formatting. In the brand and
  // colour sheets a reset empties the pending choice immediately, even if the sheet is then closed
  // without saving. The category sheet has no such callback: its reset reaches the pending filter
  // only through a save.
  return (
    <ChoiceSheet
      testID="viewFilterSheet"
      title="Filter"
      buttonText="Tampilkan Produk"
      onReset={sheet.reset}
      onSubmit={apply}
      onClose={props.onClose}
    >
      <View style={styles.sections}>
        <ChipSection
          title="Lokasi Barang"
          choices={stocks}
          isActive={(stock) => includesChoice(pending.stocks, stock)}
          onPress={sheet.pressStock}
        />
        <FilterSection title="Status Stok">
          <Chips
            value="Hanya yang tersedia"
            state={pending.showSkuReady ? 'active' : 'default'}
            onPress={sheet.pressReadyOnly}
          />
        </FilterSection>
        <FilterSection title="Harga">
          {BOUNDS.map(([bound, label]) => (
            <InputText
              key={bound}
              isNewInput
              label={label}
              keyboardType="number-pad"
              value={pending.price[bound] > 0 ? formatRupiah(pending.price[bound]) : ''}
              onChangeText={(text) => sheet.typeBound(bound, text)}
              containerInputStyle={styles.bound}
            />
          ))}
        </FilterSection>
        {!isBrandSearch && (
          <ChipSection
            title="Brands"
            choices={brandChips(brands, pending.brands)}
            isActive={(brand) => isBrandActive(pending.brands, brand)}
            onPress={sheet.pressBrand}
            onPressAll={linkTo('brands', brands.length > CHIP_LIMIT)}
          />
        )}
        <ChipSection
          title="Kategori"
          choices={categoryChips(categories, pending.category)}
          isActive={(node) => isSameCategory(node, pending.category)}
          onPress={sheet.pressCategory}
          onPressAll={linkTo('category', categories.length > 1)}
        />
        <ChipSection
          title="Warna"
          choices={colorChips(colors, pending.colors)}
          isActive={(color) => includesChoice(pending.colors, color)}
          onPress={sheet.pressColor}
          onPressAll={linkTo('colors', colors.length > CHIP_LIMIT)}
        />
      </View>

      {selection === 'brands' && (
        <AllBrandsBottomSheet
          brands={brands}
          selectedBrands={pending.brands}
          searchText={sheet.brandSearchText}
          onChangeSearchText={sheet.setBrandSearchText}
          onApply={(chosen) => choose({ brands: chosen })}
          onPressReset={() => choose({ brands: [] })}
          onClose={closeSelection}
        />
      )}
      {selection === 'category' && (
        <CategoryFilterBottomSheet
          categories={categories}
          selectedId={pending.category?.path}
          onApply={(category) => choose({ category })}
          onClose={closeSelection}
        />
      )}
      {selection === 'colors' && (
        <ColorFilterBottomSheet
          colors={colors}
          selectedColors={pending.colors}
          onApply={(chosen) => choose({ colors: chosen })}
          onPressReset={() => choose({ colors: [] })}
          onClose={closeSelection}
        />
      )}
    </ChoiceSheet>
  );
}

const styles = StyleSheet.create({
  sections: { gap: theme.space.small, backgroundColor: Colors.gray10 },
  // These fields never show an error, so the room kept for one is taken back.
  bound: { flex: 1, marginBottom: -theme.space.large },
});
