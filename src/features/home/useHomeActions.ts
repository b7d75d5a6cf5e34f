import { useMemo } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { CognitoVerifyActions } from '@/core/session/cognitoVerify';
import { useAppDispatch } from '@/core/store/hooks';
import { jump, jumpAppScreen } from '@/features/links/jump';
import { usePageTranslate } from '@/features/links/usePageTranslate';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { HomeLink } from './homeData';

export type HomeActions = ReturnType<typeof useHomeActions>;

/** Where the sections' taps lead. The record never changes, so the list's rows stay memoised. */
export function useHomeActions(onError: (message: string | undefined) => void) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const showError = useLatestCallback(onError);
  const [pageTranslate] = usePageTranslate({
    onSuccess: (target) => jump(navigation, target),
    onError: (_code, message) => message && showError(message),
  });

  return useMemo(() => {
    const onProductPress = (idSku: string) => navigation.push('ProductDetailScreen', { idSku });
    const onPressVerification = () => navigation.navigate('EmailVerificationScreen');
    return {
      showError,
      onProductPress,
      onJustArrivedPress(skuId: string) {
        AnalyticsEvents.productJustArrived();
        onProductPress(skuId);
      },
      onVideoPress: (id: string) => navigation.push('VideoShoppingScreen', { id }),
      onPressWithAppScreen: (item: HomeLink) => jumpAppScreen(navigation, item),
      onPressWithLink({ link }: { link?: string | null }) {
        if (link) pageTranslate(link);
      },
      onPressVerification,
      onPressResendEmail() {
        dispatch(CognitoVerifyActions.verifyRequest());
        onPressVerification();
      },
    };
  }, [navigation, dispatch, pageTranslate, showError]);
}
