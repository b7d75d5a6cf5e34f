/*
 * Draws the startup screen from what useSplashScreen returns and decides nothing itself. The
 * progress view and the sheet both derive from the same update state, so they can be on screen
 * together, as when the connection drops during a download. The toast ref must reach AlertMessage,
 * because the hook shows its message through it.
 */
import { StyleSheet } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { Container } from '@/components/layout/Container';
import { Picture } from '@/components/media/Picture';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { CodepushBottomSheet } from './CodepushBottomSheet';
import { UpdateProgressView } from './UpdateProgressView';
import { useSplashScreen } from './useSplashScreen';

export function MySplashScreen2() {
  const { update, sheet, isRestarting, toast, pressSheetButton } = useSplashScreen();
  return (
    <Container testID="viewSplash" style={styles.screen}>
      <Picture source={Images.splashImg} fit="cover" style={StyleSheet.absoluteFill} />
      <UpdateProgressView update={update} />
      {sheet && <CodepushBottomSheet type={sheet} loading={isRestarting} onPress={pressSheetButton} />}
      <AlertMessage ref={toast} />
    </Container>
  );
}

const styles = StyleSheet.create({ screen: { justifyContent: 'center', backgroundColor: Colors.blue130 } });
