import { StyleSheet } from 'react-native';
import { ButtonText } from '@/components/buttons/ButtonText';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { LoadingModal } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { Content } from '@/components/layout/Content';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { Announcement } from '@/components/text/Announcement';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { PinCells } from '@/features/deposit/pin-entry/PinCells';
import { type TranslationKey, translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { ResendButton } from './ResendButton';
import { State, useDepositPinSetup } from './useDepositPinSetup';
import {
  DepositPinVerificationSendOutBottomSheet,
  DepositPinVerificationSendSuccessBottomSheet,
} from './verificationSheets';

const TEXTS: Record<State, { title: TranslationKey; message: TranslationKey; info?: TranslationKey }> = {
  [State.VERIFICATION_CODE]: {
    title: 'deposit_pin.verification_code_title',
    message: 'deposit_pin.verification_code_message',
    info: 'deposit_pin.verification_code_info',
  },
  [State.OLD_PIN]: { title: 'deposit_pin.old_pin_title', message: 'deposit_pin.old_pin_message' },
  [State.NEW_PIN]: {
    title: 'deposit_pin.new_pin_title',
    message: 'deposit_pin.new_pin_message',
    info: 'deposit_pin.new_pin_info',
  },
  [State.CONFIRM_PIN]: { title: 'deposit_pin.confirm_pin_title', message: 'deposit_pin.confirm_pin_message' },
};

export function DepositPinSetupScreen() {
  const { state, email, cells, toast, isBusy, resend, resetForgottenPin, sheet, closeSheet } =
    useDepositPinSetup();
  const { title, message, info } = TEXTS[state];
  const asksForCode = state === State.VERIFICATION_CODE;
  const awaitsFirstCode = asksForCode && resend.resendAt === 0;

  return (
    <Container>
      <CustomHeader left="close" title={translate('deposit_pin.setup_title')} />
      <Content contentContainerStyle={styles.content}>
        <Announcement>
          <AppText testID="txtTitle" role="heading" font="base16PoppinsSemiBold" align="center">
            {translate(title)}
          </AppText>
        </Announcement>
        <AppText testID="txtMessage" color={Colors.black500} align="center">
          {translate(awaitsFirstCode ? 'deposit_pin.modal.verification_code_request_message_1' : message)}
          {asksForCode && <Span face="OpenSansBold">{email}</Span>}
        </AppText>
        <PinCells {...cells} isMasked={!asksForCode} errorTestID="txtError" />
        {asksForCode && <ResendButton key={resend.resendAt} {...resend} />}
        {state === State.OLD_PIN && (
          <ButtonText testID="btnForgot" text={translate('deposit_pin.forgot')} onPress={resetForgottenPin} />
        )}
        {info && (
          <AppText testID="txtInfo" font="base12Regular" color={Colors.black400} align="center">
            {translate(info)}
          </AppText>
        )}
      </Content>
      <DepositPinVerificationSendSuccessBottomSheet
        testID="modalVerificationSendSuccess"
        isVisible={sheet?.kind === 'codeSent'}
        email={email}
        onClosePress={closeSheet}
      />
      <DepositPinVerificationSendOutBottomSheet
        testID="modalVerificationSendOut"
        isVisible={sheet?.kind === 'limitReached'}
        timeSecondsRemaining={sheet?.kind === 'limitReached' ? sheet.retryAfter : 0}
        onClosePress={closeSheet}
      />
      <AlertMessage ref={toast} />
      <LoadingModal visible={isBusy} />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { gap: theme.space.small, padding: theme.space.large, paddingTop: theme.space.xxxl },
});
