/*
 * Shows a divider with a caption and, below it, one round button for each sign-in provider it is
 * given. The caller decides which providers appear and in what order, and a press hands back the
 * provider itself.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { SocialProvider } from '@/core/identity/IdentityUser';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/**
 * A provider must have an entry here before it can be listed, as the buttons read its name and
 * picture without a check. The name is also part of the testID: Google gives 'btnSignInGoogle',
 * which tests look up, so renaming one breaks them.
 */
const BUTTONS = {
  [SocialProvider.Apple]: { name: 'Apple', picture: Images.appleCircle },
  [SocialProvider.Facebook]: { name: 'Facebook', picture: Images.facebookCircle },
  [SocialProvider.Google]: { name: 'Google', picture: Images.googleLogo },
};

interface Props {
  providers: SocialProvider[];
  onPress: (provider: SocialProvider) => void;
}

export function SocialMediaButton({ providers, onPress }: Props) {
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <View style={styles.rule} />
        <AppText font="base12Regular" color={theme.colors.font.tertiary}>
          {translate('onboard.option')}
        </AppText>
        <View style={styles.rule} />
      </View>
      <View style={styles.row}>
        {providers.map((provider) => (
          <TouchableImageView
            key={provider}
            testID={`btnSignIn${BUTTONS[provider].name}`}
            accessibilityLabel={`Masuk dengan ${BUTTONS[provider].name}`}
            source={BUTTONS[provider].picture}
            size={40}
            onPress={() => onPress(provider)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The two rules share the free width equally, which keeps the caption centred.
 */
const styles = StyleSheet.create({
  section: { gap: theme.space.large },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: theme.space.large },
  rule: { flex: 1, height: 1, backgroundColor: theme.colors.border.primary },
});
