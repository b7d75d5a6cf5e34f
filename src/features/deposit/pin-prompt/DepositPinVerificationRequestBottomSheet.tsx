import { Span } from '@/components/text/Span';
import { EmailSheet, type SheetControls } from '@/features/deposit/pin-entry/EmailSheet';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';

interface Props extends SheetControls {
  email?: string;
  isLoading?: boolean;
  onSendPress: () => void;
}

export function DepositPinVerificationRequestBottomSheet({ email, isLoading, onSendPress, ...sheet }: Props) {
  function send() {
    onSendPress();
    sheet.onClosePress();
  }

  return (
    <EmailSheet
      {...sheet}
      sheetTitle={translate('deposit_pin.setup_title')}
      picture={Images.emailLock2}
      title={translate('deposit_pin.modal.verification_code_request_title')}
      message={
        <>
          {translate('deposit_pin.modal.verification_code_request_message_1')}
          <Span face="OpenSansBold">{email}</Span>
          {translate('deposit_pin.modal.verification_code_request_message_2')}
        </>
      }
      button={{
        testID: 'btnSend',
        text: translate('deposit_pin.modal.verification_code_request_button'),
        loading: isLoading,
        onPress: send,
      }}
    />
  );
}
