/** Cuts a list into consecutive groups of `size`; the last group may be shorter. */
export function Chunk<T>(list: readonly T[], size: number): T[][] {
  const step = Math.max(1, size);
  return Array.from({ length: Math.ceil(list.length / step) }, (_, group) =>
    list.slice(group * step, (group + 1) * step),
  );
}
