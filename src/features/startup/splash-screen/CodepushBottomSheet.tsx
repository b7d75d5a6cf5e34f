/*
 * Tells the user how an update attempt ended and offers one button to act on it. The caller's type
 * picks a row of CONTENTS, whose picture and translation keys fill the sheet. No state is held
 * here: the meaning of a press, and whether the button shows as loading, come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Picture } from '@/components/media/Picture';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { CodepushType } from './updateRules';

/**
 * Keyed by the enum's values, so a new CodepushType needs a row here as well: the lookup in the
 * component has no fallback. The texts are translation keys, resolved at render time.
 */
const CONTENTS = {
  [CodepushType.NO_INTERNET]: {
    picture: Images.noInternet,
    title: 'codepush.no_internet_title',
    message: 'codepush.no_internet_message',
    button: 'try_again',
  },
  [CodepushType.FAILED_INSTALL]: {
    picture: Images.failedInstallCodepush,
    title: 'codepush.failed_install_title',
    message: 'codepush.failed_install_message',
    button: 'ok',
  },
  [CodepushType.SUCCESS]: {
    picture: Images.updateApps,
    title: 'codepush.success_install_title',
    message: 'codepush.success_install_message',
    button: 'ok',
  },
} as const;

interface Props {
  type: CodepushType;
  loading?: boolean;
  onPress(): void;
}

export function CodepushBottomSheet({ type, loading, onPress }: Props) {
  // For NO_INTERNET this gives the noInternet picture and a button labelled from 'try_again'; the
  // other two types are both labelled from 'ok'.
  const { picture, title, message, button } = CONTENTS[type];
  return (
    <BottomSheet hideHeader useView disableBackdropPress>
      <View style={styles.content}>
        <Picture source={picture} size={140} />
        <AppText font="base16SemiBold" color={Colors.black900} align="center">
          {translate(title)}
        </AppText>
        <AppText font="base12Regular" color={Colors.gray75} align="center">
          {translate(message)}
        </AppText>
      </View>
      <Button
        testID="btnUpdate"
        text={translate(button)}
        loading={loading}
        onPress={onPress}
        style={styles.button}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: theme.space.small, padding: theme.space.xxl },
  button: { marginHorizontal: theme.space.large, marginBottom: theme.space.small },
});
