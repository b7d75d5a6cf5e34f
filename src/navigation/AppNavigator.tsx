/*
 * Hosts the root stack in the navigation container and reports its state to the owner. `report`
 * reads the state through `navigationRef`, converts it with `toNavState` and passes it to
 * `onStateChange`. It runs when the container is ready, when the state changes, and when a
 * transition starts or ends.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ReactNode, useRef, useState } from 'react';
import type { NavState } from '@/core/store/nav';
import { Colors } from '@/theme/Colors';
import { allowFunctionParams } from './allowFunctionParams';
import { toNavState } from './mirror';
import { flushWaitingActions, navigationRef } from './navigator';
import type { Destination, RouteParams, StackRouteName } from './routes';
import { createRoute } from './stackRules';

// Runs at import, before the navigator can render.
allowFunctionParams();

export const Stack = createNativeStackNavigator<Pick<RouteParams, StackRouteName>>();

/**
 * Kept outside the component, so that the container gets the same object on each render.
 */
const THEME = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.white } };

interface Props {
  initialRoute: Destination;
  /** Hears the first state too. */
  onStateChange(state: NavState): void;
  screenOptions?: NativeStackNavigationOptions;
  /** The `Stack.Screen` elements. */
  children: ReactNode;
}

/** The navigation container with the root stack. */
export function AppNavigator({ initialRoute, onStateChange, screenOptions, children }: Props) {
  // Computed on the first render only; a later change of `initialRoute` has no effect.
  const [initialState] = useState(() => ({ routes: [createRoute(initialRoute[0], initialRoute[1])] }));
  // A ref, so that a change causes no render and `report` reads the current value.
  const isTransitioning = useRef(false);

  const report = () => {
    // Before the container is ready there is no state to read, and nothing is reported.
    const state = navigationRef.isReady() && navigationRef.getRootState();
    if (state) onStateChange(toNavState(state, isTransitioning.current));
  };
  const setTransitioning = (value: boolean) => {
    // Repeated events with the same value send no second report.
    if (isTransitioning.current === value) return;
    isTransitioning.current = value;
    report();
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={THEME}
      initialState={initialState}
      documentTitle={{ enabled: false }}
      onStateChange={report}
      onReady={() => {
        // Comes before the flush, so that the owner hears the initial state before the waiting
        // actions change it.
        report();
        flushWaitingActions();
      }}
    >
      <Stack.Navigator
        screenOptions={screenOptions}
        screenListeners={{
          transitionStart: () => setTransitioning(true),
          transitionEnd: () => setTransitioning(false),
        }}
      >
        {children}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
