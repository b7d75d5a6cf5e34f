/*
 * Lays out the payment step from what usePaymentScreen returns, and decides nothing itself. The
 * hook's flags and optional props choose which blocks appear in the scroll area, and each gap
 * becomes a failure notice below them. The pay bar stays outside the scroll area, so it remains in
 * view.
 */
import { StyleSheet } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { LoadingModal } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { LoadFailure } from '../LoadFailure';
import { CheckoutPaymentBottom } from './CheckoutPaymentBottom';
import { CheckoutPaymentDeposit, CheckoutPaymentDepositPlaceholder } from './CheckoutPaymentDeposit';
import { CheckoutPaymentDetail } from './CheckoutPaymentDetail';
import { CheckoutPaymentMethod } from './CheckoutPaymentMethod';
import { usePaymentScreen } from './usePaymentScreen';

export function CheckoutPaymentScreen() {
  // The dialog and toast refs in this result are attached below, so the hook can show messages
  // only while this screen is mounted. The deposit's placeholder and switch are tested separately;
  // keeping them from appearing together is up to the hook. Each gap's message is its React key,
  // so messages must differ.
  const payment = usePaymentScreen();
  return (
    <Container>
      <CustomHeader divider title={translate('navigation.payment_method')} />
      <ScrollArea style={styles.page} contentContainerStyle={styles.blocks}>
        {payment.showsDepositPlaceholder && <CheckoutPaymentDepositPlaceholder />}
        {payment.depositSwitch && <CheckoutPaymentDeposit {...payment.depositSwitch} />}
        {payment.showsMethod && <CheckoutPaymentMethod />}
        <CheckoutPaymentDetail {...payment.detail} />
        {payment.gaps.map((gap) => (
          <LoadFailure key={gap.message} {...gap} />
        ))}
      </ScrollArea>
      <CheckoutPaymentBottom {...payment.payBar} />
      <LoadingModal visible={payment.isOrdering} />
      <MessageDialog ref={payment.dialog} isForEveryScreen />
      <AlertMessage ref={payment.toast} />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.gray10 },
  blocks: { gap: 10 },
});
