import { ApolloProvider } from '@apollo/client';
import type { ReactNode } from 'react';
import { LogBox } from 'react-native';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { GooGleMapsApiKey } from '@/config/constants';
import { DebugSettings } from '@/config/DebugSettings';
import { settings } from '@/config/settings';
import { AppProvider } from '@/core/branch/AppProvider';
import { restoreBranchId } from '@/core/branch/useBranchHandlerContext';
import { createClient } from '@/core/graphql/createClient';
import { DeeplinkContextProvider } from '@/features/links/DeeplinkContext';
import { launchScreen } from '@/platform/launchScreen';
import { PlacesClient } from '@/platform/places';
import { SafeArea } from '@/platform/SafeArea';
import { RootContainer2 } from './RootContainer';
import { buildStore } from './store/buildStore';

LogBox.ignoreAllLogs();

// The splash screen hides it again; the mock mode starts without that screen.
if (!DebugSettings.isMocking) launchScreen.hold();

const { store, persistor } = buildStore();
// Required on demand, so that a normal start evaluates none of the development tools.
const client: ReturnType<typeof createClient> = DebugSettings.isMocking
  ? require('@/dev/stories/mockClient').createMockClient()
  : createClient(store);

const { placesUrl, geocoderUrl } = settings.maps;
PlacesClient.initialize({ apiKey: GooGleMapsApiKey, placesUrl, geocoderUrl });

function WhenRestored({ children }: { children: ReactNode }) {
  if (!persistor) return children;
  // The gate also waits for the stored branch, which the start-up requests must carry.
  return (
    <PersistGate persistor={persistor} onBeforeLift={restoreBranchId}>
      {children}
    </PersistGate>
  );
}

function BackEnd({ children }: { children: ReactNode }) {
  return (
    <ApolloProvider client={client}>
      {DebugSettings.isMocking ? children : <DeeplinkContextProvider>{children}</DeeplinkContextProvider>}
    </ApolloProvider>
  );
}

export function App() {
  return (
    <SafeArea>
      <Provider store={store}>
        <WhenRestored>
          <BackEnd>
            <AppProvider>
              <RootContainer2 />
            </AppProvider>
          </BackEnd>
        </WhenRestored>
      </Provider>
    </SafeArea>
  );
}
