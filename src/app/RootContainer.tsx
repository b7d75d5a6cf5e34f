/*
 * Composes the running app: start-up hooks first, then the navigator with its alerts and popups
 * inside a crash boundary. The hooks belong to this component and not to a child of the boundary,
 * so they stay mounted when a screen crashes and is tried again. React runs layout effects before
 * ordinary ones, which is what puts the identity set-up ahead of the other effects here.
 */
import { useEffect, useLayoutEffect } from 'react';
import { CrashBoundary } from '@/components/feedback/CrashBoundary';
import { Container } from '@/components/layout/Container';
import { PopupHost } from '@/components/overlays/PopupHost';
import { followTouch } from '@/components/touchables/secondTap';
import { AppSettings } from '@/config/AppSettings';
import { IdentitySetup } from '@/core/identity/IdentitySetup';
import { useSentryInstrumentation } from '@/core/reporting/useSentryInstrumentation';
import { useEnvironmentBoot } from '@/core/startup/environmentBoot';
import { useAppDispatch } from '@/core/store/hooks';
import { PersistSettings, startup } from '@/core/store/persistence';
import { useDeepLink } from '@/features/links/useDeepLink';
import { SessionExpiredAlert } from '@/features/member/SessionExpiredAlert';
import { SignInFinisher } from '@/features/member/SignInFinisher';
import { useDropForeignSession } from '@/features/member/useForceSignOut';
import { navigator } from '@/navigation/navigator';
import { AppStatusBar } from './AppStatusBar';
import { DevelopmentBadge } from './DevelopmentBadge';
import { ReduxNavigation2 } from './ReduxNavigation';
import { usePreloadedHome } from './routes/usePreloadedHome';
import { useInitialApiCall } from './useInitialApiCall';

export function RootContainer2() {
  const dispatch = useAppDispatch();
  useEnvironmentBoot();
  // A layout effect, so that the identity client is ready before any screen's effect calls it.
  useLayoutEffect(
    () => IdentitySetup.config(AppSettings.environments === 'production', navigator.navigate),
    [],
  );
  useDropForeignSession();
  useDeepLink();
  useInitialApiCall();
  useSentryInstrumentation();
  usePreloadedHome();

  // Dispatches startup once after the first mount, and only when persistence is inactive. Dropping
  // the condition would add a second trigger to runs that do persist.
  useEffect(() => {
    if (!PersistSettings.active) dispatch(startup());
  }, [dispatch]);

  // What stands outside the boundary, such as the status bar and the badge, stays on view when
  // something inside it crashes.
  return (
    <Container onTouchEnd={followTouch}>
      <SignInFinisher />
      {/* Below the hooks above, so that trying again does not reopen the link that led to the crash. */}
      <CrashBoundary>
        <ReduxNavigation2 />
        <SessionExpiredAlert />
        <PopupHost />
      </CrashBoundary>
      <AppStatusBar />
      <DevelopmentBadge />
    </Container>
  );
}
