import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { MessageDialog, type MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { RetryView } from '@/components/feedback/RetryView';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnMount } from '@/components/hooks/useOnMount';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { AppText } from '@/components/text/AppText';
import { useHistoryStatusOrder } from '@/features/orders/hooks/useHistoryStatusOrder';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { TimelineRow, TimelineRowPlaceholder } from './TimelineRow';

const PLACEHOLDERS = Array.from({ length: 10 }, (_, index) => index);

export function PurchaseHistoryDetailStatusScreen() {
  const bottomPadding = useBottomPadding();
  const { code = '' } = useRouteParams('PurchaseHistoryDetailStatusScreen');
  const navigation = useAppNavigation();
  const dialog = useRef<MessageDialogHandle>(null);
  const [getLog, { historyStatusOrder: log, isLoadingHistoryStatusOrder: isLoading, error }] =
    useHistoryStatusOrder({
      onError(_code, message) {
        // The log is asked for again when the customer comes back.
        if (!navigation.isFocused()) return;
        dialog.current?.showAlert({ message, positiveButton: { name: 'Ok', onClick: leaveWithoutLog } });
      },
    });
  // It may have loaded under the dialog.
  const leaveWithoutLog = useLatestCallback(() => log.length > 0 || navigation.goBack());
  useOnMount(() => getLog(code));

  const title = translate('history.order_status');
  return (
    <Container>
      <CustomHeader divider title={title} />
      <ScrollArea contentContainerStyle={[styles.timeline, bottomPadding]}>
        <AppText font="base14PoppinsSemiBold" style={styles.heading}>
          {title}
        </AppText>
        {log.map((entry, index) => (
          <TimelineRow
            key={entry.id}
            entry={entry}
            isActive={index === 0}
            isLast={index === log.length - 1}
          />
        ))}
        {error && log.length === 0 && <RetryView message={error.message} onRetry={() => getLog(code)} />}
        {isLoading && log.length === 0 && PLACEHOLDERS.map((key) => <TimelineRowPlaceholder key={key} />)}
      </ScrollArea>
      <MessageDialog ref={dialog} />
    </Container>
  );
}

const styles = StyleSheet.create({
  timeline: { padding: theme.space.large },
  heading: { marginBottom: theme.space.large },
});
