import { StyleSheet, View } from 'react-native';
import { ErrorView } from '@/components/feedback/ErrorView';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { theme } from '@/theme/theme';

export const INSURANCE_UNKNOWN =
  'Biaya proteksi pengiriman gagal dimuat. Biaya ini belum termasuk dalam Total Bayar dan tetap dapat ditagihkan.';

interface Props {
  message?: string;
  onRetry: () => void;
}

/** Stands where something that could not be loaded would be. */
export function LoadFailure({ message, onRetry }: Props) {
  return (
    <View style={styles.block}>
      <ErrorView
        message={message || translate('error.undefined')}
        rightText={translate('try_again')}
        rightAction={onRetry}
        rightTextStyle={styles.retry}
        disableFlex
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: theme.space.large, backgroundColor: Colors.white },
  retry: { ...Fonts.style.base12SemiBold, color: Colors.blue500 },
});
