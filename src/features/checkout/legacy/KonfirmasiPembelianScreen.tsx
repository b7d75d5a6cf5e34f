/*
 * Shows a closing message with a picture and a button that leads home. It reads no route
 * parameters and loads nothing, so whoever opens it need not prepare anything. The header's close
 * button is left to CustomHeader, while the button below names its target route itself.
 */
import { StyleSheet, View } from 'react-native';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export function KonfirmasiPembelianScreen() {
  const navigation = useAppNavigation();
  return (
    <Container>
      <CustomHeader left="close" title={translate('request_confirm.confirm')} />
      <View style={styles.body}>
        <Picture source={Images.konfirmasiPembelian} width={155} height={140} />
        <AppText font="base14SemiBold" lineHeight={19} align="center" style={styles.message}>
          {translate('request_confirm.order_done')}
        </AppText>
        <SkyButtonLight onPress={() => navigation.navigate('BERANDA')} style={styles.button}>
          {translate('request_confirm.back_to_home')}
        </SkyButtonLight>
      </View>
    </Container>
  );
}

/**
 * The body centres its children, which would shrink the button to its text; alignSelf stretches it
 * back to the full width inside the padding. The picture, message and button are centred as one
 * column, the message's margins included.
 */
const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: theme.space.large },
  message: { marginTop: 40, marginBottom: 140 },
  button: { height: 36, alignSelf: 'stretch' },
});
