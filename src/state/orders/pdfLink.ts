/*
 * Reads `data.url` as a required text, then passes it through `convertPhotoUrl`.
 */
import { needed, type Read, record, text } from '@/core/rest/readers';
import { convertPhotoUrl } from '@/state/links';

export const pdfLink = record({
  data: record({ url: (value) => convertPhotoUrl(needed(text)(value)) }),
});
export type PdfLink = Read<typeof pdfLink>;
