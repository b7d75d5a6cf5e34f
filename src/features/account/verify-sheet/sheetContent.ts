import { phoneEnding } from '@/features/account/masking';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';
import { VerifyBottomSheetState } from './VerifyBottomSheetState';

export function sheetContent(state: VerifyBottomSheetState, oldPhone: string, email: string) {
  const phone = phoneEnding(oldPhone);
  switch (state) {
    case VerifyBottomSheetState.VerifyOldPhone:
      return {
        picture: Images.verifyPhone,
        title: translate('verify_phone.old_phone_verification_title'),
        message: translate('verify_phone.old_phone_verification_message', { phone }),
        link: translate('verify_phone.my_phone_not_active'),
      };
    case VerifyBottomSheetState.VerifyPhone:
      return {
        picture: Images.verifyPhone,
        title: translate('verify_phone.phone_verification_title'),
        message: translate('verify_phone.phone_verification_message', { phone }),
        link: translate('verify_phone.change_phone_number'),
      };
    case VerifyBottomSheetState.VerifyEmail:
      return {
        picture: Images.verifyEmail,
        title: translate('verify_phone.email_verification_title'),
        message: translate('verify_phone.email_verification_message', { email }),
      };
    case VerifyBottomSheetState.RegisterPhone:
      return {
        picture: Images.registerPhone,
        title: translate('verify_phone.register_phone_title'),
        message: translate('verify_phone.register_phone_message'),
        link: translate('verify_phone.later'),
      };
  }
}
