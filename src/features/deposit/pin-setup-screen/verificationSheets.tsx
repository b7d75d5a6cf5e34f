import { useCountDown } from '@/components/hooks/useCountDown';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { EmailSheet, type SheetControls } from '@/features/deposit/pin-entry/EmailSheet';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';

export function DepositPinVerificationSendSuccessBottomSheet({
  email,
  ...sheet
}: SheetControls & { email?: string }) {
  return (
    <EmailSheet
      {...sheet}
      sheetTitle={translate('deposit_pin.modal.verification_code_send_success_modal_title')}
      picture={Images.emailSend2}
      title={translate('deposit_pin.modal.verification_code_send_success_title')}
      message={
        <>
          {translate('deposit_pin.modal.verification_code_send_success_message_1')}
          <Span face="OpenSansBold">{email}</Span>
          {translate('deposit_pin.modal.verification_code_send_success_message_2')}
        </>
      }
      button={{ testID: 'btnOk', text: translate('ok'), onPress: sheet.onClosePress }}
    />
  );
}

export function DepositPinVerificationSendOutBottomSheet({
  timeSecondsRemaining,
  ...sheet
}: SheetControls & { timeSecondsRemaining: number }) {
  return (
    <EmailSheet
      {...sheet}
      sheetTitle={translate('deposit_pin.modal.verification_code_send_out_modal_title')}
      picture={Images.emailResend}
      title={translate('deposit_pin.modal.verification_code_send_out_title')}
      belowTitle={<TimeLeft seconds={timeSecondsRemaining} />}
      message={translate('deposit_pin.modal.verification_code_send_out_message')}
    />
  );
}

const lastTwoDigits = (value: number) => `0${Math.floor(value)}`.slice(-2);

function TimeLeft({ seconds }: { seconds: number }) {
  const [, , { countDown }] = useCountDown(seconds * 1000, true);
  const timer = `${lastTwoDigits(countDown / 60_000)}:${lastTwoDigits((countDown / 1000) % 60)}`;
  return (
    <AppText testID="txtTimer" font="base14SemiBold" color={Colors.red600}>
      {translate('deposit_pin.modal.verification_code_send_out_timer', { timer })}
    </AppText>
  );
}
