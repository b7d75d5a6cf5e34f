import { useEffect } from 'react';
import { Container } from '@/components/layout/Container';
import { PopupHost } from '@/components/overlays/PopupHost';
import { useSentryInstrumentation } from '@/core/reporting/useSentryInstrumentation';
import { useEnvironmentBoot } from '@/core/startup/environmentBoot';
import { useAppDispatch } from '@/core/store/hooks';
import { PersistSettings, startup } from '@/core/store/persistence';
import { useDeepLink } from '@/features/links/useDeepLink';
import { AppStatusBar } from './AppStatusBar';
import { CrashBoundary } from './CrashBoundary';
import { DevelopmentBadge } from './DevelopmentBadge';
import { ReduxNavigation2 } from './ReduxNavigation';
import { usePreloadedHome } from './routes/usePreloadedHome';
import { useInitialApiCall } from './useInitialApiCall';

export function RootContainer2() {
  const dispatch = useAppDispatch();
  useEnvironmentBoot();
  useDeepLink();
  useInitialApiCall();
  useSentryInstrumentation();
  usePreloadedHome();

  useEffect(() => {
    if (!PersistSettings.active) dispatch(startup());
  }, [dispatch]);

  return (
    <Container>
      {/* Below the hooks above, so that trying again does not reopen the link that led to the crash. */}
      <CrashBoundary>
        <ReduxNavigation2 />
        <PopupHost />
      </CrashBoundary>
      <AppStatusBar />
      <DevelopmentBadge />
    </Container>
  );
}
