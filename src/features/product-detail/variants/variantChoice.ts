import { Typevariant } from '@/config/constants';
import { colorsOf, positionOf, secondLevelOf, type VariantOption, type VariantSku } from './variantTree';

export type VariantLevel = (typeof Typevariant)[keyof typeof Typevariant];

export interface VariantChoice {
  /** The positions of the chips on the three levels. */
  first: number;
  second: number;
  color: number;
  /** These three describe the last combination that exists. */
  sku?: VariantSku;
  firstValue?: string;
  secondValue?: string;
  isUnavailable: boolean;
}

function choiceAt(options: readonly VariantOption[], first: number, second: number, color: number) {
  const option = options[first];
  return {
    first,
    second,
    color,
    sku: colorsOf(option, second)[color],
    firstValue: option?.value,
    secondValue: secondLevelOf(option)[second]?.value,
    isUnavailable: false,
  };
}

export function openingChoice(options: readonly VariantOption[], skuId?: string): VariantChoice {
  const position = positionOf(options, skuId);
  if (!position) return { ...choiceAt(options, 0, 0, 0), sku: undefined };
  return choiceAt(options, position.first, position.second, position.color);
}

/** The place of the last combination's colour, which other sizes may list elsewhere, or not at all (-1). */
const placeOfColor = (colors: readonly VariantSku[], { sku }: VariantChoice) =>
  colors.findIndex(({ color }) => color?.name === sku?.color?.name);

/** Keeps the colour, or takes the first where it is missing. */
function choiceInColor(options: readonly VariantOption[], now: VariantChoice, first: number, second: number) {
  return choiceAt(options, first, second, Math.max(0, placeOfColor(colorsOf(options[first], second), now)));
}

/** Another first-level choice keeps the colour and, in a tree of two levels, the second-level value. */
function changeFirstLevel(options: readonly VariantOption[], now: VariantChoice, first: number) {
  const level = secondLevelOf(options[first]);
  if (level.length === 0) {
    const color = placeOfColor(colorsOf(options[first], 0), now);
    return color >= 0 ? choiceAt(options, first, 0, color) : { ...now, first, isUnavailable: true };
  }
  const second = level.findIndex(({ value }) => value === now.secondValue);
  if (second >= 0) return choiceInColor(options, now, first, second);
  const nearest = choiceInColor(options, now, first, level[now.second] ? now.second : 0);
  return { ...now, first, second: nearest.second, color: nearest.color, isUnavailable: true };
}

export function changeVariant(
  options: readonly VariantOption[],
  now: VariantChoice,
  level: VariantLevel,
  index: number,
): VariantChoice {
  if (level === Typevariant.SKU) return choiceAt(options, now.first, now.second, index);
  if (level === Typevariant.VARIANT_TWO) return choiceInColor(options, now, now.first, index);
  return changeFirstLevel(options, now, index);
}
