import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { BottomBar } from '@/components/layout/BottomBar';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { IllustratedMessage } from '@/features/deposit/IllustratedMessage';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';
import { useDepositProcessing } from './useDepositProcessing';

const TEXTS = {
  withdrawal: {
    running: ['deposit.processing_withdraw_title', 'deposit.processing_withdraw_message'],
    failed: ['deposit.failed_withdraw_title', 'deposit.failed_withdraw_message'],
  },
  payment: {
    running: ['payment.processing_title_success', 'payment.processing_message_success'],
    failed: ['payment.processing_title_fail', 'payment.processing_message_fail'],
  },
} as const;

export function DepositProcessingScreen() {
  const { toast, isWithdrawal, isRunning, retry } = useDepositProcessing();
  const [title, message] = TEXTS[isWithdrawal ? 'withdrawal' : 'payment'][isRunning ? 'running' : 'failed'];
  return (
    <Container>
      <CustomHeader left="none" title="" />
      <View style={styles.body}>
        <IllustratedMessage
          picture={isRunning ? Images.hours2 : Images.fail}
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
      <AlertMessage ref={toast} />
    </Container>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, justifyContent: 'center' } });
