/*
 * Lays out a page's banners in a centred row that wraps, and follows the link of the one pressed.
 * The link goes through `usePageTranslate`, which hands a target to `jump` or a message to
 * `onError`. Widths and heights come with the pictures, so nothing is measured here.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { jump } from '@/features/links/jump';
import { usePageTranslate } from '@/features/links/usePageTranslate';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { theme } from '@/theme/theme';
import type { BannerPicture } from './usePageBanners';

interface Props {
  pictures: readonly BannerPicture[];
  onError: (message: string) => void;
}

export function PageBanners({ pictures, onError }: Props) {
  const navigation = useAppNavigation();
  const [openLink] = usePageTranslate({
    onSuccess: (target) => jump(navigation, target),
    // A failure without a message is passed over, since there is no text to show.
    onError: (_code, message) => message && onError(message),
  });
  // Comes after the hooks, and spares an empty page the row's padding.
  if (pictures.length === 0) return null;

  return (
    <View style={styles.banners}>
      {pictures.map(({ uri, place, link, width, height }) => {
        // The key is needed here for a banner without a link, which is returned bare; for the
        // others the touchable's key counts. Using `place` and not the address lets one picture
        // appear twice.
        const picture = (
          <Picture
            key={place}
            testID="imgPageBanner"
            source={uri}
            fit="cover"
            width={width}
            height={height}
            style={styles.picture}
          />
        );
        if (!link) return picture;
        return (
          <TouchableOsResponsive key={place} accessibilityLabel="Buka promo" onPress={() => openLink(link)}>
            {picture}
          </TouchableOsResponsive>
        );
      })}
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
  picture: { borderRadius: 10 },
});
