import { memo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { Popup } from '@/components/overlays/Popup';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export const LoadingIndicator = memo(function LoadingIndicator({
  testID,
  style,
}: Pick<ViewProps, 'testID' | 'style'>) {
  return (
    <View accessible testID={testID} role="progressbar" aria-label="Memuat" style={[style, styles.centred]}>
      <Picture source={Images.torvakLoading} size={50} />
    </View>
  );
});

/** Covers its parent and swallows its taps. */
export const LoadingFull = memo(function LoadingFull({ isVisible }: { isVisible?: boolean | null }) {
  return isVisible ? (
    <LoadingIndicator testID="loadingFull" style={[StyleSheet.absoluteFill, styles.veil]} />
  ) : null;
});

/** Covers the whole screen, open sheets included. */
export function LoadingModal({ visible }: { visible?: boolean | null }) {
  if (!visible) return null;
  return (
    <Popup
      testID="loadingModal"
      backdropColor={Colors.black20}
      fadeDuration={device.os === 'ios' ? 0 : undefined}
    >
      <LoadingIndicator />
    </Popup>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: theme.colors.overlay[500] },
});
