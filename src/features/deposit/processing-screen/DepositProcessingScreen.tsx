import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { BottomBar } from '@/components/layout/BottomBar';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { IllustratedMessage } from '@/features/deposit/IllustratedMessage';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';
import { useDepositProcessing } from './useDepositProcessing';

const UNKNOWN = ['payment.unknown_title', 'payment.unknown_deposit'] as const;

const TEXTS = {
  withdrawal: {
    running: ['deposit.processing_withdraw_title', 'deposit.processing_withdraw_message'],
    failed: ['deposit.failed_withdraw_title', 'deposit.failed_withdraw_message'],
    unknown: UNKNOWN,
  },
  payment: {
    running: ['payment.processing_title_success', 'payment.processing_message_success'],
    failed: ['payment.processing_title_fail', 'payment.processing_message_fail'],
    unknown: UNKNOWN,
  },
} as const;

export function DepositProcessingScreen() {
  const { toast, dialog, isWithdrawal, progress, retry } = useDepositProcessing();
  const isRunning = progress === 'running';
  const [title, message] = TEXTS[isWithdrawal ? 'withdrawal' : 'payment'][progress];
  return (
    <Container>
      <CustomHeader left="none" title="" />
      <View style={styles.body}>
        <IllustratedMessage
          picture={progress === 'failed' ? Images.fail : Images.hours2}
          pictureTestID="imgProcessing"
          aboveTitle={isRunning && <LoadingIndicator testID="viewLoading" />}
          title={translate(title)}
          message={translate(message)}
        />
      </View>
      {!isRunning && (
        <BottomBar>
          <Button testID="btnRetry" text={translate('retry')} onPress={retry} />
        </BottomBar>
      )}
      <MessageDialog ref={dialog} isForEveryScreen />
      <AlertMessage ref={toast} />
    </Container>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, justifyContent: 'center' } });
