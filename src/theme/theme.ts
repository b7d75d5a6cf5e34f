/*
 * Assembles the design values into the one `theme` object: sizes, spacing, times, fonts, colours,
 * shadows and titles. The smaller tables come first because later ones are built from them while
 * the file loads. Colours come from `colorTheme` and faces from `Fonts`, so change those values
 * there.
 */
import { colorTheme } from './colorTheme';
import { type FontFace, Fonts } from './Fonts';

const borderWidthsTheme = { small: 1, medium: 2, large: 3 } as const;

const radiusTheme = { small: 2, medium: 4, large: 6, xl: 8 } as const;

const spaceTheme = {
  xxxs: 2,
  xxs: 4,
  xs: 6,
  small: 8,
  medium: 12,
  large: 16,
  xl: 20,
  xxl: 24,
  xxxl: 36,
  xxxxl: 48,
} as const;

/** Milliseconds. */
const timeTheme = { short: 100, medium: 250, long: 500 } as const;

const fontTheme = { primary: Fonts.type.OpenSansRegular, secondary: Fonts.type.PoppinsRegular } as const;

const fontSizeTheme = {
  xxxs: 8,
  xxs: 9,
  xs: 10,
  small: 12,
  medium: 14,
  large: 16,
  xl: 18,
  xxl: 20,
  xxxl: 22,
  xxxxl: 24,
} as const;

/**
 * The weights are text because React Native's `fontWeight` takes numeric weights in that form.
 */
const fontWeightsTheme = {
  light: '300',
  normal: '400',
  medium: '500',
  semibold: '600',
  bold: '700',
} as const;

/**
 * Pairs one face with each font size. It runs twice, so `typography.secondary.medium` is the
 * regular Poppins face at size 14. The presets set no weight, since the face itself carries it.
 */
function textPresets(fontFamily: FontFace) {
  return {
    xxxs: { fontFamily, fontSize: fontSizeTheme.xxxs },
    xxs: { fontFamily, fontSize: fontSizeTheme.xxs },
    xs: { fontFamily, fontSize: fontSizeTheme.xs },
    small: { fontFamily, fontSize: fontSizeTheme.small },
    medium: { fontFamily, fontSize: fontSizeTheme.medium },
    large: { fontFamily, fontSize: fontSizeTheme.large },
    xl: { fontFamily, fontSize: fontSizeTheme.xl },
    xxl: { fontFamily, fontSize: fontSizeTheme.xxl },
    xxxl: { fontFamily, fontSize: fontSizeTheme.xxxl },
    xxxxl: { fontFamily, fontSize: fontSizeTheme.xxxxl },
  } as const;
}

const typographyTheme = {
  primary: textPresets(fontTheme.primary),
  secondary: textPresets(fontTheme.secondary),
} as const;

const shadowBase = {
  backgroundColor: colorTheme.white,
  shadowColor: colorTheme.shadow.primary,
  shadowOpacity: 0.1,
} as const;

/**
 * Each size serves both phones: Android draws from `elevation`, iOS from the offset, opacity and
 * radius. Change them together to keep the platforms alike.
 */
const shadowTheme = {
  small: { ...shadowBase, elevation: 2, shadowOffset: { width: 0, height: 1 }, shadowRadius: 2 },
  medium: { ...shadowBase, elevation: 4, shadowOffset: { width: 1, height: 2 }, shadowRadius: 4 },
  large: { ...shadowBase, elevation: 6, shadowOffset: { width: 1, height: 3 }, shadowRadius: 6 },
} as const;

/**
 * The colour follows the spread, so it wins over one that the font preset may bring.
 */
const titleTheme = {
  regular: { ...Fonts.style.base16PoppinsRegular, color: colorTheme.neutral[800] },
  semibold: { ...Fonts.style.base18PoppinsBold, color: colorTheme.neutral[700] },
} as const;

export const theme = {
  borderWidths: borderWidthsTheme,
  colors: colorTheme,
  fonts: fontTheme,
  fontSizes: fontSizeTheme,
  fontWeights: fontWeightsTheme,
  typography: typographyTheme,
  radius: radiusTheme,
  shadows: shadowTheme,
  space: spaceTheme,
  time: timeTheme,
  title: titleTheme,
} as const;
