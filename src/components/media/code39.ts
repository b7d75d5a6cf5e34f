// A character is five bars with four gaps between them; 1 marks a wide one.
const BARS = ['10001', '01001', '11000', '00101', '10100', '01100', '00011', '10010', '01010', '00110'];
const GAPS_BY_ROW = { '1234567890': '0100', ABCDEFGHIJ: '0010', KLMNOPQRST: '0001', 'UVWXYZ-. *': '1000' };
const GAPS_OF_SIGN = { $: '1110', '/': '1101', '+': '1011', '%': '0111' };
const WIDE = 3;

const PATTERNS = new Map([
  ...Object.entries(GAPS_BY_ROW).flatMap(([row, gaps]) =>
    BARS.map((bars, column) => [row.charAt(column), { bars, gaps }] as const),
  ),
  ...Object.entries(GAPS_OF_SIGN).map(([sign, gaps]) => [sign, { bars: '00000', gaps }] as const),
]);

const widthOf = (mark: string | undefined) => (mark === '1' ? WIDE : 1);

/** The bars of a text, measured in narrow bars. CODE39 has only capitals; a text that it cannot hold gives none. */
export function code39Bars(text: string): { x: number; width: number }[] {
  if (!text || text.includes('*')) return [];
  const bars = [];
  let x = 0;
  for (const character of `*${text.toUpperCase()}*`) {
    const pattern = PATTERNS.get(character);
    if (!pattern) return [];
    for (const [index, mark] of [...pattern.bars].entries()) {
      bars.push({ x, width: widthOf(mark) });
      x += widthOf(mark) + widthOf(pattern.gaps[index]);
    }
  }
  return bars;
}
