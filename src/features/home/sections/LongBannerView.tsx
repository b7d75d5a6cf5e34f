import { Picture, type PictureSource } from '@/components/media/Picture';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Metrics } from '@/theme/Metrics';
import { bannerHeight } from './sectionStyles';

interface Props {
  source: PictureSource;
  height: number;
  marginTop: number;
  onPress(): void;
}

export function LongBannerView({ source, height, marginTop, onPress }: Props) {
  return (
    <TouchableOsResponsive
      testID="btnLongBanner"
      accessibilityLabel="Promo"
      activeOpacity={0.9}
      onPress={onPress}
      style={{ marginTop }}
    >
      <Picture source={source} width={Metrics.screenWidth} height={bannerHeight(height)} fit="cover" />
    </TouchableOsResponsive>
  );
}
