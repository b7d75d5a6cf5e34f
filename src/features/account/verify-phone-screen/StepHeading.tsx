import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { phoneEnding } from '@/features/account/masking';
import { translate } from '@/i18n/translator';
import { VerifyState } from '@/navigation/params/account';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  step: VerifyState;
  /** The texts wait for it. */
  member: { email: string; isPhoneVerified: boolean } | undefined;
  phoneNumber: string;
  isCodeSent: boolean;
}

function headingOf({ step, member, phoneNumber, isCodeSent }: Props) {
  const announcement = translate('deposit_pin.modal.verification_code_request_message_1');
  switch (step) {
    case VerifyState.InputPhoneNumber:
      return {
        title: translate(
          member?.isPhoneVerified ? 'verify_phone.input_new_phone_number' : 'verify_phone.input_phone_number',
        ),
        line: translate('verify_phone.input_phone_number_info'),
      };
    case VerifyState.VerifyEmailCode:
      return {
        picture: Images.validateEmailCode,
        title: translate('verify_phone.input_verification_email_title'),
        line: isCodeSent
          ? translate('verify_phone.input_verification_email_info', { email: member?.email })
          : `${announcement}${member?.email}`,
      };
    default:
      return {
        picture: Images.whatsappIcon,
        title: translate('verify_phone.input_otp_code_title'),
        line: isCodeSent
          ? translate('verify_phone.input_otp_code_info', { phone: phoneEnding(phoneNumber) })
          : `${announcement}**********${phoneEnding(phoneNumber)}`,
      };
  }
}

export function StepHeading(props: Props) {
  const { picture, title, line } = headingOf(props);
  return (
    <View style={styles.heading}>
      {picture ? <Picture source={picture} size={100} /> : null}
      {props.member && (
        <>
          <AppText font="base18PoppinsSemiBold" align="center">
            {title}
          </AppText>
          <AppText font="base12PoppinsRegular" color={Colors.black500} align="center" lineHeight={20}>
            {line}
          </AppText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: theme.space.small, marginBottom: theme.space.xxl },
});
