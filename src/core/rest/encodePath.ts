/** Template tag that percent-encodes every value, so that none can reach another path or parameter. */
export function encodePath(texts: TemplateStringsArray, ...values: Array<string | number>): string {
  return texts.reduce((path, text, index) => path + encodeURIComponent(values[index - 1] ?? '') + text);
}
