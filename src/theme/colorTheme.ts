/*
 * Defines the colours of the theme in two layers: scales of numbered steps, and roles such as
 * font, background and border that pick steps from them. Views can take a role or go to a scale
 * directly. Changing one step changes each role that points to it.
 */
import { Colors } from './Colors';

// A step that a scale does not define holds the empty text, which draws no colour.
const undefinedSteps = {
  50: '',
  100: '',
  200: '',
  300: '',
  400: '',
  500: '',
  600: '',
  700: '',
  800: '',
  900: '',
};

type Scale = Readonly<typeof undefinedSteps>;

/**
 * The given steps are spread last, so they replace the fillers and the result has all ten keys.
 * The type cannot show which steps are real: `yellow[50]` compiles though `yellow` defines only
 * 200, 300 and 500.
 */
const scale = (steps: Partial<Scale>): Scale => ({ ...undefinedSteps, ...steps });

const neutral = scale({
  50: '#E6E6E6',
  100: '#CCCCCC',
  200: '#B3B3B3',
  300: '#999999',
  400: '#808080',
  500: '#666666',
  600: '#4D4D4D',
  700: '#333333',
  800: '#1A1A1A',
  900: '#000000',
});
const red = scale({
  50: '#FFE6E6',
  100: '#FFCCCC',
  200: '#FF9999',
  300: '#FF6666',
  400: '#FF3333',
  500: '#FF0000',
  600: '#CC0000',
  700: '#990000',
});
const orange = scale({
  50: '#FFF3E6',
  100: '#FFE7CC',
  200: '#FFCE99',
  300: '#FFB666',
  400: '#FF9D33',
  500: '#FF8500',
});
const yellow = scale({ 200: '#FFF9E7', 300: '#FFDD71', 500: '#FFC713' });
const green = scale({
  50: '#EDF6E8',
  100: '#DAEDD1',
  200: '#B5DBA3',
  300: '#90C875',
  400: '#6BB647',
  500: '#46A419',
});
/**
 * Step 500 comes from `Colors`, so the interactive, active and focus roles follow a change made
 * there.
 */
const blue = scale({
  50: '#E6F5FF',
  100: '#CCEBFF',
  200: '#99D6FF',
  300: '#66C2FF',
  400: '#33ADFF',
  500: Colors.blue500,
  600: '#007ACC',
  700: '#005C99',
  800: '#003D66',
});
const purple = scale({
  50: '#E9E6FF',
  100: '#D3CCFF',
  200: '#A799FF',
  300: '#7C66FF',
  400: '#5033FF',
  500: '#2400FF',
});
/**
 * Black with its opacity in the last two digits: step 500 ends in 80, which is 128 of 255, or
 * about 50%.
 */
const overlay = scale({
  50: '#0000000D',
  100: '#0000001A',
  200: '#00000033',
  300: '#0000004D',
  400: '#00000066',
  500: '#00000080',
  600: '#00000099',
  700: '#000000B3',
  800: '#000000CC',
  900: '#000000E6',
});
const white = '#FFFFFF';

/**
 * `brand` holds whole scales, so it needs a step, as in `brand.primary[500]`. The font,
 * background, border and shadow roles are single colours. Give a role only a step that its scale
 * defines.
 */
export const colorTheme = {
  neutral,
  red,
  orange,
  yellow,
  green,
  blue,
  purple,
  brand: { primary: red, secondary: blue },
  font: {
    interactive: blue[500],
    primary: neutral[900],
    secondary: neutral[600],
    tertiary: neutral[500],
    quaternary: neutral[400],
    disabled: neutral[400],
    info: blue[500],
    warning: orange[500],
    error: red[500],
    success: green[500],
    active: blue[500],
    hover: blue[500],
    focus: blue[500],
    pressed: blue[500],
  },
  background: {
    primary: white,
    secondary: neutral[50],
    tertiary: neutral[100],
    quaternary: neutral[200],
    disabled: neutral[100],
    info: blue[50],
    warning: orange[50],
    error: red[50],
    success: green[50],
  },
  border: {
    primary: neutral[50],
    secondary: neutral[100],
    tertiary: neutral[200],
    quaternary: neutral[300],
    disabled: neutral[100],
    active: blue[500],
    error: red[500],
    hover: blue[500],
    focus: blue[500],
    pressed: blue[500],
  },
  shadow: { primary: neutral[300], secondary: neutral[200], tertiary: neutral[100], quaternary: neutral[50] },
  overlay,
  black: '#000000',
  white,
  transparent: '#00000000',
} as const;
