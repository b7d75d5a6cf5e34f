/*
 * Tells the user that the self request is finished and offers two ways on. Both go to a named
 * screen with navigate instead of one step back: the header's arrow leads to KERANJANG, the button
 * to BERANDA. It loads nothing and reads no params.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonLight } from '@/components/buttons/ButtonLight';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

export function CheckoutFinishQrssdScreen() {
  // Added to the button's bottom margin, which keeps it clear of the system's navigation bar.
  const { navBarPaddingBottom } = useBarMetrics();
  const navigation = useAppNavigation();
  return (
    <Container>
      <CustomHeader
        title={translate('cart.qrssd_finish_title')}
        onPressLeft={() => navigation.navigate('KERANJANG')}
      />
      <View style={[styles.half, styles.message]}>
        <Picture source={Images.checkSuccess} size={120} />
        <AppText testID="txtTitleInfo" font="base16SemiBold" color={Colors.black}>
          {translate('cart.qrssd_finish_title_info')}
        </AppText>
        <AppText testID="txtInfo" font="base12Regular" color={Colors.black500} align="center">
          {translate('cart.qrssd_finish_info')}
        </AppText>
      </View>
      <View style={styles.half}>
        <ButtonLight
          testID="btnBackToHome"
          text={translate('payment.back_to_home')}
          onPress={() => navigation.navigate('BERANDA')}
          style={{ marginBottom: navBarPaddingBottom + theme.space.xxl }}
        />
      </View>
    </Container>
  );
}

/**
 * Both halves take equal height and push their content to the end. The message therefore sits just
 * above the middle of the space below the header, and the button at the bottom.
 */
const styles = StyleSheet.create({
  half: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: theme.space.xxl },
  message: { alignItems: 'center', gap: theme.space.medium },
});
