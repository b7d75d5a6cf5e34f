import { useEffect, useState } from 'react';
import { naturalSizeOf } from '@/components/media/naturalSizeOf';
import { useGetPageBanner } from '@/features/product/lists/useGetPageBanner';
import type { PageBanner } from '@/graphql/generated/schema';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

export interface BannerPicture {
  uri: string;
  place: number;
  link: string | null;
  width: number;
  height: number;
}

const FULL_WIDTH = Metrics.screenWidth - 2 * theme.space.medium;
const WIDEST = Metrics.screenWidth - 26;

/** Each keeps its proportions. One that cannot be had is left out. */
async function picturesOf(banner: PageBanner, withPagePicture: boolean): Promise<BannerPicture[]> {
  const pagePicture = withPagePicture ? banner.mobilePageBanner : null;
  const pictures = await Promise.all(
    [
      { uri: pagePicture, link: null, fullWidth: FULL_WIDTH },
      { uri: banner.mobileLargeBanner, link: banner.bannerLink, fullWidth: FULL_WIDTH },
      ...banner.miniBanners.map(({ mobile, link }) => ({ uri: mobile, link, fullWidth: undefined })),
    ].map(async ({ uri, link, fullWidth }, place) => {
      const natural = uri ? await naturalSizeOf(uri) : undefined;
      if (!uri || !natural) return [];
      const width = fullWidth ?? Math.min(natural.width, WIDEST);
      return [{ uri, place, link: link ?? null, width, height: (natural.height * width) / natural.width }];
    }),
  );
  return pictures.flat();
}

/** The pictures above a list. They come together, once it is known how much room they take. */
export function usePageBanners(withPagePicture: boolean) {
  const [getBanner, { data: banner, loading = false }] = useGetPageBanner();
  const [pictures, setPictures] = useState<BannerPicture[]>();

  useEffect(() => {
    let isWanted = true;
    if (!banner) setPictures(undefined);
    else void picturesOf(banner, withPagePicture).then((measured) => isWanted && setPictures(measured));
    return () => {
      isWanted = false;
    };
  }, [banner, withPagePicture]);

  // A reload keeps the pictures, so nothing has to wait for it.
  const areComing = banner ? !pictures : loading;
  return [getBanner, pictures ?? [], areComing] as const;
}
