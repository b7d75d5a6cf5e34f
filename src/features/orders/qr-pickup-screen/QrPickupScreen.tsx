import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertMessage, type AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { QrCode } from '@/components/media/QrCode';
import { AppText } from '@/components/text/AppText';
import { useCopy } from '@/features/orders/hooks/useCopy';
import { PickupCodeLine } from '@/features/orders/views/PickupCodeLine';
import { PickupNotice } from '@/features/orders/views/PickupNotice';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { theme } from '@/theme/theme';

export function QrPickupScreen() {
  const { code = '' } = useRouteParams('QrPickupScreen');
  const toast = useRef<AlertMessageHandle>(null);
  const copy = useCopy(toast);
  return (
    <Container>
      <CustomHeader divider title="Kode Pickup" />
      <View style={styles.content}>
        <PickupNotice>
          <AppText font="base12Regular">Scan Kode QR ini untuk mengambil pesanan</AppText>
        </PickupNotice>
        <View style={styles.qr}>
          <QrCode value={code} size={235} />
        </View>
        <PickupCodeLine disableDebounce code={code} onCopy={copy} />
      </View>
      <AlertMessage ref={toast} />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', paddingHorizontal: 2 * theme.space.large },
  qr: { alignItems: 'center', marginTop: 40, marginBottom: theme.space.large },
});
