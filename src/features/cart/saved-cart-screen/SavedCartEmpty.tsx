import { StyleSheet } from 'react-native';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { ImageSizes } from '@/theme/ImageSizes';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export function SavedCartEmpty({ onPressCart }: { onPressCart: () => void }) {
  return (
    <StackView spacing={theme.space.xl} style={styles.view}>
      <Picture source={Images.savedCartEmpty} style={[ImageSizes.savedCartEmpty, styles.picture]} />
      <AppText align="center" lineHeight={22}>
        {translate('saved_cart.help')}
        <Span face="OpenSansBold">{translate('saved_cart.save_cart')}</Span>
        {translate('saved_cart.pada')}
        <Span color={Colors.blue500}>{translate('saved_cart.my_cart')}</Span>
      </AppText>
      <StackView style={styles.box}>
        <AppText font="base12Regular" align="center">
          {translate('saved_cart.warning')}
        </AppText>
        <AppText font="base10Regular" color={Colors.gray75} align="center">
          {translate('saved_cart.caution')}
        </AppText>
      </StackView>
      <SkyButtonLight onPress={onPressCart}>{translate('saved_cart.button')}</SkyButtonLight>
    </StackView>
  );
}

const styles = StyleSheet.create({
  view: { marginTop: theme.space.small, padding: theme.space.xxl, backgroundColor: Colors.white },
  picture: { alignSelf: 'center' },
  box: { padding: theme.space.large, borderRadius: theme.radius.xl, backgroundColor: Colors.gray10 },
});
