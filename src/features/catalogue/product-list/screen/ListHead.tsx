/*
 * Chooses what stands above the products: banners, a shimmer, an event's header, the list type's
 * picture or nothing. The checks run in order of precedence and the first match wins, so a list
 * headed by banners shows no shimmer here. Event headers receive the list's own `reload`.
 */
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { FeatureFlags } from '@/config/FeatureFlags';
import type { ProductType } from '@/config/ProductType';
import type { EventDetail } from '@/features/product/lists/ProductListState';
import { isHeadedByBanners } from '../context/listTypes';
import { EventHeader } from '../events/EventHeader';
import { LegacyEventHeader } from '../legacy/LegacyEventHeader';
import { LIST_PICTURE_HEIGHT, ListPicture } from './ListPicture';
import { PageBanners } from './PageBanners';
import type { ProductListModel } from './useProductList';

interface Props {
  type: ProductType;
  list: ProductListModel;
  isScrolled: boolean;
  onPressInfo: (detail: EventDetail) => void;
  onError: (message: string) => void;
}

export function ListHead({ type, list, isScrolled, onPressInfo, onError }: Props) {
  const { eventDetail } = list;
  // Only an element so far; it renders when returned alone or placed within EventHeader.
  const banners = <PageBanners pictures={list.banners} onError={onError} />;

  if (isHeadedByBanners(type)) return banners;
  // The shimmer has the strip picture's height, so the products do not jump when that picture
  // replaces it.
  if (list.isLoading) {
    return (
      <ShimmerPlaceholder>
        <ShimmerView height={LIST_PICTURE_HEIGHT} />
      </ShimmerPlaceholder>
    );
  }
  // EmptyList draws this picture itself, so an empty list gets none here.
  if (!eventDetail) return list.listProducts?.length ? <ListPicture type={type} /> : null;

  const event = { detail: eventDetail, onPressInfo: () => onPressInfo(eventDetail), onReload: list.reload };
  if (FeatureFlags.plp) return <EventHeader {...event} banners={banners} />;
  return <LegacyEventHeader {...event} isScrolled={isScrolled} />;
}
