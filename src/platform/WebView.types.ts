import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewNavigation {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
}

export interface WebViewHandle {
  goBack(): void;
  stopLoading(): void;
  injectJavaScript(script: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Only an http or https `uri` is loaded. An `html` page has no access to the app's origin or storage. */
  source: { uri: string } | { html: string; baseUrl?: string };
  /** Without one, the view fills its parent. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  userAgent?: string;
  /** Runs in every page, possibly after its load event. A page answers with `window.ReactNativeWebView.postMessage`. */
  injectedJavaScript?: string;
  scrollEnabled?: boolean;
  /** For a player page: media starts by itself and stays inside the page, which does not bounce. */
  playsMediaInline?: boolean;
  /** Keeps what is typed into the page's forms out of Android's suggestions. */
  saveFormDataDisabled?: boolean;
  /** Covers the view until the first page has loaded. */
  renderLoading?(): ReactElement;
  renderError?(): ReactElement;
  /**
   * Decides on every address, of any scheme; by default only web addresses load. iOS also asks about the first
   * page, Android does not. The frames in a page load without asking.
   */
  onShouldStartLoad?(url: string): boolean;
  onNavigationStateChange?(navigation: WebViewNavigation): void;
  onLoadEnd?(): void;
  onMessage?(data: string): void;
  onError?(description: string): void;
}
