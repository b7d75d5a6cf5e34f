/*
 * Lets the customer try out variant combinations in a sheet and hands the chosen SKU id back on
 * apply. One choice state holds the chip positions together with the last combination that
 * existed; each press runs through changeVariant, and the chips, summary, warning and button are
 * derived from the result. The parent hears nothing until apply is pressed, so closing the sheet
 * drops the choice.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Line } from '@/components/layout/separators';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Typevariant, VARIANT_COLOR } from '@/config/constants';
import type { BranchGroupClose, StockBranchRecord } from '@/core/branch/branchGroups';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';
import { ColorItemView } from './ColorItemView';
import { ChoicePill } from './chips';
import { GridView } from './GridView';
import { UnavailableWarning, VariantSummary } from './VariantSummary';
import { changeVariant, openingChoice, type VariantLevel } from './variantChoice';
import {
  colorsOf,
  isInStockNearby,
  optionsOf,
  secondLevelOf,
  type VariantSku,
  type Variants,
} from './variantTree';

interface Props {
  variants: Variants;
  /**
   * Without it nearby stock is unknown: the summary shows a dash and no colour is marked as sold
   * out.
   */
  closestLocation?: BranchGroupClose;
  selectedSkuId?: string;
  branches: readonly StockBranchRecord[];
  onClose: () => void;
  onPressApply: (skuId: string) => void;
}

export function ProductVariantBottomSheet(props: Props) {
  const options = optionsOf(props.variants);
  // The initialiser runs on mount, so a later change of selectedSkuId does not move the choice
  // while the sheet stays mounted.
  const [choice, setChoice] = useState(() => openingChoice(options, props.selectedSkuId));
  const { sku, isUnavailable } = choice;
  // Empty when the first-level option holds its SKUs directly. The second level then disappears
  // and the colours come from the option itself.
  const secondLevel = secondLevelOf(options[choice.first]);
  const secondLabel = secondLevel[0]?.label;

  // The updater form works from the latest state, so two quick presses build on each other instead
  // of on the same render.
  const change = (level: VariantLevel, index: number) =>
    setChoice((now) => changeVariant(options, now, level, index));
  const isInStock = (each?: VariantSku) => isInStockNearby(each, props.closestLocation, props.branches);

  // Values serve as keys, so they must differ within a level. An undefined activeIndex leaves
  // every chip unselected, which is how the second level looks while the combination is
  // unavailable.
  const textChips = (level: VariantLevel, choices: readonly { value: string }[], activeIndex?: number) =>
    choices.map(({ value }, index) => (
      <ChoicePill
        key={value}
        testID={`btnVariant${level}${index}`}
        text={value}
        isActive={index === activeIndex}
        onPress={() => change(level, index)}
      />
    ));
  // A matching position is not enough to highlight a colour. Going from S-red (colour 0) to a size
  // with just blue keeps colour 0, yet blue was not chosen, so a one-level tree highlights
  // nothing. With two levels the position was already moved to a colour in the list shown. When no
  // SKU was selected on opening, position 0 is a mere default and stays unlit.
  const colorChips = colorsOf(options[choice.first], choice.second).map((each, index) => (
    <ColorItemView
      key={each.id}
      testID="colorItemView"
      color1={each.color?.colorCode}
      color2={each.color?.colorCode2}
      colorName={each.color?.name}
      productActive
      isSoldOut={isInStock(each) === false}
      isActive={index === choice.color && (isUnavailable ? secondLevel.length > 0 : sku !== undefined)}
      onPress={() => change(Typevariant.SKU, index)}
    />
  ));

  // Both conditions matter: in an unavailable choice `sku` still holds the previous combination,
  // which must not be applied.
  const applyButton = (
    <Button
      testID="btnApply"
      text={translate('apply')}
      disabled={isUnavailable || !sku}
      onPress={() => {
        // The sheet closes before the new SKU is applied, so the parent's two handlers run in that
        // order.
        props.onClose();
        if (sku) props.onPressApply(sku.id);
      }}
      style={styles.apply}
    />
  );

  return (
    <BottomSheet
      title={translate('detail_product.product_varian')}
      fitToScreen
      onClose={props.onClose}
      footerComponent={applyButton}
    >
      <View style={styles.body}>
        {isUnavailable && <UnavailableWarning choice={choice} secondLabel={secondLabel} />}
        <VariantSummary choice={choice} isInStock={isInStock(sku)} />
        <Line />
        <Level
          name="First"
          title={options[0]?.label}
          chips={textChips(Typevariant.VARIANT_ONE, options, choice.first)}
        />
        <Level
          name="Second"
          title={secondLabel}
          chips={textChips(Typevariant.VARIANT_TWO, secondLevel, isUnavailable ? undefined : choice.second)}
        />
        <Level name="Third" title={VARIANT_COLOR} chips={colorChips} />
      </View>
    </BottomSheet>
  );
}

/**
 * A level without chips draws nothing, not even its title, which is what hides the second level in
 * a one-level tree.
 */
function Level({ name, title, chips }: { name: string; title?: string; chips: ReactElement[] }) {
  if (chips.length === 0) return null;
  return (
    <View style={styles.level}>
      <AppText testID={`txtTitleVariant${name}`} font="base14PoppinsSemiBold">
        {title}
      </AppText>
      <GridView testID={name.toLowerCase()} items={chips} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: theme.space.large, paddingHorizontal: theme.space.large, paddingTop: theme.space.small },
  level: { gap: theme.space.small },
  apply: { marginHorizontal: theme.space.large, marginVertical: theme.space.small },
});
