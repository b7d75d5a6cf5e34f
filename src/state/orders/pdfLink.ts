import { convertPhotoUrl } from '@/state/links';
import type { RestBody } from '@/state/restBody';

export type PdfLink = RestBody<{ readonly url: string }>;

export function withAbsoluteUrl(body: PdfLink): PdfLink {
  return { ...body, data: { ...body.data, url: convertPhotoUrl(body.data.url) } };
}
