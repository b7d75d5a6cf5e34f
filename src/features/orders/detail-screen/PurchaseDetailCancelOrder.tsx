/*
 * The cancel button as a centred strip, which shows a spinner instead while the cancelling runs.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  isLoading: boolean;
  disableDebounce?: boolean;
  onPress: () => void;
}

/**
 * Props other than isLoading are spread onto the touchable, so a new one reaches it unless it is
 * taken out here.
 */
export function PurchaseDetailCancelOrder({ isLoading, ...touchable }: Props) {
  return (
    <View style={styles.strip}>
      {isLoading ? (
        <ActivityIndicator color={Colors.black300} />
      ) : (
        <TouchableOsResponsive {...touchable} role="button" hitSlop={theme.space.medium}>
          <AppText font="base14SemiBold" color={Colors.red50}>
            {translate('confirm_payment.cancel_button')}
          </AppText>
        </TouchableOsResponsive>
      )}
    </View>
  );
}

/**
 * The fixed height keeps the content below from moving when the spinner takes the button's place.
 */
const styles = StyleSheet.create({
  strip: { height: 50, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
});
