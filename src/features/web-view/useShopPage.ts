import { useRef, useState } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import { AppSettings } from '@/config/AppSettings';
import type { DeeplinkData } from '@/features/links/DeeplinkData';
import { jump } from '@/features/links/jump';
import { usePageTranslate } from '@/features/links/usePageTranslate';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import type { WebViewHandle, WebViewProps } from '@/platform/WebView.types';
import { isWebAddress } from '@/platform/webAddress';
import { openScript } from './pageScripts';
import { useReopening } from './useReopening';

/** A web view on the web shop whose links become screens. The screen decides which links, and `onTarget` what then. */
export function useShopPage(
  firstAddress: string | null | undefined,
  onTarget: (target: DeeplinkData) => void,
) {
  const navigation = useAppNavigation();
  const webView = useRef<WebViewHandle>(null);
  const alertRef = useRef<AlertDialogHandle>(null);
  const [address, setAddress] = useState(firstAddress ?? '');
  const [title, setTitle] = useState<string>();
  const [canGoBack, setCanGoBack] = useState(false);
  const [isLoading, setIsLoading] = useState(Boolean(firstAddress));
  const isFirstPagePending = useRef(true);
  // While lowered, the shop's next address loads in place. So must the first page and one that the customer goes back
  // to, but only iOS asks about these.
  const passFlag = useRef(device.os === 'android');
  const letPagePass = () => {
    passFlag.current = device.os === 'android';
  };
  const latestAddress = useRef(address);
  const { attempt, reports, failure } = useReopening(() => {
    letPagePass();
    setAddress(latestAddress.current);
  });

  /** The customer has pressed a link, and not gone back since. */
  const [isLinkWanted, setIsLinkWanted] = useState(false);
  const [translateLink, { isLoadingPageTranslate }] = usePageTranslate({
    onSuccess: (target) => isLinkWanted && onTarget(target),
    onGroupLink: onTarget,
    onError(_code, message) {
      // No page took the place of the link, which can be pressed again.
      passFlag.current = true;
      // A lost session has no message, but an alert of its own.
      if (!message || !isLinkWanted) return;
      // Behind the alert there would be an empty page.
      if (isFirstPagePending.current) reports.onError(message);
      else alertRef.current?.showAlert(message, 'error');
    },
  });

  const webViewProps = {
    ...reports,
    ref: webView,
    source: { uri: address },
    userAgent: AppSettings.userAgent,
    onNavigationStateChange(state) {
      if (state.title) setTitle(state.title);
      if (isWebAddress(state.url)) latestAddress.current = state.url;
      if (!state.loading) isFirstPagePending.current = false;
      setCanGoBack(state.canGoBack);
      setIsLoading(state.loading);
    },
    onLoadEnd: () => setIsLoading(false),
  } satisfies WebViewProps;

  return {
    webViewProps,
    attempt,
    failure,
    alertRef,
    title,
    canGoBack,
    isLoading,
    isTranslating: isLoadingPageTranslate && isLinkWanted,
    passFlag,
    translateLink(url: string) {
      // iOS reports no end for a load whose redirect was refused.
      setIsLoading(false);
      setIsLinkWanted(true);
      translateLink(url);
    },
    goBack() {
      setIsLinkWanted(false);
      letPagePass();
      webView.current?.goBack();
    },

    showInPlace(url: string) {
      // The customer may have moved on from that address, which an unchanged source would not load again.
      if (url !== address) setAddress(url);
      else if (isWebAddress(url)) webView.current?.injectJavaScript(openScript(url));
    },

    /** Hands an address to the system. A screen that was opened for that address has nothing to show, and closes. */
    openOutside(url: string) {
      void links.open(url);
      setIsLoading(false);
      if (url === firstAddress && isFirstPagePending.current) navigation.goBack();
    },

    /** A screen whose first page only led elsewhere makes way for the target. */
    openTarget(target: DeeplinkData) {
      if (isFirstPagePending.current) navigation.goBack();
      jump(navigation, target);
    },
  };
}
