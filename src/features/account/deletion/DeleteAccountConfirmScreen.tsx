import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ButtonText } from '@/components/buttons/ButtonText';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { useDeleteAccountConfirmScreen } from './useDeleteAccountConfirmScreen';

type Screen = ReturnType<typeof useDeleteAccountConfirmScreen>;

export function DeleteAccountConfirmScreen() {
  const screen = useDeleteAccountConfirmScreen();
  return (
    <Container>
      <CustomHeader title={translate('delete_user.title')} />
      <Body screen={screen} />
      <MessageDialog ref={screen.dialogRef} isForEveryScreen />
    </Container>
  );
}

function Body({ screen }: { screen: Screen }) {
  if (screen.isValidating) {
    return (
      <ShimmerPlaceholder style={styles.body}>
        <ShimmerView width={100} height={100} radius={50} style={styles.centred} />
        <ShimmerView height={20} />
        <ShimmerView width="60%" height={20} style={styles.centred} />
        <ShimmerView height={45} />
      </ShimmerPlaceholder>
    );
  }

  if (screen.linkError) {
    return (
      <View style={styles.body}>
        <Picture source={Images.emptySearchColor} size={100} style={styles.centred} />
        <AppText font="base18PoppinsSemiBold" align="center">
          {translate('delete_user.error_title')}
        </AppText>
        <AppText align="center" lineHeight={22}>
          {screen.linkError}
        </AppText>
        <Button text={translate('back')} onPress={screen.goHome} />
      </View>
    );
  }

  return (
    <View style={styles.body}>
      <Picture source={Images.deleteAccount} size={100} style={styles.centred} />
      <AppText font="base16Regular" align="center" lineHeight={24}>
        Apakah anda yakin ingin <Span face="OpenSansBold">menghapus akun</Span> torvakstore secara permanen?
      </AppText>
      {/* A deletion that is under way can no longer be called off. */}
      <Button text={translate('no')} disabled={screen.isDeleting} onPress={screen.cancel} />
      <ButtonText
        text={translate('delete_user.yes')}
        secondaryColor={Colors.red600}
        loading={screen.isDeleting}
        onPress={screen.deleteAccount}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: {
    flex: 1,
    justifyContent: 'center',
    gap: theme.space.large,
    paddingHorizontal: theme.space.xxl,
    paddingBottom: 150,
  },
  centred: { alignSelf: 'center' },
});
