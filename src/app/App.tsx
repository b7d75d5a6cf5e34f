import { ApolloProvider } from '@apollo/client';
import { MockedProvider } from '@apollo/client/testing';
import type { ReactNode } from 'react';
import { LogBox } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { GooGleMapsApiKey } from '@/config/constants';
import { DebugSettings } from '@/config/DebugSettings';
import { settings } from '@/config/settings';
import { AppProvider } from '@/core/branch/AppProvider';
import { createClient } from '@/core/graphql/createClient';
import { DeeplinkContextProvider } from '@/features/links/DeeplinkContext';
import { launchScreen } from '@/platform/launchScreen';
import { PlacesClient } from '@/platform/places';
import { useAppFonts } from '@/theme/useAppFonts';
import { RootContainer2 } from './RootContainer';
import { buildStore } from './store/buildStore';

LogBox.ignoreAllLogs();

// The splash screen hides it again; the mock mode starts without that screen.
if (!DebugSettings.isMocking) launchScreen.hold();

const { store, persistor } = buildStore();
const client = createClient(store);

const { placesUrl, geocoderUrl } = settings.maps;
PlacesClient.initialize({ apiKey: GooGleMapsApiKey, placesUrl, geocoderUrl });

function WhenRestored({ children }: { children: ReactNode }) {
  return persistor ? <PersistGate persistor={persistor}>{children}</PersistGate> : children;
}

function BackEnd({ children }: { children: ReactNode }) {
  if (DebugSettings.isMocking) {
    return (
      <MockedProvider mocks={[]} defaultOptions={{ watchQuery: { fetchPolicy: 'network-only' } }}>
        {children}
      </MockedProvider>
    );
  }
  return (
    <ApolloProvider client={client}>
      <DeeplinkContextProvider>{children}</DeeplinkContextProvider>
    </ApolloProvider>
  );
}

export function App() {
  const areFontsReady = useAppFonts();
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Provider store={store}>
        <WhenRestored>
          <BackEnd>
            <AppProvider>{areFontsReady && <RootContainer2 />}</AppProvider>
          </BackEnd>
        </WhenRestored>
      </Provider>
    </SafeAreaProvider>
  );
}
