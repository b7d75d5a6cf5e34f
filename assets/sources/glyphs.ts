import { readFileSync } from 'node:fs';
import { circle, cutOut, group, ink, type Picture, picture, place, resized } from './svg';

type GlyphOptions = { fill?: string; weight?: number };

/** An icon of the Lucide set as a prop of 100 by 100. */
export function glyph(name: string, color: string, { fill = 'none', weight = 2 }: GlyphOptions = {}) {
  const file = readFileSync(`node_modules/lucide-static/icons/${name}.svg`, 'utf8');
  const shapes = file.slice(file.indexOf('>', file.indexOf('<svg')) + 1, file.indexOf('</svg>'));
  const pen = `stroke="${color}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round"`;
  return `<g transform="scale(${100 / 24})" color="${color}" fill="${fill}" ${pen}>${shapes}</g>`;
}

/** A prop as a square picture of its own. */
export const alone = (prop: string, size = 24) => resized(picture(100, 100, prop), size);

export const icon = (name: string, color: string, size = 24) => alone(glyph(name, color), size);

export const filledIcon = (name: string, color: string, size = 24) =>
  alone(glyph(name, color, { fill: color }), size);

/** For icons that views draw so small that the set's margin would leave too little of them. */
export const croppedIcon = (prop: string, viewBox: string, width: number, height = width): Picture => ({
  ...picture(width, height, prop),
  viewBox,
});

/** A white icon on a coloured disc. */
export const disc = (name: string, ground: string, color: string = ink.white) =>
  group(circle(50, 50, 50, ground), place(glyph(name, color, { weight: 2.4 }), 50, 50, 58));

/** A disc with a white rim, to pin on an illustration. */
export const badge = (name: string, ground: string) =>
  group(circle(50, 50, 50, ink.white), place(disc(name, ground), 50, 50, 84));

export const punchedDisc = (hole: string, color: string, size = 24) =>
  alone(cutOut(circle(50, 50, 46, color), hole), size);
