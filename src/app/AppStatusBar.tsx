import { StatusBar, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import type { RouteName } from '@/navigation/routes';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { useBarMetrics } from '@/theme/Metrics';

/** For the screens without a header that stays in place: their content would slide behind the clock. */
const GROUNDS: Partial<Record<RouteName, string>> = {
  AKUN: Colors.blue15,
  LoginScreen: Colors.blue100v2,
  ChooseBranchScreen: Colors.blue300,
};

/** Both systems draw the screens under the status bar and ignore the bar's colour, so its ground is painted here. */
export function AppStatusBar() {
  const { navBarPaddingTop } = useBarMetrics();
  const routeName = useAppSelector(({ nav }) => getCurrentRouteFromState(nav)?.routeName);
  const isIos = device.os === 'ios';
  const ground = GROUNDS[routeName as RouteName] ?? (isIos ? undefined : Colors.white);
  return (
    <>
      <StatusBar barStyle={isIos && routeName === 'MySplashScreen' ? 'light-content' : 'dark-content'} />
      {ground && (
        <View
          testID="viewStatusBar"
          style={[styles.ground, { height: navBarPaddingTop, backgroundColor: ground }]}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0 },
});
