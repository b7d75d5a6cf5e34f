import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { Touchable } from '@/components/touchables/Touchable';
import { FeatureFlags } from '@/config/FeatureFlags';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  visible: boolean;
  onPress(): void;
  onPressResend(): void;
}

export const EmailVerification2 = memo(function EmailVerification2({
  visible,
  onPress,
  onPressResend,
}: Props) {
  if (!visible) return null;
  return (
    <Touchable accessible={false} onPress={onPress} style={styles.notice}>
      <View testID="viewContainer" style={styles.box}>
        <Picture source={Images.warning} size={24} />
        <AppText font="base12Regular" lineHeight={17} style={styles.text}>
          {translate('account_activation.email_verification_content')}
          {FeatureFlags.home_new ? ' ' : '\n'}
          <Span role="link" face="OpenSansBold" color={theme.colors.blue[500]} onPress={onPressResend}>
            {translate('account_activation.resend_Uppercase_first_word')}
          </Span>
        </AppText>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  notice: { marginTop: theme.space.medium, marginHorizontal: theme.space.large },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    padding: theme.space.medium,
    borderRadius: theme.radius.large,
    borderWidth: theme.borderWidths.small,
    borderColor: theme.colors.yellow[300],
    backgroundColor: theme.colors.yellow[200],
  },
  text: { flex: 1 },
});
