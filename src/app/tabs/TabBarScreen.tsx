import {
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import type { ReactElement } from 'react';
import { useState } from 'react';
import { TAB_SCREENS } from '@/app/routes/tabScreens';
import { CrashBoundary } from '@/components/feedback/CrashBoundary';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { useFallbackGroup } from '@/features/startup/useFallbackGroup';
import { navigator } from '@/navigation/navigator';
import { type RouteParams, TAB_NAMES, type TabName } from '@/navigation/routes';
import { HeaderHome } from './HeaderHome';
import { TabBar } from './TabBar';

const Tabs = createBottomTabNavigator<Pick<RouteParams, TabName>>();

const NO_HEADER: BottomTabNavigationOptions = { headerShown: false };
// One element, so that a change of tab does not redraw it.
const homeHeader = <HeaderHome onPressSearch={() => navigator.navigate('SearchScreen')} />;
const HOME_HEADER: BottomTabNavigationOptions = { header: () => homeHeader };

const renderTabBar = ({ state }: BottomTabBarProps) => (
  <TabBar activeTab={TAB_NAMES[state.index]} homeParams={state.routes[0]?.params} />
);

/** Changes when a member leaves. Not when a guest signs in, whose cart tab waits to go on to the checkout. */
function useCustomerKey(): string {
  const isSignedIn = useAppSelector(LoginSelectors.isSignedIn);
  const [signOuts, setSignOuts] = useState(0);
  useFlagFell(isSignedIn, () => setSignOuts(signOuts + 1));
  return String(signOuts);
}

const guarded = ({ children }: { children: ReactElement }) => <CrashBoundary>{children}</CrashBoundary>;

export function TabBarScreen() {
  useFallbackGroup();
  const customerKey = useCustomerKey();
  return (
    <Tabs.Navigator backBehavior="initialRoute" tabBar={renderTabBar} screenLayout={guarded}>
      {TAB_NAMES.map((name) => (
        <Tabs.Screen
          key={name}
          name={name}
          // Visited tabs stay mounted, and only this one keeps a member's lists outside the store.
          navigationKey={name === 'KERANJANG' ? customerKey : undefined}
          getComponent={TAB_SCREENS[name]}
          options={name === 'BERANDA' ? HOME_HEADER : NO_HEADER}
        />
      ))}
    </Tabs.Navigator>
  );
}
