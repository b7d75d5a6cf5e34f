/*
 * Shows the screen on which a member types the emailed code, activates the account or asks for
 * another code. The layout and the length check live here, while the code, the actions and the
 * flags come from useEmailVerificationScreen. While an activation runs, the input is locked and
 * the button disabled, so the code cannot be edited or submitted again from here.
 */
import { StyleSheet } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { LoadingModal } from '@/components/feedback/loaders';
import { PinCodeInput } from '@/components/inputs/PinCodeInput';
import { Container } from '@/components/layout/Container';
import { Content } from '@/components/layout/Content';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { ResendOtpButton } from '@/features/account/ResendOtpButton';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { useEmailVerificationScreen } from './useEmailVerificationScreen';

/**
 * Sets both the number of cells and the length at which the button opens, so the two cannot drift
 * apart: 5 digits leave it disabled, 6 enable it.
 */
const CODE_LENGTH = 6;

/**
 * With 42 seconds left the translated word is followed by (42); at 0 it stands alone, just when
 * the button can be pressed.
 */
const resendLabel = (seconds: number) =>
  seconds > 0 ? `${translate('resend')} (${seconds})` : translate('resend');

/**
 * The wait for a resend starts with the screen. A failed sending or a reached limit brings the
 * seconds to 0, so resend can be pressed at once, and what the press then does is up to the hook.
 * A failed sending also changes the text above the address.
 */
export function EmailVerificationScreen() {
  const screen = useEmailVerificationScreen();
  return (
    <Container>
      <CustomHeader title="Verifikasi" />
      <Content contentContainerStyle={styles.body}>
        <AppText align="center" lineHeight={21}>
          {translate(
            screen.hasSendingFailed
              ? 'deposit_pin.modal.verification_code_request_message_1'
              : 'account_activation.enter_otp',
          )}
          <Span face="OpenSansBold">{screen.email}</Span>
        </AppText>
        <PinCodeInput
          value={screen.code}
          codeLength={CODE_LENGTH}
          cellStyle={styles.cell}
          restrictToNumbers
          autoFocus
          editable={!screen.isActivating}
          onTextChange={screen.setCode}
        />
        <SkyButton
          disabled={screen.isActivating || screen.code.length < CODE_LENGTH}
          loading={screen.isActivating}
          style={styles.verify}
          onPress={screen.activate}
        >
          {translate('otp.verify')}
        </SkyButton>
        <ResendOtpButton
          ref={screen.resendButton}
          label={resendLabel}
          autoStart
          ignoreCountdown={screen.isLimitReached || screen.hasSendingFailed}
          onPress={screen.resend}
        />
      </Content>
      <LoadingModal visible={screen.isWaiting} />
      <MessageDialog ref={screen.dialogRef} />
    </Container>
  );
}

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    gap: theme.space.xl,
    paddingVertical: theme.space.xxl,
    paddingHorizontal: '10%',
  },
  cell: { borderBottomWidth: 1, borderBottomColor: Colors.black300 },
  verify: { alignSelf: 'stretch', height: 42, marginTop: theme.space.medium },
});
