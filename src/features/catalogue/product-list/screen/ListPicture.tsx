import { Picture } from '@/components/media/Picture';
import { FeatureFlags } from '@/config/FeatureFlags';
import { ProductType } from '@/config/ProductType';
import { type ImageKey, Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';

export const LIST_PICTURE_HEIGHT = 77;

const STRIP = { fit: 'cover', height: LIST_PICTURE_HEIGHT } as const;
// The pictures are strips, whose words would be cut off if they covered this box.
const TALL = { fit: 'contain', height: (Metrics.screenWidth * 178) / 375 } as const;

const PICTURES: Partial<Record<ProductType, Record<'newer' | 'older', ImageKey>>> = {
  [ProductType.WHATS_NEW]: { newer: 'whatsnewBannerNew', older: 'bannerWhatsNew' },
  [ProductType.JUST_ARRIVED]: { newer: 'plpJustArrived', older: 'plpJustArrived' },
  [ProductType.COMING_SOON]: { newer: 'commingSoonBannerNew', older: 'bannerComingSoon' },
};

/** Draws nothing for a list type without a picture of its own. */
export function ListPicture({ type, isTall }: { type: ProductType; isTall?: boolean }) {
  const picture = PICTURES[type]?.[FeatureFlags.plp ? 'newer' : 'older'];
  return picture ? <Picture source={Images[picture]} width="100%" {...(isTall ? TALL : STRIP)} /> : null;
}
