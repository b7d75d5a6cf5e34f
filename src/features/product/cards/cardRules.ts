import type { ProductListEntry } from '../model/ProductUi';

const ELLIPSIS = '...';

/** The name in at most two lines, given the lines that it takes by itself. */
export function fitName(lines: readonly string[], name: string, code: string): string {
  const [first, second] = lines;
  if (first === undefined || second === undefined)
    return name.length > 2 && code.length > 2 ? `${name} - ${code}` : name;
  if (lines.length === 2) return `${first} ${second}`;
  const ending = code ? `${ELLIPSIS} - ${code}` : ELLIPSIS;
  const withoutEndBlank = (line: string) => line.replace(/ $/, '');
  return `${withoutEndBlank(first)} ${withoutEndBlank(second).slice(0, -ending.length)}${ending}`;
}

/** The id under which the product page finds an inactive product. */
export const archiveId = (skuId: string) => `archive_${skuId}`;

export const isEntryAvailable = ({ isActive, isAvailable, stocks }: ProductListEntry) =>
  (isActive && isAvailable === true) || stocks.some(({ type }) => type !== 'SOLD_OUT');
