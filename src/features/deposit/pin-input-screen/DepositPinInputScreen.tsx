import { StyleSheet } from 'react-native';
import { ButtonText } from '@/components/buttons/ButtonText';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { LoadingModal } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { Content } from '@/components/layout/Content';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { AppText } from '@/components/text/AppText';
import { PinCells } from '@/features/deposit/pin-entry/PinCells';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';
import { useDepositPinInput } from './useDepositPinInput';

export function DepositPinInputScreen() {
  const { cells, toast, dialog, isBusy, goBack, resetForgottenPin } = useDepositPinInput();
  return (
    <Container>
      <CustomHeader title={translate('deposit_pin.title')} onPressLeft={goBack} />
      <Content contentContainerStyle={styles.content}>
        <AppText testID="txtMessage" font="base16PoppinsSemiBold" align="center">
          {translate('deposit_pin.message')}
        </AppText>
        <PinCells {...cells} isMasked errorTestID="txtPinError" />
        <ButtonText testID="btnForgot" text={translate('deposit_pin.forgot')} onPress={resetForgottenPin} />
      </Content>
      <AlertMessage ref={toast} />
      <MessageDialog ref={dialog} isForEveryScreen />
      <LoadingModal visible={isBusy} />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { gap: theme.space.small, padding: theme.space.large, paddingTop: theme.space.xxxxl },
});
