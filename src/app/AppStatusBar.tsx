import { StatusBar, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { useBarMetrics } from '@/theme/Metrics';

function statusBarColor(routeName?: string): string {
  switch (routeName) {
    case 'AKUN':
      return Colors.blue15;
    case 'ChooseBranchScreen':
      return Colors.blue300;
    default:
      return Colors.white;
  }
}

/** Android draws the screens under its status bar and ignores the bar's colour, so its ground is painted here. */
export function AppStatusBar() {
  const { navBarPaddingTop } = useBarMetrics();
  const routeName = useAppSelector(({ nav }) => getCurrentRouteFromState(nav)?.routeName);
  const isOnSplashPicture = device.os === 'ios' && routeName === 'MySplashScreen';
  return (
    <>
      <StatusBar barStyle={isOnSplashPicture ? 'light-content' : 'dark-content'} />
      {device.os === 'android' && (
        <View
          testID="viewStatusBar"
          style={[styles.ground, { height: navBarPaddingTop, backgroundColor: statusBarColor(routeName) }]}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0 },
});
