import { Picture } from '@/components/media/Picture';
import { FeatureFlags } from '@/config/FeatureFlags';
import { ProductType } from '@/config/ProductType';
import { type ImageKey, Images } from '@/theme/Images';

export const LIST_PICTURE_HEIGHT = 77;

const PICTURES: Partial<Record<ProductType, Record<'newer' | 'older', ImageKey>>> = {
  [ProductType.WHATS_NEW]: { newer: 'whatsnewBannerNew', older: 'bannerWhatsNew' },
  [ProductType.JUST_ARRIVED]: { newer: 'plpJustArrived', older: 'plpJustArrived' },
  [ProductType.COMING_SOON]: { newer: 'commingSoonBannerNew', older: 'bannerComingSoon' },
};

/** Draws nothing for a list type without a picture of its own. */
export function ListPicture({ type }: { type: ProductType }) {
  const picture = PICTURES[type]?.[FeatureFlags.plp ? 'newer' : 'older'];
  return picture ? (
    <Picture source={Images[picture]} fit="cover" width="100%" height={LIST_PICTURE_HEIGHT} />
  ) : null;
}
