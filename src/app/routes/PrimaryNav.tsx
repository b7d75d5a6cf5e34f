/*
 * Turns the loader table into one stack screen per route and hands them to the navigator with
 * shared options. Each screen takes its own options from optionsOf and its crash boundary from
 * guarded. Navigation state leaves through onStateChange, while the header shown after a crash
 * reads it back from the store, so the caller has to keep the store up to date.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { CrashBoundary } from '@/components/feedback/CrashBoundary';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { DebugSettings } from '@/config/DebugSettings';
import { useAppSelector } from '@/core/store/hooks';
import type { NavState } from '@/core/store/nav';
import { AppNavigator, Stack } from '@/navigation/AppNavigator';
import type { StackRouteName } from '@/navigation/routes';
import { device } from '@/platform/device';
import { STACK_SCREENS } from './stackScreens';

type Options = NativeStackNavigationOptions;

const UNANIMATED_API_LEVELS = [29, 30];
const UNANIMATED: Options = { animation: 'none' };
const STACK_HEADER: Options = { headerShown: true };

/**
 * Spreading false adds nothing, so on other API levels the animation stays at the navigator's
 * default.
 */
const SCREEN_OPTIONS: Options = {
  headerShown: false,
  ...(UNANIMATED_API_LEVELS.includes(device.apiLevel) && UNANIMATED),
};

const ROUTE_OPTIONS: Partial<Record<StackRouteName, Options>> = {
  TabBarScreen: { gestureEnabled: false },
  WebViewScreen: UNANIMATED,
  BadgeScreen: STACK_HEADER,
  BerandaScreen: STACK_HEADER,
  KeranjangScreen: STACK_HEADER,
  AkunSayaScreen: STACK_HEADER,
  LaunchScreen: STACK_HEADER,
  StorybookScreen: STACK_HEADER,
};

/**
 * The result replaces the route's table entry and is not merged with it: a BadgeScreen opened with
 * disableAnimation gets no animation, but no stack header either.
 */
function optionsOf({ route }: { route: { name: StackRouteName; params?: object } }): Options {
  const { name, params = {} } = route;
  // The empty default above matters here, because the in operator throws on undefined.
  if ('disableAnimation' in params && params.disableAnimation) return UNANIMATED;
  return ROUTE_OPTIONS[name] ?? {};
}

/** The tabs guard themselves one by one. Their navigator must not be mounted anew, or it would lose its state. */
function guarded({ route, children }: { route: { key: string; name: string }; children: ReactElement }) {
  if (route.name === 'TabBarScreen') return children;
  return <CrashBoundary header={<WayBack routeKey={route.key} />}>{children}</CrashBoundary>;
}

function WayBack({ routeKey }: { routeKey: string }) {
  // Compares keys, not names, since one route name can be in the stack more than once. The bottom
  // screen has nothing to go back to, so it gets no header.
  const isLowest = useAppSelector(({ nav }) => nav.routes[0]?.key === routeKey);
  return isLowest ? null : <CustomHeader />;
}

/**
 * Built once at module load, so the elements stay the same across renders. Passing getComponent
 * instead of component leaves each loader uncalled until its screen is needed.
 */
const SCREENS = (Object.keys(STACK_SCREENS) as StackRouteName[]).map((name) => (
  <Stack.Screen
    key={name}
    name={name}
    getComponent={STACK_SCREENS[name]}
    options={optionsOf}
    layout={guarded}
  />
));

export function PrimaryNav({ onStateChange }: { onStateChange(state: NavState): void }) {
  return (
    <AppNavigator
      initialRoute={DebugSettings.isMocking ? ['StorybookScreen'] : ['MySplashScreen']}
      screenOptions={SCREEN_OPTIONS}
      onStateChange={onStateChange}
    >
      {SCREENS}
    </AppNavigator>
  );
}
