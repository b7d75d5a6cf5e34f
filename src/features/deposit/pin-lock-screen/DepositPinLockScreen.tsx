import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { IllustratedMessage } from '@/features/deposit/IllustratedMessage';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';
import { useDepositPinLock } from './useDepositPinLock';

export function DepositPinLockScreen() {
  const { isTooManyRequest, proceed } = useDepositPinLock();
  return (
    <Container>
      <CustomHeader title={translate('deposit_pin.setup_title')} />
      <View style={styles.body}>
        <IllustratedMessage
          picture={Images.depositLocked}
          title={translate('deposit_pin.lock')}
          message={translate(
            isTooManyRequest ? 'deposit_pin.lock_too_many_request_message' : 'deposit_pin.lock_message',
          )}
        />
      </View>
      <BottomBar>
        <Button
          testID="btnOpen"
          text={translate(isTooManyRequest ? 'deposit_pin.lock_back' : 'deposit_pin.open')}
          onPress={proceed}
        />
      </BottomBar>
    </Container>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, justifyContent: 'center' } });
