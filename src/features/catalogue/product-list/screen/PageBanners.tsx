import { StyleSheet, View } from 'react-native';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { jump } from '@/features/links/jump';
import { usePageTranslate } from '@/features/links/usePageTranslate';
import type { PageBanner } from '@/graphql/generated/schema';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { PageBannerImage } from './PageBannerImage';

interface Props {
  banner: PageBanner;
  /** An event has its own picture in that place. */
  withPagePicture: boolean;
  onError: (message: string) => void;
}

const FULL_WIDTH = Metrics.screenWidth - 2 * theme.space.medium;

export function PageBanners({ banner, withPagePicture, onError }: Props) {
  const navigation = useAppNavigation();
  const [openLink] = usePageTranslate({
    onSuccess: (target) => jump(navigation, target),
    onError: (_code, message) => message && onError(message),
  });

  const pagePicture = withPagePicture ? banner.mobilePageBanner : null;
  const pictures = [
    { uri: pagePicture, link: null, width: FULL_WIDTH },
    { uri: banner.mobileLargeBanner, link: banner.bannerLink, width: FULL_WIDTH },
    ...banner.miniBanners.map(({ mobile, link }) => ({ uri: mobile, link, width: undefined })),
  ].flatMap(({ uri, ...rest }, place) => (uri ? [{ uri, place, ...rest }] : []));
  if (pictures.length === 0) return null;

  return (
    <View style={styles.banners}>
      {pictures.map(({ uri, place, link, width }) =>
        link ? (
          <TouchableOsResponsive key={place} accessibilityLabel="Buka promo" onPress={() => openLink(link)}>
            <PageBannerImage uri={uri} imgWidth={width} />
          </TouchableOsResponsive>
        ) : (
          <PageBannerImage key={place} uri={uri} imgWidth={width} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banners: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: theme.space.xs,
    paddingHorizontal: theme.space.medium,
    paddingTop: theme.space.xs,
  },
});
