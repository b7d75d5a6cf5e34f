/*
 * Mounts the application's navigator with all its stack screens and tabs, but with a placeholder
 * where each screen's content would be. The subject travels by context, and the placeholder whose
 * route name matches shows its children. State changes are dispatched to the store, so code that
 * looks up the route there follows the navigation.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useRoute } from '@react-navigation/native';
import { createContext, type ReactNode, useContext } from 'react';
import { STACK_SCREENS } from '@/app/routes/stackScreens';
import { useAppDispatch } from '@/core/store/hooks';
import { updateStateNavigation } from '@/core/store/nav';
import { AppNavigator, Stack } from '@/navigation/AppNavigator';
import { type RouteName, type StackRouteName, TAB_NAMES } from '@/navigation/routes';

interface Subject {
  routeName: RouteName;
  children: ReactNode;
}

const SubjectContext = createContext<Subject | null>(null);
const Tabs = createBottomTabNavigator();

/**
 * Compares route names only, not parameters. Without a provider the subject is null and nothing is
 * shown.
 */
function Slot() {
  const subject = useContext(SubjectContext);
  return useRoute().name === subject?.routeName ? subject.children : null;
}

/**
 * Lives at module level so that its identity is stable; a component made anew during a render
 * would remount its tabs.
 */
const TabBar = () => (
  <Tabs.Navigator tabBar={() => null} screenOptions={{ headerShown: false }}>
    {TAB_NAMES.map((name) => (
      <Tabs.Screen key={name} name={name} component={Slot} />
    ))}
  </Tabs.Navigator>
);

/** The real navigator with every route. One of them shows `children`; the others are blank. */
export function TestNavigator(subject: Subject) {
  const dispatch = useAppDispatch();
  return (
    <SubjectContext value={subject}>
      <AppNavigator
        initialRoute={['TabBarScreen']}
        screenOptions={{ headerShown: false }}
        onStateChange={(state) => dispatch(updateStateNavigation(state))}
      >
        {(Object.keys(STACK_SCREENS) as StackRouteName[]).map((name) => (
          <Stack.Screen key={name} name={name} component={name === 'TabBarScreen' ? TabBar : Slot} />
        ))}
      </AppNavigator>
    </SubjectContext>
  );
}
