import { StyleSheet } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { CheckoutFinishBottom } from './CheckoutFinishBottom';
import { FinishSections } from './FinishSections';
import { FinishPlaceholders } from './placeholders';
import { useFinishScreen } from './useFinishScreen';

export function CheckoutFinishScreen() {
  const { order, isReloading, ...finish } = useFinishScreen();
  return (
    <Container>
      <CustomHeader divider title={translate('cart.finish_title')} />
      <ScrollArea
        refreshing={isReloading}
        onRefresh={finish.actions.reload}
        contentContainerStyle={styles.sections}
      >
        {finish.isFirstLoad ? (
          <FinishPlaceholders />
        ) : (
          <FinishSections
            code={finish.code}
            order={order}
            isReloading={isReloading}
            actions={finish.actions}
          />
        )}
        <CheckoutFinishBottom
          testID="viewFooter"
          order={order}
          onPressDetail={finish.showDetail}
          onPressHome={finish.goHome}
        />
      </ScrollArea>
      <AlertMessage ref={finish.toast} />
    </Container>
  );
}

const styles = StyleSheet.create({
  sections: { gap: theme.space.small, backgroundColor: Colors.gray10 },
});
