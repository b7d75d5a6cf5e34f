import {
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { TAB_SCREENS } from '@/app/routes/tabScreens';
import { useOnMount } from '@/components/hooks/useOnMount';
import { preloadIconFonts } from '@/components/media/Icon';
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

export function TabBarScreen() {
  useOnMount(preloadIconFonts);
  return (
    <Tabs.Navigator backBehavior="initialRoute" tabBar={renderTabBar}>
      {TAB_NAMES.map((name) => (
        <Tabs.Screen
          key={name}
          name={name}
          getComponent={TAB_SCREENS[name]}
          options={name === 'BERANDA' ? HOME_HEADER : NO_HEADER}
        />
      ))}
    </Tabs.Navigator>
  );
}
