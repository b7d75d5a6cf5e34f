import { useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { WebUrlHolder } from '@/config/AppSettings';
import { settings } from '@/config/settings';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import type { ShareImageProps } from '@/platform/ShareImage';
import { shareSheet } from '@/platform/shareSheet';
import { Colors } from '@/theme/Colors';
import { isDiscounted, priceEntryOf, shareTextOf } from '../priceRules';
import type { ShownProduct } from './useShownProduct';

/** Android shares a picture with the price on it: the page draws `shareImage` while there is one. */
export function useShareButton({ product, sku, tier }: ShownProduct) {
  const navigation = useAppNavigation();
  const [shareImage, setShareImage] = useState<ShareImageProps>();

  const share = useLatestCallback(() => {
    const imageUrl = sku?.images[0]?.original;
    if (!product || !imageUrl) return;
    // Unlike the page, it names everybody's price until the tier is known.
    const entry = priceEntryOf(sku.prices, tier, product.event?.price);
    const link = `${WebUrlHolder.webUrl}/${sku.slug}`;
    const message = shareTextOf(entry, { name: product.name, siteName: settings.shop.siteName, link });

    function onDone(url: string | null) {
      setShareImage(undefined);
      if (url && navigation.isFocused()) void shareSheet.open({ message, url });
    }

    if (device.os === 'ios') return void files.pictureAsDataUrl(imageUrl).then(onDone, () => onDone(null));
    const saving = isDiscounted(entry) && {
      normalPrice: formatRupiah(entry.normalPrice),
      discount: translate('detail_product.discount', { total: entry.objDiscount.discount }),
    };
    setShareImage({
      imageUrl,
      price: formatRupiah(entry.discountPrice),
      ...saving,
      color: Colors.blue130,
      onDone,
    });
  });

  return { share, shareImage };
}
