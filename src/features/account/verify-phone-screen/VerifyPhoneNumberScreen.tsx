import { StyleSheet } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { LoadingFull } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { Content } from '@/components/layout/Content';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { VerifyBottomSheet } from '@/features/account/verify-sheet/VerifyBottomSheet';
import { VerifyBottomSheetState } from '@/features/account/verify-sheet/VerifyBottomSheetState';
import { VerifyState } from '@/navigation/params/account';
import { theme } from '@/theme/theme';
import { CodeEntry } from './CodeEntry';
import { NumberEntry } from './NumberEntry';
import { StepHeading } from './StepHeading';
import { useVerifyPhoneNumberScreen } from './useVerifyPhoneNumberScreen';

export function VerifyPhoneNumberScreen() {
  const screen = useVerifyPhoneNumberScreen();
  return (
    <Container>
      <CustomHeader left="close" />
      <Content contentContainerStyle={styles.body}>
        <StepHeading
          step={screen.step}
          member={screen.member}
          phoneNumber={screen.phoneNumber}
          isCodeSent={screen.isCodeSent}
        />
        {screen.step === VerifyState.InputPhoneNumber ? (
          <NumberEntry number={screen.number} />
        ) : (
          <CodeEntry
            code={screen.code}
            limitsText={screen.limitsText}
            isBusy={screen.isBusy}
            resendButton={screen.resendButton}
            onResend={screen.resend}
          />
        )}
      </Content>
      <VerifyBottomSheet
        ref={screen.sheetRef}
        state={VerifyBottomSheetState.VerifyPhone}
        oldPhone={screen.number.value}
        onPressPositive={screen.confirmNumber}
        onPressNegative={screen.closeSheet}
      />
      <LoadingFull isVisible={screen.isBusy} />
      <AlertMessage ref={screen.toastRef} />
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { padding: theme.space.large },
});
