import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ColorStyle, InfoView } from '@/components/feedback/InfoView';
import { useDebounce } from '@/components/hooks/useDebounce';
import { Span } from '@/components/text/Span';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { DepositPinVerificationRequestBottomSheet } from './DepositPinVerificationRequestBottomSheet';

interface Props {
  /** True when the member has no PIN, false when it is blocked. */
  isSetup: boolean;
  email?: string;
  /** The member asks for a code. The set-up screen, which the caller opens, sends it. */
  onSendPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function DepositPinSetupView({ isSetup, email, onSendPress, style }: Props) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // A text link stays highlighted when a modal opens within its own press.
  const openSheet = useDebounce(() => setIsSheetOpen(true), 0);

  const message = (
    <>
      {translate(isSetup ? 'deposit_pin.setup_message' : 'deposit_pin.open_message')}
      <Span
        testID="btnPinSetup"
        role="link"
        face="OpenSansBold"
        color={Colors.blue500}
        onPress={() => openSheet()}
      >
        {translate(isSetup ? 'deposit_pin.setup_message_button' : 'deposit_pin.open_message_button')}
      </Span>
    </>
  );

  return (
    <View style={style}>
      <InfoView
        testID="viewDepositPinSetup"
        showInfoIcon
        disableFlex
        colorStyle={ColorStyle.RED}
        data={[{ message }]}
      />
      <DepositPinVerificationRequestBottomSheet
        testID="mdlDepositPinVerificationRequest"
        isVisible={isSheetOpen}
        email={email}
        onSendPress={onSendPress}
        onClosePress={() => setIsSheetOpen(false)}
      />
    </View>
  );
}
