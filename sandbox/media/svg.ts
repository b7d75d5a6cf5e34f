/*
 * Builds SVG as plain strings: helpers for shapes, text and gradients go through one function that
 * writes an element, and callers nest the results in arrays. Attribute values are escaped there,
 * while children are taken as finished markup, so words must be escaped before they become
 * children. Beside these stand helpers to estimate text widths, blend colours and make repeatable
 * choices.
 */
import { createHash } from 'node:crypto';

/** Markup, or any nesting of it. */
export type Shapes = string | readonly Shapes[];
/**
 * An undefined value leaves the attribute out; 0 and an empty string are written.
 */
type Attributes = Record<string, string | number | undefined>;

/**
 * Flattens nested arrays depth first, so the order in the arrays is the painting order. An empty
 * string adds nothing, which lets callers write `condition ? shape : ''`.
 */
const markup = (shapes: Shapes): string =>
  typeof shapes === 'string' ? shapes : shapes.map(markup).join('');

// XML cannot hold control characters or noncharacters even when they are escaped.
const escapeXml = (value: string) =>
  value.replace(/\p{C}/gu, ' ').replace(/[<>&"']/g, (character) => `&#${character.charCodeAt(0)};`);

export function element(name: string, attributes: Attributes, children: Shapes = ''): string {
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key}="${escapeXml(String(value))}"`);
  return `<${name}${written.join('')}>${markup(children)}</${name}>`;
}

export const svg = (width: number, height: number, shapes: Shapes) =>
  element('svg', { xmlns: 'http://www.w3.org/2000/svg', width, height }, shapes);

export const rect = (x: number, y: number, width: number, height: number, rx: number, fill: string) =>
  element('rect', { x, y, width, height, rx, fill });

export const circle = (cx: number, cy: number, r: number, fill: string) =>
  element('circle', { cx, cy, r, fill });

export const ellipse = (cx: number, cy: number, rx: number, ry: number, fill: string) =>
  element('ellipse', { cx, cy, rx, ry, fill });

export const ring = (cx: number, cy: number, r: number, stroke: string, width: number) =>
  element('circle', { cx, cy, r, stroke, 'stroke-width': width, fill: 'none' });

export const path = (d: string, fill: string) => element('path', { d, fill });

/**
 * Takes path data rather than two points, so one call can draw several strokes, as in "M438
 * 330v50M462 330v50".
 */
export const line = (d: string, stroke: string, width: number) =>
  element('path', {
    d,
    stroke,
    fill: 'none',
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  });

export const moved = (transform: string, ...shapes: Shapes[]) => element('g', { transform }, shapes);

/**
 * The index starts at 0, and a count of 0 gives an empty array, which draws nothing.
 */
export const repeat = (count: number, draw: (index: number) => Shapes) =>
  Array.from({ length: count }, (_, index) => draw(index));

interface TextStyle {
  weight?: 500 | 700;
  anchor?: 'start' | 'middle';
}

export function text(
  x: number,
  y: number,
  size: number,
  fill: string,
  words: string,
  { weight = 700, anchor = 'middle' }: TextStyle = {},
) {
  const font = { 'font-family': 'Poppins', 'font-size': size, 'font-weight': weight };
  // Escaped here because `element` writes children as they are; `words` should therefore arrive
  // unescaped, or entities would show as text.
  return element('text', { x, y, fill, 'text-anchor': anchor, ...font }, escapeXml(words));
}

/** Close to the width of `words` in the bold face at size 1. */
export function textWidth(words: string): number {
  const widthOf = (letter: string) => {
    // The order of tests matters: I, M and W are also capitals and must be caught before the 0.72
    // for A to Z.
    if (/[ iljI.,!:'1]/.test(letter)) return 0.3;
    if (/[mwMW%&@]/.test(letter)) return 0.98;
    if (/[frt]/.test(letter)) return 0.42;
    return /[A-Z]/.test(letter) ? 0.72 : 0.65;
  };
  // Adds up letter by letter: "Torvak" is 0.72 + 0.65 + 0.42 + 3 × 0.65 = 3.74, so about 374 wide
  // at size 100.
  return [...words].reduce((sum, letter) => sum + widthOf(letter), 0);
}

/** The largest size, up to `largest`, at which `words` fit on one line. */
export const sizeToFit = (words: string, width: number, largest: number) =>
  Math.min(largest, width / textWidth(words));

/**
 * Spreads the colours evenly: three get offsets 0, 0.5 and 1. At least two are needed, as the
 * count less one is the divisor.
 */
const stops = (colours: string[]) =>
  colours.map((colour, index) =>
    element('stop', { offset: index / (colours.length - 1), 'stop-color': colour }),
  );

/**
 * End points as fractions of the painted shape's box, for gradients that start at its top left
 * corner.
 */
const DIRECTIONS = { across: { x2: 1, y2: 0 }, down: { x2: 0, y2: 1 }, diagonal: { x2: 1, y2: 1 } };

export const gradient = (id: string, direction: keyof typeof DIRECTIONS, colours: string[]) =>
  element('linearGradient', { id, x1: 0, y1: 0, ...DIRECTIONS[direction] }, stops(colours));

export const glow = (id: string, colours: string[]) => element('radialGradient', { id }, stops(colours));

/** `from` moved towards `to` by `share`, both written "#rrggbb". */
export function mix(from: string, to: string, share: number): string {
  // `at` is 1, 3 or 5, which skips the "#" and lands on the red, green or blue pair.
  const channel = (colour: string, at: number) => Number.parseInt(colour.slice(at, at + 2), 16);
  const channels = [1, 3, 5].map((at) =>
    Math.round(channel(from, at) * (1 - share) + channel(to, at) * share),
  );
  // Hex from a buffer keeps two digits per channel, so 5 becomes "05". Black mixed halfway to
  // white rounds 127.5 to 128 and gives "#808080".
  return `#${Buffer.from(channels).toString('hex')}`;
}

/** Always the same choice for one seed. */
export function pick<Choice>(choices: readonly [Choice, ...Choice[]], seed: string): Choice {
  // The first two bytes of the hash make a number from 0 to 65535, and its remainder is the index.
  // Adding, removing or reordering choices can therefore change what an existing seed gets.
  return choices[createHash('sha256').update(seed).digest().readUInt16BE() % choices.length] ?? choices[0];
}
