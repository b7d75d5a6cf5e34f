import { StyleSheet, View } from 'react-native';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { useOnMount } from '@/components/hooks/useOnMount';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { ConfirmPaymentSentry, TransactionStatus } from '@/core/reporting/transactions';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { ImageSizes } from '@/theme/ImageSizes';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/** The outcome of the last payment confirmation. */
export function SuksesKonfirmasiPembayaranScreen2() {
  const navigation = useAppNavigation();
  const isSuccess = useAppSelector((state) => state.confirmPayment.payload?.data?.success === true);
  useOnMount(() =>
    ConfirmPaymentSentry.finishTransaction(
      'SuksesKonfirmasiPembayaranScreen',
      isSuccess ? TransactionStatus.Success : TransactionStatus.Fail,
    ),
  );

  return (
    <Container>
      <CustomHeader title={translate('navigation.payment_confirm')} />
      <View style={styles.page}>
        <Picture source={Images.successPaymentConfirm} {...ImageSizes.successPaymentConfirm} />
        <AppText role="heading" font="base14SemiBold" align="center">
          {translate(isSuccess ? 'confirm_payment.confirm_text' : 'confirm_payment.confirm_text_failed')}
        </AppText>
        {isSuccess && (
          <AppText font="base12Regular" color={Colors.gray60} align="center">
            {translate('confirm_payment.info_confirm_text')}
          </AppText>
        )}
        <SkyButtonLight onPress={() => navigation.navigate('BERANDA')} style={styles.button}>
          {translate(
            isSuccess ? 'confirm_payment.btn_confirm_text' : 'confirm_payment.btn_confirm_text_failed',
          )}
        </SkyButtonLight>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    gap: theme.space.medium,
    padding: theme.space.large,
    backgroundColor: Colors.gray05,
  },
  button: { alignSelf: 'stretch', marginTop: theme.space.xxl },
});
