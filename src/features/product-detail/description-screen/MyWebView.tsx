import { POST_HEIGHT_SCRIPT, viewportScript } from '@/features/web-view/pageScripts';
import { useContentHeight } from '@/features/web-view/useContentHeight';
import { WebView } from '@/platform/WebView';
import type { WebViewProps } from '@/platform/WebView.types';
import { Metrics } from '@/theme/Metrics';

// Measured more than once, as fonts settle, and after each picture, since a lazy one may come at any time.
const MEASURING_SCRIPT = `(function (measure) {
  [500, 1000, 1500, 2000].forEach(function (delay) { setTimeout(measure, delay); });
  document.addEventListener('load', measure, true);
  document.addEventListener('error', measure, true);
})(function () { ${POST_HEIGHT_SCRIPT} });
${viewportScript(1)}`;

interface Props extends WebViewProps {
  /** The height until the first measurement, and for good without `autoHeight`. */
  defaultHeight?: number;
  width?: number;
  autoHeight?: boolean;
}

/** A web view as high as its page, to stand inside a scrolling screen. */
export function MyWebView({
  defaultHeight,
  width = Metrics.screenWidth,
  autoHeight = true,
  style,
  ...props
}: Props) {
  const [measured, onMessage] = useContentHeight(defaultHeight || 100);
  return (
    <WebView
      injectedJavaScript={MEASURING_SCRIPT}
      scrollEnabled={false}
      onMessage={onMessage}
      {...props}
      style={[{ width }, style, { height: autoHeight ? measured : defaultHeight }]}
    />
  );
}
