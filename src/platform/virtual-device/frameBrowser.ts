import { device } from '../device';
import type { WebViewProps } from '../WebView.types';
import { isWebAddress } from '../webAddress';
import { virtualDevice } from './virtualDevice';

/** Runs inside the page. It reports messages and links to the app, and runs the app's scripts. */
const BRIDGE = `(() => {
  const send = (kind, text) => parent.postMessage({ kind, text: String(text) }, '*');
  window.ReactNativeWebView = { postMessage: (data) => send('message', data) };
  addEventListener('message', ({ source, data }) => {
    if (source === parent && data.kind === 'script') try { (0, eval)(data.text); } catch {}
  });
  addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    const target = link.getAttribute('href');
    if (target.startsWith('#')) document.getElementById(target.slice(1))?.scrollIntoView();
    else send('link', link.href);
  });
})();`;

const BLANK = 'about:blank';

interface Host {
  props(): WebViewProps;
  onPhase(phase: 'loading' | 'loaded' | 'failed'): void;
}

/** Makes a frame behave like a phone's web view. Pages of other origins load, but cannot be looked into. */
export function createFrameBrowser(frame: HTMLIFrameElement, { props, onPhase }: Host) {
  // The frame's own history is joined with the tab's, so going back in it could leave the app.
  const history: string[] = [];
  let requested: string | null = null;

  const allows = (url: string) => props().onShouldStartLoad?.(url) ?? true;
  const run = (text: string) => frame.contentWindow?.postMessage({ kind: 'script', text }, '*');

  function report(url: string, loading: boolean) {
    const title = loading ? '' : (frame.contentDocument?.title ?? '');
    props().onNavigationStateChange?.({ url, title, loading, canGoBack: history.length > 1 });
  }

  function begin(url: string) {
    requested = url;
    onPhase('loading');
    report(url, true);
  }

  function load(url: string) {
    begin(url);
    if (isWebAddress(url) && virtualDevice.options.online && navigator.onLine) {
      // A change of the fragment alone would fire no load event.
      const isSamePage = frame.contentDocument?.URL.split('#')[0] === url.split('#')[0];
      frame.contentWindow?.location.replace(url);
      if (isSamePage && url.includes('#')) frame.contentWindow?.location.reload();
      return;
    }
    requested = null;
    onPhase('failed');
    props().onError?.(isWebAddress(url) ? 'net::ERR_INTERNET_DISCONNECTED' : 'net::ERR_UNKNOWN_URL_SCHEME');
    props().onLoadEnd?.();
  }

  function handleLoad() {
    const page = frame.contentDocument;
    const url = page?.URL ?? requested ?? history.at(-1) ?? BLANK;
    if (page?.URL === BLANK) return;
    // A redirect or a posted form shows only now, when it has already happened.
    const wasDecided = requested !== null && isWebAddress(requested) && new URL(requested).href === url;
    if (page && !wasDecided && !allows(url)) frame.contentWindow?.location.replace(history.at(-1) ?? BLANK);
    else if (history.at(-1) !== url) history.push(url);
    requested = history.at(-1) ?? null;

    page?.head.append(Object.assign(page.createElement('script'), { textContent: BRIDGE }));
    run(props().injectedJavaScript ?? '');
    onPhase('loaded');
    props().onLoadEnd?.();
    report(url, false);
  }

  function handleMessage({ source, data }: MessageEvent) {
    if (source !== frame.contentWindow || typeof data?.text !== 'string') return;
    if (data.kind === 'message') props().onMessage?.(data.text);
    if (data.kind === 'link' && allows(data.text)) load(data.text);
  }

  frame.addEventListener('load', handleLoad);
  window.addEventListener('message', handleMessage);

  return {
    open(url: string) {
      if (device.os === 'android' || allows(url)) load(url);
    },
    show(html: string) {
      begin(BLANK);
      frame.srcdoc = `<script>${BRIDGE}</script>${html}`;
    },
    goBack() {
      const previous = history.at(-2);
      if (!previous) return;
      history.pop();
      load(previous);
    },
    stop: () => run('window.stop()'),
    run,
    close() {
      frame.removeEventListener('load', handleLoad);
      window.removeEventListener('message', handleMessage);
    },
  };
}

export type FrameBrowser = ReturnType<typeof createFrameBrowser>;
