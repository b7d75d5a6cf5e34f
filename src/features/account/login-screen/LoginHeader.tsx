/*
 * Draws the top of the login page: a background picture, the close button and the logo. The
 * background is positioned absolutely, so it takes no room and the header's height follows from
 * the button and logo. It also comes first among the children, which keeps it behind them.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Images } from '@/theme/Images';
import { Metrics, useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

const { screenWidth } = Metrics;

export function LoginHeader({ onClose }: { onClose: () => void }) {
  const { navBarPaddingTop } = useBarMetrics();
  return (
    <View style={[styles.header, { paddingTop: navBarPaddingTop }]}>
      <Picture source={Images.backgroundHeaderLogin} fit="cover" style={styles.background} />
      <TouchableOsResponsive
        testID="btnClose"
        accessibilityLabel="Tutup"
        style={styles.close}
        onPress={onClose}
      >
        <Icon name="close" size={24} />
      </TouchableOsResponsive>
      <Picture source={Images.torvakLogo} accessibilityLabel="Torvak" style={styles.logo} />
    </View>
  );
}

/**
 * Sizes derive from the screen width read once when the module loads. The background keeps the
 * ratio 698 to 512: a width of 349 gives a height of 256. At a width of 390 the logo measures 312
 * by 78.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingBottom: theme.space.xxxl },
  // Taller than the header: it fades out behind the form.
  background: { position: 'absolute', top: 0, width: '100%', height: (screenWidth * 512) / 698 },
  close: { alignSelf: 'flex-end', padding: theme.space.large },
  logo: { width: screenWidth * 0.8, height: screenWidth * 0.2, marginTop: theme.space.large },
});
