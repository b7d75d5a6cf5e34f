/** Colour schemes of banners and covers: a gradient, an accent, the text's ink and the goods' colour. */
export const PALETTES = {
  blue: { from: '#0047b3', to: '#19b0ff', accent: '#ffd43b', ink: '#ffffff', goods: '#eef2f7' },
  red: { from: '#c40d2e', to: '#ff6a45', accent: '#ffe066', ink: '#ffffff', goods: '#2f3542' },
  orange: { from: '#e8500a', to: '#ffb02e', accent: '#fff3c4', ink: '#ffffff', goods: '#f7f4ef' },
  green: { from: '#066a4c', to: '#43c98b', accent: '#fff07a', ink: '#ffffff', goods: '#f1f5f0' },
  teal: { from: '#05596b', to: '#25c9c9', accent: '#ffd8a8', ink: '#ffffff', goods: '#f2f6f7' },
  purple: { from: '#3f1fa8', to: '#b05cf5', accent: '#7df3e1', ink: '#ffffff', goods: '#f3effa' },
  pink: { from: '#c2185b', to: '#ff8fb3', accent: '#fff0b3', ink: '#ffffff', goods: '#fdeef2' },
  yellow: { from: '#ffc713', to: '#ffec99', accent: '#ffffff', ink: '#1d2540', goods: '#2f6fe0' },
  night: { from: '#0b1026', to: '#31448f', accent: '#ffc713', ink: '#ffffff', goods: '#c7d0e0' },
};

/**
 * Derived from the table, so a scheme added to PALETTES is accepted by isPaletteName with no
 * further edit.
 */
export type PaletteName = keyof typeof PALETTES;
export type Palette = (typeof PALETTES)[PaletteName];

/**
 * Looks at own properties only: "constructor" is refused, although the in operator would find it.
 * The type predicate lets a caller index PALETTES with the name once it has passed, as readPalette
 * does.
 */
export const isPaletteName = (name: string): name is PaletteName => Object.hasOwn(PALETTES, name);
