/*
 * Builds the title, message and picture with which a product list is shared. An event takes
 * precedence; without one the texts follow from the list type. Both ways end in `withPicture`, so
 * the content resolves only after the picture has been loaded.
 */
import { getGeneralUrl } from '@/components/utils/getGeneralUrl';
import { WebUrlHolder } from '@/config/AppSettings';
import { TORVAK_LOGO_URL } from '@/config/constants';
import { ProductType } from '@/config/ProductType';
import type { EventDetail } from '@/features/product/lists/ProductListState';
import { translate } from '@/i18n/translator';
import type { ProductListParams } from '@/navigation/params/catalogue';
import { files } from '@/platform/files';
import type { ShareContent } from '@/platform/types';

function listTextsOf(type: ProductType | undefined): [title: string, content: string] {
  const { whatsNew, justArrived } = getGeneralUrl(WebUrlHolder.webUrl);
  if (type === ProductType.WHATS_NEW) {
    return [
      translate('product_list.share_whats_new_title'),
      translate('product_list.share_whats_new_content', { url: whatsNew }),
    ];
  }
  if (type === ProductType.JUST_ARRIVED) {
    return [
      translate('product_list.share_just_arrived_title'),
      translate('product_list.share_just_arrived_content', { url: justArrived }),
    ];
  }
  // A type without texts of its own still yields a pair, so the caller can index it unchecked.
  return ['', ''];
}

/**
 * Paragraphs are parted by a blank line. A null picture skips the loading and leaves `url`
 * undefined.
 */
async function withPicture(
  title: string,
  paragraphs: string[],
  picture: string | null,
): Promise<ShareContent> {
  const url = picture ? await files.pictureAsDataUrl(picture) : undefined;
  return { title, message: paragraphs.join('\n\n'), url };
}

/** Rejects when the picture cannot be had. */
export function shareContentOf(
  { type, eventKey }: ProductListParams,
  event: EventDetail | null | undefined,
): Promise<ShareContent> {
  if (event) {
    const address = `${WebUrlHolder.webUrl}/${eventKey}`;
    return withPicture('Share Event', [event.title, event.description ?? '', address], event.image);
  }
  const texts = listTextsOf(type);
  // The title is passed twice, as the title and as the first paragraph: title T and content C give
  // the message T, a blank line, then C.
  return withPicture(texts[0], texts, TORVAK_LOGO_URL);
}
