import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { NavState } from '@/core/store/nav';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { AppNavigator, Stack } from './AppNavigator';
import { navigator } from './navigator';
import { type Destination, type RouteName, TAB_NAMES } from './routes';
import { type AppNavigation, useAppNavigation } from './useAppNavigation';

const Tabs = createBottomTabNavigator();
/**
 * `TabBarScreen` is absent because `start` registers it separately, with the nested tabs as its
 * component.
 */
const STACKED = [
  'MySplashScreen',
  'OnboardingScreen',
  'LoginScreen',
  'RegisterScreen',
  'WebViewAuthScreen',
  'ConfirmPaymentScreen',
  'AddressScreen',
  'WebViewScreen',
] as const;

let mirror: NavState;
let mounts: RouteName[];
/**
 * Outlives the screens: an entry stays when its screen is removed, until a screen of that name
 * mounts again. Late calls from a removed screen are tested through this.
 */
const navigationOf = new Map<RouteName, AppNavigation>();

function Probe({ name }: { name: RouteName }) {
  const navigation = useAppNavigation();
  // Runs again if `navigation` changes, which would add a second entry to `mounts`. The tests that
  // compare `mounts` therefore also need that object to stay the same.
  useEffect(() => {
    mounts.push(name);
    navigationOf.set(name, navigation);
  }, [name, navigation]);
  return null;
}

const TabBar = () => (
  <Tabs.Navigator backBehavior="initialRoute">
    {TAB_NAMES.map((name) => (
      <Tabs.Screen key={name} name={name}>
        {() => <Probe name={name} />}
      </Tabs.Screen>
    ))}
  </Tabs.Navigator>
);

function start(initialRoute: 'MySplashScreen' | 'TabBarScreen') {
  // Emptied before rendering, so that the first screen's mount is counted.
  mounts = [];
  const keep = (state: NavState) => {
    mirror = state;
  };
  render(
    <AppNavigator initialRoute={[initialRoute]} onStateChange={keep}>
      <Stack.Screen name="TabBarScreen" component={TabBar} />
      {STACKED.map((name) => (
        <Stack.Screen key={name} name={name}>
          {() => <Probe name={name} />}
        </Stack.Screen>
      ))}
    </AppNavigator>,
  );
}

const stack = () => mirror.routes.map((route) => route.routeName);
/**
 * Looks at the bottom route, so it gives a tab only while `TabBarScreen` lies there.
 */
const activeTab = () => getCurrentRouteFromState(mirror.routes[0])?.key;
const page = (url: string) => ({ url, redirectUrl: 'torvak://' });

it('mirrors the first state, with the tabs nested on their route and keyed by name', () => {
  start('TabBarScreen');

  // Further fields may be present, but arrays must match in length: there is one route, with no
  // tab too many.
  expect(mirror).toMatchObject({
    index: 0,
    isTransitioning: false,
    routes: [
      { routeName: 'TabBarScreen', index: 0, routes: TAB_NAMES.map((key) => ({ key, routeName: key })) },
    ],
  });
});

it('goes back to a route that is in the stack and merges its parameters, while push always adds', () => {
  start('TabBarScreen');
  // `kept` is missing from the second call, so finding it afterwards proves a merge, while `url`
  // shows that newer values win.
  const first = { ...page('first'), kept: true };
  act(() => navigator.navigate('WebViewAuthScreen', first));
  act(() => navigator.navigate('LoginScreen'));
  act(() => navigator.navigate('WebViewAuthScreen', page('second')));

  expect(stack()).toEqual(['TabBarScreen', 'WebViewAuthScreen']);
  expect(mirror.routes[1]?.params).toMatchObject({ url: 'second', kept: true });

  act(() => navigator.push('WebViewAuthScreen', page('third')));
  expect(stack()).toEqual(['TabBarScreen', 'WebViewAuthScreen', 'WebViewAuthScreen']);
});

it('makes a buried screen that loads once anew, without its former parameters, but not for a double tap', () => {
  start('TabBarScreen');
  act(() => navigator.navigate('ConfirmPaymentScreen', { code: 'FIRST', createdAt: 1 }));
  act(() => navigator.push('LoginScreen'));
  // Forgets the mounts so far, so that only the rebuilt screen is counted.
  mounts = [];

  act(() => navigator.navigate('ConfirmPaymentScreen', { createdAt: 2 }));
  // The same call again plays the double tap. A second rebuild would show up as another entry in
  // `mounts`.
  act(() => navigator.navigate('ConfirmPaymentScreen', { createdAt: 2 }));

  expect(stack()).toEqual(['TabBarScreen', 'ConfirmPaymentScreen']);
  // Fails if the `code` of the first visit is still there.
  expect(mirror.routes[1]?.params).toEqual({ createdAt: 2 });
  expect(mounts).toEqual(['ConfirmPaymentScreen']);
});

