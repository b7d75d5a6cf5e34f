/**
 * Describes a colour by name and hex values, looked up by its two-letter code. A swatch with one
 * hex value gets null as its second, while "BW" has two. Only "WH" gets a border; the rest have
 * null there.
 */
export interface Color {
  code: string;
  name: string;
  colorCode: string;
  colorCode2: string | null;
  border: string | null;
}

const SWATCHES = {
  BK: ['Hitam', '#2B2F36'],
  WH: ['Putih', '#F4F5F7'],
  SV: ['Silver', '#B9C0C9'],
  GY: ['Abu-abu', '#6B7280'],
  BL: ['Biru', '#2F6FDE'],
  NV: ['Navy', '#22356B'],
  GR: ['Hijau', '#3E9B78'],
  RE: ['Merah', '#D6453D'],
  PK: ['Merah Muda', '#EE9DB4'],
  CR: ['Krem', '#E9D9B8'],
  PP: ['Ungu', '#8668C9'],
  BW: ['Hitam Putih', '#2B2F36', '#F4F5F7'],
} as const;

export type ColorCode = keyof typeof SWATCHES;

export function colorOf(code: ColorCode): Color {
  const [name, colorCode, colorCode2 = null] = SWATCHES[code];
  return { code, name, colorCode, colorCode2, border: code === 'WH' ? '#D0D4DA' : null };
}
