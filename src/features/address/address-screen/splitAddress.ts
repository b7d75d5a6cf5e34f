import type { AddressLines } from '@/features/address/addressText';

const WIDTHS = { top: 36, mid: 48, bottom: 48 };

const withWord = (line: string, word: string) => (line ? `${line} ${word}` : word);

/** The three lines that the REST API stores. Unless `isWhole`, a word found no room and is missing from them. */
export function splitAddress(text: string): { lines: AddressLines; isWhole: boolean } {
  const lines = { top: '', mid: '', bottom: '' };
  let isWhole = true;
  // Only the first line break becomes a blank; later ones stay inside their words.
  for (const word of text.replace('\n', ' ').split(' ').filter(Boolean)) {
    const fits = (line: keyof AddressLines) => withWord(lines[line], word).length <= WIDTHS[line];
    if (!lines.mid && fits('top')) lines.top = withWord(lines.top, word);
    else if (!lines.bottom && fits('mid')) lines.mid = withWord(lines.mid, word);
    else if (fits('bottom')) lines.bottom = withWord(lines.bottom, word);
    else isWhole = false;
  }
  return { lines, isWhole };
}
