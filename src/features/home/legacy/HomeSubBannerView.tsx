/*
 * Shows side banners of 200 by 100 in a strip that scrolls sideways; a tap is reported before the
 * whole banner goes to the parent.
 */
import { StyleSheet } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import type { ExtensionBanner } from '@/state/home/extension';
import { theme } from '@/theme/theme';

interface Props {
  data: readonly ExtensionBanner[];
  onPress(banner: ExtensionBanner): void;
}

export function HomeSubBannerView({ data, onPress }: Props) {
  // The feed lists this section even when it has no banners, and the row's padding would then
  // leave an empty band.
  if (data.length === 0) return null;
  // An empty `image` cannot serve as a key, so the position takes its place and keeps such banners
  // apart.
  return (
    <ScrollArea horizontal contentContainerStyle={styles.row}>
      {data.map((banner, position) => (
        <TouchableOsResponsive
          key={banner.image || position}
          testID="btnSideBanner"
          accessibilityLabel="Promo"
          onPress={() => {
            AnalyticsEvents.sidebanner();
            onPress(banner);
          }}
        >
          <Picture source={banner.image} width={200} height={100} fit="cover" style={styles.picture} />
        </TouchableOsResponsive>
      ))}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  row: { gap: theme.space.medium, paddingHorizontal: theme.space.large, paddingVertical: theme.space.medium },
  picture: { borderRadius: 10 },
});
