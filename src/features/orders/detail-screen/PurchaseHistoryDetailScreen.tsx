import { StyleSheet } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { RetryView } from '@/components/feedback/RetryView';
import { BottomBar } from '@/components/layout/BottomBar';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { translate } from '@/i18n/translator';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { Metrics, useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { CancelOrderModal } from './CancelOrderModal';
import { canConfirmPayment } from './detailRules';
import { OrderSections } from './OrderSections';
import { OrderPlaceholders } from './placeholders';
import { usePurchaseDetailScreen } from './usePurchaseDetailScreen';

const PROGRESS_TOAST_MS = 20000;

/** Navigating here again reuses the screen, so each order has a page of its own. */
export function PurchaseHistoryDetailScreen() {
  const { id } = useRouteParams('PurchaseHistoryDetailScreen');
  return <OrderPage key={id} />;
}

function OrderPage() {
  const bottomPadding = useBottomPadding();
  const { order, isLoading, loadError, ...detail } = usePurchaseDetailScreen();
  const hasConfirmBar = order !== undefined && canConfirmPayment(order);

  return (
    <Container>
      <CustomHeader
        divider
        title={translate('purchase_history.title')}
        right={order ? 'download' : null}
        onPressRight={detail.downloadInvoice}
      />
      <ScrollArea
        refreshing={isLoading}
        onRefresh={detail.reload}
        style={styles.page}
        contentContainerStyle={[styles.sections, !hasConfirmBar && bottomPadding]}
      >
        {order && (
          <OrderSections
            order={order}
            isReloading={isLoading}
            isCancelling={detail.isCancelling}
            actions={detail.actions}
          />
        )}
        {!order && loadError && <RetryView message={loadError.message} onRetry={detail.reload} />}
        {!order && !loadError && <OrderPlaceholders />}
      </ScrollArea>
      {hasConfirmBar && (
        <BottomBar>
          <SkyButton onPress={detail.confirmPayment} style={styles.confirm}>
            {translate('confirm_payment.payment_confirm')}
          </SkyButton>
        </BottomBar>
      )}
      <CancelOrderModal {...detail.cancelSheet} />
      <AlertMessage ref={detail.progressToast} duration={PROGRESS_TOAST_MS} />
      <AlertMessage ref={detail.toast} />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.gray10 },
  sections: { gap: theme.space.small, paddingBottom: theme.space.small },
  confirm: { height: Metrics.button.height },
});
