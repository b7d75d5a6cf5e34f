/*
 * Sets a short question beside a link that leads to registration, centred on one row; the press
 * goes straight to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TextLink } from '@/features/account/TextLink';
import { translate } from '@/i18n/translator';

export function SignUpPrompt({ onSignUp }: { onSignUp: () => void }) {
  return (
    <View style={styles.prompt}>
      <AppText font="base13Regular">{translate('login.belum_ada_akun')}</AppText>
      <TextLink testID="btnSignUpSecondary" onPress={onSignUp}>
        {translate('login.daftar')}
      </TextLink>
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { flexDirection: 'row', justifyContent: 'center' },
});
