/*
 * Shows the camera with a scan frame, or a request for the camera permission with a button to the
 * system's settings. useQrCodeScreen owns the permission and handles what is read, and the views
 * here only draw and pass events on. A code goes from QrScanner through onRead to read, which
 * opens the checkout with it.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { links } from '@/platform/links';
import { QrScanner } from '@/platform/QrScanner';
import { Colors } from '@/theme/Colors';
import { ImageSizes } from '@/theme/ImageSizes';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { useQrCodeScreen } from './useQrCodeScreen';

export function QrCodeScreen() {
  // cameraPermission is undefined until the system has answered, and the permission view stands
  // for that as well as for a refusal.
  const { cameraPermission, read } = useQrCodeScreen();
  return (
    <Container>
      <CustomHeader title={translate('qr_scanner.title_scan')} />
      {cameraPermission ? <CameraView onRead={read} /> : <PermissionView />}
    </Container>
  );
}

/**
 * The scanner fills the whole area below the note. The frame comes after it and so lies on top,
 * and it is only a picture: it does not limit where a code is read.
 */
function CameraView({ onRead }: { onRead: (text: string) => void }) {
  return (
    <>
      <AppText align="center" style={styles.note}>
        Arahkan kamera ke kode QR yang tersedia di cabang TorvakStore
      </AppText>
      <View style={styles.centred}>
        <QrScanner onRead={onRead} style={StyleSheet.absoluteFill} />
        <Picture source={Images.scanBorder} {...ImageSizes.scanBorder} style={styles.marker} />
      </View>
    </>
  );
}

/**
 * The button changes nothing here itself. When the user comes back from the settings, the hook
 * checks the permission again, and a grant swaps this view for the camera.
 */
function PermissionView() {
  return (
    <View style={styles.centred}>
      <AppText font="base13SemiBold" align="center" style={styles.reason}>
        {translate('qr_scanner.permission_needed')}
      </AppText>
      <TouchableOsResponsive role="button" onPress={() => void links.openAppSettings()} style={styles.button}>
        <Picture source={Images.whiteGear} size={16} />
        <AppText font="base13SemiBold" color={Colors.white}>
          {translate('qr_scanner.open_setting')}
        </AppText>
      </TouchableOsResponsive>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  note: { marginVertical: 34, marginHorizontal: 40 },
  marker: { top: -35 },
  reason: { marginHorizontal: 40 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 36,
    marginVertical: theme.space.xl,
    paddingHorizontal: theme.space.large,
    borderRadius: theme.radius.medium,
    backgroundColor: Colors.blue500,
  },
});
