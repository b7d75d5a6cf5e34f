import { useRef, useState } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import { AppSettings } from '@/config/AppSettings';
import { useOnReturn } from '@/core/view-model/useOnReturn';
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
  const refusedAddress = useRef<string>(undefined);
  /** The customer has pressed a link, and not gone back since. */
  const [isLinkWanted, setIsLinkWanted] = useState(false);
  // While lowered, the shop's next address loads in place. So must the first page and one that the customer goes back
  // to, but only iOS asks about these.
  const passFlag = useRef(device.os === 'android');
  const letPagePass = () => {
    setIsLinkWanted(false);
    passFlag.current = device.os === 'android';
  };
  const latestAddress = useRef(address);
  const { attempt, reports, setProblem, failure, reopen } = useReopening(() => {
    letPagePass();
    isFirstPagePending.current = true;
    setAddress(latestAddress.current);
    // The new web view has no history, and Android's says nothing of itself before the page has answered.
    setCanGoBack(false);
    setIsLoading(true);
  });

  const [translateLink, { isLoadingPageTranslate }] = usePageTranslate({
    onSuccess: (target) => isLinkWanted && onTarget(target),
    onGroupLink: onTarget,
    onError(_code, message) {
      // No page took the place of the link, which can be pressed again.
      passFlag.current = true;
      // A lost session has no message, but an alert of its own.
      if (!message || !isLinkWanted) return;
      // Behind the alert there would be an empty page.
      if (isFirstPagePending.current) setProblem(message);
      else alertRef.current?.showAlert(message, 'error');
    },
  });
  // An answer that came while another screen was in front has opened nothing, and there may be no page behind it.
  function catchUp() {
    passFlag.current = true;
    if (isFirstPagePending.current) reopen();
  }
  const isAnswered = isLinkWanted && !isLoadingPageTranslate && !failure;
  useOnReturn(isAnswered ? catchUp : undefined);

  const webViewProps = {
    ...reports,
    ref: webView,
    source: { uri: address },
    userAgent: AppSettings.userAgent,
    onNavigationStateChange(state) {
      // Android reports an end, without a start, also for a load that was refused.
      const isRefused = !state.loading && state.url === refusedAddress.current;
      refusedAddress.current = undefined;
      if (isRefused) return;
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
      refusedAddress.current = url;
      translateLink(url);
    },
    goBack() {
      letPagePass();
      setProblem(undefined);
      webView.current?.goBack();
    },

    showInPlace(url: string) {
      setIsLinkWanted(false);
      // A first page that has only led here leaves nothing to look at meanwhile.
      setIsLoading(isFirstPagePending.current);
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
      passFlag.current = true;
      if (isFirstPagePending.current) navigation.goBack();
      jump(navigation, target);
    },
  };
}
