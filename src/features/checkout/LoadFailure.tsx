import { StyleSheet, View } from 'react-native';
import { RetryView } from '@/components/feedback/RetryView';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';

export const INSURANCE_UNKNOWN =
  'Biaya proteksi pengiriman gagal dimuat. Biaya ini belum termasuk dalam Total Bayar dan tetap dapat ditagihkan.';

interface Props {
  message?: string;
  onRetry: () => void;
}

/** The retry banner as a section of the checkout's pages. */
export function LoadFailure({ message, onRetry }: Props) {
  return (
    <View style={styles.block}>
      <RetryView message={message || translate('error.undefined')} onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: Colors.white },
});