it.each<Destination>([
  ['AddressScreen', { type: 'add' }],
  ['WebViewScreen', { url: 'help' }],
])('opens %s on top of a buried one, once for a double tap', (...screen) => {
  // `screen` holds the name and parameters of one row as a tuple, which is spread into `navigate`
  // unchanged.
  start('TabBarScreen');
  act(() => navigator.navigate(...screen));
  act(() => navigator.navigate('LoginScreen'));

  act(() => navigator.navigate(...screen));
  act(() => navigator.navigate(...screen));
  // The buried route stays below `LoginScreen`; of the last two calls only the first adds a route.
  expect(stack()).toEqual(['TabBarScreen', screen[0], 'LoginScreen', screen[0]]);
});

it('opens a tab by its bare name from any screen, keeps the order within a tick, and remounts nothing', () => {
  start('TabBarScreen');
  act(() => navigator.navigate('RegisterScreen'));
  // Called from a screen of the root stack, which has no tabs itself. The tab opens and
  // `RegisterScreen` leaves the stack.
  act(() => navigationOf.get('RegisterScreen')?.navigate('AKUN'));
  expect([stack(), activeTab()]).toEqual([['TabBarScreen'], 'AKUN']);

  // Both calls share one `act`. In the reverse order, opening the tab would take `LoginScreen` off
  // the stack again.
  act(() => {
    navigator.navigate('BERANDA');
    navigator.navigate('LoginScreen');
  });
  expect([stack(), activeTab()]).toEqual([['TabBarScreen', 'LoginScreen'], 'BERANDA']);
  // `BERANDA` is opened twice but listed once, as a visited tab stays mounted. Tabs that were not
  // visited do not appear.
  expect(mounts).toEqual(['BERANDA', 'RegisterScreen', 'AKUN', 'LoginScreen']);
});

it("removes the caller's route and all above it, and nothing once that route is gone", () => {
  start('TabBarScreen');
  act(() => navigator.navigate('WebViewAuthScreen', page('kept')));
  act(() => navigator.navigate('LoginScreen'));
  act(() => navigator.navigate('RegisterScreen'));

  // The first call removes `LoginScreen` with `RegisterScreen` above it. The second then comes
  // from a route that is gone, and must not take `WebViewAuthScreen` instead.
  act(() => {
    navigationOf.get('LoginScreen')?.goBack();
    navigationOf.get('RegisterScreen')?.goBack();
  });
  expect(stack()).toEqual(['TabBarScreen', 'WebViewAuthScreen']);
});

it('replaces a buried caller', () => {
  start('MySplashScreen');
  act(() => navigator.navigate('LoginScreen'));
  // The splash screen lies below `LoginScreen` here. Its replacement must take its place at the
  // bottom, not the place of the top route.
  act(() => navigationOf.get('MySplashScreen')?.replace('TabBarScreen'));

  expect(stack()).toEqual(['TabBarScreen', 'LoginScreen']);
});

it('holds actions until the container is ready, and never makes a second tab bar', () => {
  // No container is mounted yet, so both calls have to wait. They run in order once it is ready,
  // and the tab bar takes the place of the splash screen.
  navigator.navigate('KERANJANG');
  navigator.navigate('LoginScreen');
  start('MySplashScreen');
  expect(stack()).toEqual(['TabBarScreen', 'LoginScreen']);

  // The splash screen's own route has gone by now, so its late `replace` must change neither the
  // stack nor the active tab.
  act(() => navigationOf.get('MySplashScreen')?.replace('TabBarScreen'));
  expect([stack(), activeTab()]).toEqual([['TabBarScreen', 'LoginScreen'], 'KERANJANG']);
});

it.each(['before', 'after'])(
  'leaves no onboarding under tabs that a link opens %s the splash screen ends',
  (when) => {
    start('MySplashScreen');
    act(() => navigator.navigate('RegisterScreen'));
    const steps = [
      () => navigator.navigate('BERANDA'),
      () => navigationOf.get('MySplashScreen')?.replace('OnboardingScreen'),
    ];
    // Each step gets its own `act`, so the first has settled before the second. `reverse` changes
    // the array in place, which is harmless as each run builds its own.
    for (const step of when === 'before' ? steps : steps.reverse()) act(step);

    expect(stack()).toEqual(['TabBarScreen']);
  },
);
