/*
 * Offers the two ways on from the login page before its form is shown: signing in or signing up.
 * It holds no state, and each press is handed straight to the caller. Both buttons share one
 * height from the metrics, so they stay equal when that value changes.
 */
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { translate } from '@/i18n/translator';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

interface Props {
  onSignIn: () => void;
  onSignUp: () => void;
}

export function LoginChoice({ onSignIn, onSignUp }: Props) {
  return (
    <View style={styles.choice}>
      <SkyButton testID="btnSignInView" style={styles.button} onPress={onSignIn}>
        {translate('navigation.masuk')}
      </SkyButton>
      <SkyButtonLight testID="btnSignUp" style={styles.button} onPress={onSignUp}>
        {translate('navigation.daftar')}
      </SkyButtonLight>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: theme.space.large, marginTop: theme.space.xxxxl * 2 },
  button: { height: Metrics.button.height },
});
