import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './WebView.types';
import { isWebAddress } from './webAddress';

const BLANK = 'about:blank';
// The SDK would hand an address outside this list to the system without asking.
const EVERY_ORIGIN = ['*'];

// A captcha or a map starts with an empty frame, which its script then fills.
const mayFillFrame = (url: string) => isWebAddress(url) || url === BLANK || url === 'about:srcdoc';

export function WebView({
  ref,
  source,
  style = styles.fill,
  injectedJavaScript,
  scrollEnabled = true,
  playsMediaInline = false,
  renderLoading,
  onShouldStartLoad = (url) => isWebAddress(url) || url === BLANK,
  onMessage,
  onError,
  ...props
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  // iOS warns unless a script ends in a plain value.
  const run = (script: string) => view.current?.injectJavaScript(`${script}\n;true;`);

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    stopLoading: () => view.current?.stopLoading(),
    injectJavaScript: run,
  }));

  const isHtml = 'html' in source;
  // iOS asks about an HTML text too, under its base address.
  const isOwnHtml = (url: string) => isHtml && (url === BLANK || url.replace(/\/$/, '') === source.baseUrl);

  return (
    <View style={style}>
      <NativeWebView
        {...props}
        ref={view}
        source={isHtml || isWebAddress(source.uri) ? source : { uri: BLANK }}
        originWhitelist={EVERY_ORIGIN}
        javaScriptEnabled
        domStorageEnabled
        // Android would tell every page the position without asking, once the app itself may know it.
        geolocationEnabled={false}
        injectedJavaScript={injectedJavaScript && `${injectedJavaScript}\n;true;`}
        scalesPageToFit={!isHtml}
        scrollEnabled={scrollEnabled}
        showsVerticalScrollIndicator={scrollEnabled}
        showsHorizontalScrollIndicator={scrollEnabled}
        bounces={!playsMediaInline}
        allowsInlineMediaPlayback={playsMediaInline}
        mediaPlaybackRequiresUserAction={!playsMediaInline}
        allowsFullscreenVideo={!playsMediaInline}
        startInLoadingState={renderLoading !== undefined}
        renderLoading={renderLoading && (() => <View style={styles.cover}>{renderLoading()}</View>)}
        onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
          // Android leaves `isTopFrame` out, despite its type.
          isTopFrame === false ? mayFillFrame(url) : isOwnHtml(url) || onShouldStartLoad(url)
        }
        onOpenWindow={({ nativeEvent: { targetUrl } }) => {
          // A link to a new window is followed in this one, where it meets the decision like any other.
          if (isWebAddress(targetUrl)) run(`location.href = ${JSON.stringify(targetUrl)}`);
          else onShouldStartLoad(targetUrl);
        }}
        // Without a handler, iOS runs no injected script.
        onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
        onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
