/*
 * Fills the watchlist page when nothing is being watched: a picture, a heading, a hint and one
 * small button, stacked and centred. It reads no state, so the caller decides when the list counts
 * as empty.
 */
import { StyleSheet } from 'react-native';
import { Button, ButtonSize } from '@/components/buttons/Button';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { ImageSizes } from '@/theme/ImageSizes';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

/**
 * The handler goes to the button unchanged, which leaves the destination to the caller.
 */
export function WatchlistEmpty({ onPress }: { onPress: () => void }) {
  return (
    <StackView align="center" style={styles.view}>
      <Picture source={Images.watchlistEmpty} style={ImageSizes.watchlistEmpty} />
      <AppText font="base16PoppinsSemiBold">Watchlist Masih Kosong</AppText>
      <AppText color={theme.colors.font.tertiary} align="center">
        Tambahkan produk-produk yang kamu minati
      </AppText>
      <Button text="jelajahi produk" buttonSize={ButtonSize.SMALL} onPress={onPress} style={styles.button} />
    </StackView>
  );
}

/**
 * The picture's size is not set here but comes from the shared image sizes.
 */
const styles = StyleSheet.create({
  view: { marginTop: Metrics.marginTopEmpty, padding: theme.space.large },
  button: { marginTop: theme.space.small },
});
