/** The name in pieces, cut at every occurrence of the keyword, which is taken literally and in any case. */
export function highlight(name: string, keyword: string): { text: string; isMatch: boolean }[] {
  if (!keyword) return [{ text: name, isMatch: false }];
  const literal = keyword.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return name
    .split(new RegExp(`(${literal})`, 'i'))
    .map((text, index) => ({ text, isMatch: index % 2 === 1 }))
    .filter(({ text }) => text !== '');
}
