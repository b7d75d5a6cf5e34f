/*
 * Renders an element or a hook inside the application's providers, on the route that a test names.
 * Both render functions get their wrapper from surroundings, which navigates first and then
 * returns the component that mounts the navigator. Store and client belong to the shared app, so
 * what a test has put into them beforehand is there for the subject.
 */
import { ApolloProvider } from '@apollo/client';
import { act, render, renderHook } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { PopupHost } from '@/components/overlays/PopupHost';
import { AppProvider } from '@/core/branch/AppProvider';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { navigator } from '@/navigation/navigator';
import type { Destination } from '@/navigation/routes';
import { SafeArea } from '@/platform/SafeArea';
import { TestNavigator } from './TestNavigator';
import { app } from './testApp';

export { app, signIn, until } from './testApp';

interface Options {
  /** Where the subject is shown, with that route's parameters: a tab, or a screen above the home tab. */
  route?: Destination;
}

/**
 * The whole destination goes to navigate, parameters included, while TestNavigator gets only the
 * name, to pick the placeholder that shows the children.
 */
function surroundings({ route = ['BERANDA'] }: Options) {
  // Waits until the navigator is ready.
  act(() => navigator.navigate(...route));

  // Made once for each render call, so a rerender meets the same component type and keeps the
  // subject's state.
  return ({ children }: { children: ReactNode }) => (
    <SafeArea>
      <Provider store={app.store}>
        <ApolloProvider client={app.client}>
          <AppProvider>
            <TestNavigator routeName={route[0]}>{children}</TestNavigator>
            <PopupHost />
          </AppProvider>
        </ApolloProvider>
      </Provider>
    </SafeArea>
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
