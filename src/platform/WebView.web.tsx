/*
 * Shows a page in an iframe, driven by a `FrameBrowser` that lives as long as the component. One
 * effect creates it and the next tells it what to load; the phase that it reports decides whether
 * the loading cover, the error cover or neither lies over the frame.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { createFrameBrowser, type FrameBrowser } from './virtual-device/frameBrowser';
import type { WebViewProps } from './WebView.types';

export function WebView(props: WebViewProps) {
  const {
    ref,
    source,
    style = styles.fill,
    testID = 'webView',
    scrollEnabled = true,
    renderLoading,
    renderError,
  } = props;
  // A caller may write `source` inline, which makes a new object at each draw. Taken apart into
  // strings, it loads again only when the text itself changes.
  const uri = 'uri' in source ? source.uri : undefined;
  const html = 'html' in source ? source.html : undefined;
  const isHtml = html !== undefined;

  const frame = useRef<HTMLIFrameElement>(null);
  const browser = useRef<FrameBrowser>(null);
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'failed'>('loading');
  // The browser is created once but asks for the props through this, so it meets the callbacks of
  // the latest draw and not those of the first.
  const currentProps = useEffectEvent(() => props);

  // Must stay above the effect that loads the source. Effects run in order, and otherwise the
  // first page would find no browser to open it.
  useEffect(() => {
    if (!frame.current) return;
    browser.current = createFrameBrowser(frame.current, { props: () => currentProps(), onPhase: setPhase });
    // Handed over without its object, so `close` cannot rely on `this`.
    return browser.current.close;
  }, []);

  useEffect(() => {
    if (html !== undefined) browser.current?.show(html);
    else if (uri) browser.current?.open(uri);
  }, [uri, html]);

  // The handle is set before the effects create the browser, and a call made in between does
  // nothing.
  useImperativeHandle(ref, () => ({
    goBack: () => browser.current?.goBack(),
    stopLoading: () => browser.current?.stop(),
    injectJavaScript: (script) => browser.current?.run(script),
  }));

  return (
    <View style={style}>
      <iframe
        ref={frame}
        title="Web view"
        data-testid={testID}
        // Without "allow-same-origin", the page gets an origin of its own.
        sandbox={isHtml ? 'allow-scripts' : undefined}
        allow="autoplay"
        scrolling={scrollEnabled ? undefined : 'no'}
        style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
      />
      {/* Also keeps a link from being pressed before the page can report it. */}
      {phase === 'loading' && <View style={styles.cover}>{renderLoading?.()}</View>}
      {phase === 'failed' && (
        <View style={[styles.cover, styles.error]}>{renderError?.() ?? <Text>Error loading page</Text>}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  error: { backgroundColor: 'white' },
});
