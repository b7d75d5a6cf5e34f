import { ApolloProvider } from '@apollo/client';
import { configure, render, renderHook } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AppProvider } from '@/core/branch/AppProvider';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { navigator } from '@/navigation/navigator';
import type { Destination } from '@/navigation/routes';
import { TestNavigator } from './TestNavigator';
import { app } from './testApp';

export { app, signIn, until } from './testApp';

// The default of one second is too short for a round trip to the sandbox on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

interface Options {
  /** Where the subject is shown, with that route's parameters: a tab, or a screen above the home tab. */
  route?: Destination;
}

function surroundings({ route = ['BERANDA'] }: Options) {
  // Waits until the navigator is ready.
  navigator.navigate(...route);

  return ({ children }: { children: ReactNode }) => (
    <SafeAreaProvider initialMetrics={PHONE}>
      <Provider store={app.store}>
        <ApolloProvider client={app.client}>
          <AppProvider>
            <TestNavigator routeName={route[0]}>{children}</TestNavigator>
          </AppProvider>
        </ApolloProvider>
      </Provider>
    </SafeAreaProvider>
  );
}

export const renderWithApp = (element: ReactElement, options: Options = {}) =>
  render(element, { wrapper: surroundings(options) });

export const renderHookWithApp = <Result, Props>(
  hook: (props: Props) => Result,
  { initialProps, ...options }: Options & { initialProps?: Props } = {},
) => renderHook(hook, { initialProps, wrapper: surroundings(options) });

/** The route on top, with its `routeName` and `params`. */
export const currentRoute = () => getCurrentRouteFromState(app.state.nav);
