import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { Picture } from '@/components/media/Picture';
import { CalendarModal } from '@/components/pickers/CalendarModal';
import { PilihBankModal } from '@/components/pickers/PilihBankModal';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { ConfirmationForm } from './ConfirmationForm';
import { useConfirmPaymentScreen } from './useConfirmPaymentScreen';

export function ConfirmPaymentScreen() {
  const screen = useConfirmPaymentScreen();
  return (
    <Container>
      <CustomHeader divider title={translate('navigation.payment_confirm')} />
      {screen.isConfirmed ? <Confirmed onDone={screen.goHome} /> : <ConfirmationForm form={screen.form} />}
      <PilihBankModal {...screen.bankPicker} />
      <CalendarModal {...screen.calendar} />
      <MessageDialog ref={screen.dialog} isForEveryScreen />
    </Container>
  );
}

function Confirmed({ onDone }: { onDone: () => void }) {
  return (
    <View style={styles.confirmed}>
      <Picture source={Images.successConfirm} size={100} style={styles.picture} />
      <AppText role="heading" font="base16PoppinsSemiBold" align="center">
        {translate('confirm_payment.confirm_payment_success')}
      </AppText>
      <AppText color={Colors.black500} align="center">
        {translate('confirm_payment.confirm_payment_time')}
      </AppText>
      <SkyButton onPress={onDone} style={styles.done}>
        {translate('confirm_payment.done')}
      </SkyButton>
    </View>
  );
}

const styles = StyleSheet.create({
  confirmed: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.small,
    padding: theme.space.large,
  },
  picture: { marginBottom: theme.space.medium },
  done: { alignSelf: 'stretch', height: 46, marginTop: theme.space.xxl },
});
