/*
 * Builds SVG markup out of plain strings. The small helpers each return one element, the wrappers
 * join such strings into a `g`, and `picture` turns the result into a frame with a size. Nothing
 * is parsed or checked on the way, so the order of the arguments is the painting order, with later
 * shapes on top. Colours come from the theme through `ink`.
 */
import { Colors } from '../../src/theme/Colors';

/** A drawing and its natural size in layout points. Several frames make an animation. */
export type Picture = {
  width: number;
  height: number;
  frames: string[];
  /**
   * Set by `resized`, where one that the source already has wins. A drawing of 100 by 100 resized
   * to 48 and then to 24 therefore keeps `0 0 100 100`, the units that its shapes are drawn in.
   */
  viewBox?: string;
  format?: 'jpg';
};

export const ink = {
  white: Colors.white,
  navy: Colors.blue130,
  deep: Colors.blue800,
  ocean: Colors.blue600,
  blue: Colors.blue500,
  sky: Colors.blue300,
  ice: Colors.blue200,
  mist: Colors.blue100v2,
  pale: Colors.blue50v2,
  flame: Colors.orange60,
  orange: Colors.orange500,
  apricot: Colors.orange300,
  sand: Colors.orange200,
  cream: Colors.orange50v2,
  yellow: Colors.yellow500,
  lemon: Colors.yellow300,
  green: Colors.green500,
  leaf: Colors.green300,
  mint: Colors.green50v2,
  red: Colors.red50,
  wine: Colors.red700,
  blush: Colors.red10,
  violet: Colors.purple300,
  indigo: Colors.purple400,
  dark: Colors.black700,
  slate: Colors.black500,
  grey: Colors.black300,
  silver: Colors.black100,
  cloud: Colors.black50,
};

export const picture = (width: number, height: number, ...shapes: string[]): Picture => ({
  width,
  height,
  frames: [shapes.join('')],
});

/** The same drawing at another natural size. */
export const resized = (source: Picture, width: number, height = width): Picture => ({
  viewBox: `0 0 ${source.width} ${source.height}`,
  ...source,
  width,
  height,
});

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const ring = (x: number, y: number, radius: number, color: string, width: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${color}" stroke-width="${width}"/>`;

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;

export const line = (path: string, color: string, width: number, dashes = 'none') =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-dasharray="${dashes}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const group = (...shapes: string[]) => `<g>${shapes.join('')}</g>`;

export const faded = (opacity: number, ...shapes: string[]) =>
  `<g opacity="${opacity}">${shapes.join('')}</g>`;

/** Centres a prop, which is drawn in a box of 100 by 100, on a point. */
export const place = (prop: string, x: number, y: number, size: number, degrees = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees}) scale(${size / 100}) translate(-50 -50)">${prop}</g>`;

/** Cuts the black `hole` out of `solid`, so that the cut survives when a view tints the picture. */
export const cutOut = (solid: string, hole: string) =>
  `<mask id="hole">${rect(0, 0, 100, 100, 'white')}${hole}</mask><g mask="url(#hole)">${solid}</g>`;

/**
 * With the start left at its default, the wash runs from the top left corner to the bottom right.
 * Its id is fixed, so keep to one gradient in a drawing.
 */
export const gradient = (width: number, height: number, from: string, to: string, radius = 0) =>
  `<linearGradient id="wash" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>${rect(0, 0, width, height, 'url(#wash)', radius)}`;

type TextOptions = { anchor?: 'start' | 'middle'; weight?: 500 | 700; italic?: boolean; outline?: string };

/**
 * `y` is the baseline, not the middle of the letters. `words` lands in the markup unchanged, so it
 * has to be valid XML text already.
 */
export function text(
  words: string,
  x: number,
  y: number,
  size: number,
  fill: string,
  options: TextOptions = {},
) {
  const { anchor = 'middle', weight = 700, italic = false, outline = 'none' } = options;
  const font = `font-family="Poppins" font-size="${size}" font-weight="${weight}" font-style="${italic ? 'italic' : 'normal'}"`;
  // The stroke is centred on the letter's edge and painted under the fill, so only its outer half
  // shows: size 36 gives a stroke of 9, of which 4.5 is seen.
  const edge = `stroke="${outline}" stroke-width="${size / 4}" stroke-linejoin="round" paint-order="stroke"`;
  return `<text x="${x}" y="${y}" text-anchor="${anchor}" fill="${fill}" ${font} ${edge}>${words}</text>`;
}
