/*
 * Composes the home screen: the scrolling feed, the dialogs and messages laid over it, and the
 * anniversary promotion. useBerandaScreen supplies the state and the dialogs' refs, which are
 * handed down from here. The feed and the promotion are siblings that meet only in the overlay
 * ref, through which list scrolls move the banner.
 */
import { memo, type RefObject, useRef } from 'react';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { Snackbar } from '@/components/dialogs/Snackbar';
import { UpdateModal } from '@/components/dialogs/UpdateModal';
import { CrashBoundary } from '@/components/feedback/CrashBoundary';
import { Container } from '@/components/layout/Container';
import { FeatureFlags } from '@/config/FeatureFlags';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Anniversary } from '../anniversary/Anniversary';
import type { OverlayHutTorvakHandle } from '../anniversary/OverlayHutTorvak';
import { useOverlayScroll } from '../anniversary/useOverlayScroll';
import type { HomeFeedProps } from '../HomeList';
import { OlderHomeFeed } from '../legacy/OlderHomeFeed';
import { VerifyPhoneReminder } from '../messages/VerifyPhoneReminder';
import { HomeFeed } from './HomeFeed';
import { useBerandaScreen } from './useBerandaScreen';

/**
 * Feed makes the scroll props itself from the overlay ref, so its caller passes the ref instead.
 */
interface FeedProps extends Omit<HomeFeedProps, 'scrollProps'> {
  overlay: RefObject<OverlayHutTorvakHandle | null>;
}

// Memoised: the screen around it is redrawn by every change of focus or of the cart.
const Feed = memo(function Feed({ overlay, ...props }: FeedProps) {
  // Both forms take the same props, so the flag alone decides which list is mounted.
  const Form = FeatureFlags.home_new ? HomeFeed : OlderHomeFeed;
  const scrollProps = useOverlayScroll(overlay);
  // A boundary of its own, so that the screen goes on opening links and notifications.
  return (
    <CrashBoundary>
      <Form {...props} scrollProps={scrollProps} />
    </CrashBoundary>
  );
});

export function BerandaScreen() {
  const home = useBerandaScreen();
  // Empty while no banner is mounted, so its users must allow for null. The ref object itself
  // stays the same between renders, which lets Feed's memo hold.
  const overlay = useRef<OverlayHutTorvakHandle>(null);

  return (
    <Container>
      <Feed actions={home.actions} isShowEmailVerification={home.isShowEmailVerification} overlay={overlay} />
      <AlertDialog ref={home.alert} isForEveryScreen />
      <AlertMessage ref={home.toast} addSafeArea={false} />
      <UpdateModal visible={home.showUpdate} onPressAction={home.openStore} />
      <Snackbar
        visible={home.isAccountActiveShown}
        message={translate('account_active')}
        backgroundColor={Colors.green50}
        top={0}
      />
      <Anniversary overlayRef={overlay} isFocused={home.isFocused} />
      <VerifyPhoneReminder isFocused={home.isFocused} onVerifySuccess={home.showPhoneVerified} />
    </Container>
  );
}
