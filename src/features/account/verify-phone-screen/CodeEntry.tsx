import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { PinCodeInput, PinDot } from '@/components/inputs/PinCodeInput';
import { AppText } from '@/components/text/AppText';
import { ResendOtpButton, type ResendOtpButtonHandle } from '@/features/account/ResendOtpButton';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import type { CodeCheck } from './useCodeCheck';

interface Props {
  code: CodeCheck;
  /** Absent until the shop has told them. */
  limitsText: string | undefined;
  isBusy: boolean;
  resendButton: Ref<ResendOtpButtonHandle>;
  onResend: () => void;
}

const resendLabel = (countDown: number) =>
  translate(countDown > 0 ? 'verify_phone.resend_otp_countdown' : 'verify_phone.resend_otp_button', {
    countDown,
  });

export function CodeEntry({ code, limitsText, isBusy, resendButton, onResend }: Props) {
  return (
    <View style={styles.entry}>
      <PinCodeInput
        testID="textInput"
        value={code.value}
        codeLength={6}
        password
        mask={<PinDot />}
        restrictToNumbers
        autoFocus
        inputProps={{ accessibilityLabel: 'Kode verifikasi' }}
        error={Boolean(code.error)}
        onTextChange={code.change}
        onFulfill={code.submit}
      />
      {code.error ? (
        <AppText role="alert" font="base12PoppinsRegular" color={Colors.red600} align="center">
          {code.error}
        </AppText>
      ) : null}
      <ResendOtpButton ref={resendButton} label={resendLabel} loading={isBusy} onPress={onResend} />
      <AppText font="base12PoppinsRegular" color={Colors.black400} align="center">
        {limitsText}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { alignItems: 'center', gap: theme.space.medium },
});
