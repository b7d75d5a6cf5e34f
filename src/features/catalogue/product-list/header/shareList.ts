import { getGeneralUrl } from '@/components/utils/getGeneralUrl';
import { WebUrlHolder } from '@/config/AppSettings';
import { TORVAK_LOGO_URL } from '@/config/constants';
import { ProductType } from '@/config/ProductType';
import type { EventDetail } from '@/features/product/lists/ProductListState';
import { translate } from '@/i18n/translator';
import type { ProductListParams } from '@/navigation/params/catalogue';
import { files } from '@/platform/files';
import { shareSheet } from '@/platform/shareSheet';
import { isEventType } from '../context/listTypes';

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
  return ['', ''];
}

async function share(title: string, paragraphs: string[], picture: string | null) {
  const url = picture && (await files.pictureAsDataUrl(picture).catch(() => null));
  if (url) await shareSheet.open({ title, message: paragraphs.join('\n\n'), url });
}

/** Ends without a word when the picture cannot be had. */
export async function shareList(
  { type, eventKey }: ProductListParams,
  event: EventDetail | null | undefined,
) {
  if (!isEventType(type)) {
    const texts = listTextsOf(type);
    await share(texts[0], texts, TORVAK_LOGO_URL);
  } else if (event) {
    await share(
      'Share Event',
      [event.title, event.description ?? '', `${WebUrlHolder.webUrl}/${eventKey}`],
      event.image,
    );
  }
}
