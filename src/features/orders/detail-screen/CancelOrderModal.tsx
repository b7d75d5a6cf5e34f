/*
 * Asks the customer to confirm before an order is cancelled. The sheet holds no state: the parent
 * decides whether it is visible, and gets the two answers and the closing through separate
 * callbacks. Pressing yes does not hide it, so the cancel button can turn into a spinner while
 * isLoading is true.
 */
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { PurchaseDetailCancelOrder } from './PurchaseDetailCancelOrder';

interface Props {
  isVisible: boolean;
  isLoading: boolean;
  toggleVisibility: () => void;
  onPressNo: () => void;
  onPressYes: () => void;
}

export function CancelOrderModal({ isVisible, isLoading, toggleVisibility, onPressNo, onPressYes }: Props) {
  // Hidden means unmounted, so the sheet is mounted anew at every opening.
  if (!isVisible) return null;
  return (
    <BottomSheet title={translate('confirm_payment.cancel_button')} onClose={toggleVisibility}>
      <View style={styles.body}>
        <AppText>{translate('confirm_payment.cancel_text')}</AppText>
        <SkyButton onPress={onPressNo} style={styles.keep}>
          {translate('no')}
        </SkyButton>
        <PurchaseDetailCancelOrder disableDebounce isLoading={isLoading} onPress={onPressYes} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: theme.space.xxs, paddingHorizontal: theme.space.large },
  keep: { height: Metrics.button.height, marginTop: theme.space.large },
});
