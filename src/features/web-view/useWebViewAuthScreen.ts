/*
 * Shows a sign-in page in a web view until it heads for the redirect address. That address goes to
 * the system instead, the page is hidden and the visit counts as answered. Leaving before then
 * abandons the visit and cancels a sign-in that is still being fetched.
 */
import { useRef, useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { AppSettings } from '@/config/AppSettings';
import { identityClient } from '@/core/identity/identityClient';
import { CognitoSignInActions } from '@/core/session/cognitoSignIn';
import { store } from '@/core/store/storeHandle';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { links } from '@/platform/links';
import type { WebViewHandle, WebViewProps } from '@/platform/WebView.types';
import { classifyAddress } from './classifyAddress';
import { useReopening } from './useReopening';

export function useWebViewAuthScreen() {
  const { url: pageUrl, redirectUrl } = useRouteParams('WebViewAuthScreen');
  const webView = useRef<WebViewHandle>(null);
  const [title, setTitle] = useState<string>();
  const [isPageShown, setIsPageShown] = useState(true);
  // A ref, so that the cleanup made on mount reads the value at the time of leaving.
  const hasAnswered = useRef(false);
  const { attempt, reports, failure } = useReopening();

  // Covers every way of leaving, the swipe included. An answer that is on its way ends the sign-in by itself.
  useOnMount(() => () => {
    if (hasAnswered.current) return;
    identityClient.abandonVisit(pageUrl);
    if (store.getState().cognitoSignIn.isFetching) store.dispatch(CognitoSignInActions.signInSocialCancel());
  });

  function hidePage() {
    webView.current?.stopLoading();
    setIsPageShown(false);
  }

  const webViewProps = {
    ...reports,
    ref: webView,
    source: { uri: pageUrl },
    userAgent: AppSettings.userAgent,
    onShouldStartLoad(url) {
      const kind = classifyAddress(url, redirectUrl);
      if (kind !== 'redirect') return kind !== 'otherApp';
      // Set before the address is handed over, so that leaving from here on cancels nothing.
      hasAnswered.current = true;
      hidePage();
      // The system hands it back as a link, with which the identity client finishes the sign-in.
      void links.open(url);
      return false;
    },
    onNavigationStateChange(state) {
      if (state.title) setTitle(state.title);
      // Only hides the page; the answer is handed over in onShouldStartLoad.
      if (classifyAddress(state.url, redirectUrl) === 'redirect') hidePage();
    },
    // Stands after the spread and so replaces the onError of reports. An address whose scheme the
    // web view cannot load hides the page, without offering another try.
    onError(description) {
      if (description.includes('ERR_UNKNOWN_URL_SCHEME')) hidePage();
      else reports.onError(description);
    },
  } satisfies WebViewProps;

  return { title, isPageShown, attempt, failure, webViewProps };
}
