// Scripts for `injectedJavaScript`. Values enter them only as JSON.

/** The web view may inject a script before or after the page's load event. */
const whenLoaded = (statements: string) => `(function (run) {
  if (document.readyState === 'complete') run();
  else window.addEventListener('load', run);
})(function () { ${statements} });`;

const styling = (selector: string, style: Record<string, string>) =>
  `document.querySelectorAll(${JSON.stringify(selector)}).forEach(function (element) {
    Object.assign(element.style, ${JSON.stringify(style)});
  });`;

export const viewportScript = (maximumScale = 0.99) =>
  `document.head.appendChild(Object.assign(document.createElement('meta'), {
    name: 'viewport',
    content: 'width=device-width, initial-scale=1, maximum-scale=${maximumScale}, user-scalable=0',
  }));`;

export const scrollToScript = (id: string) =>
  whenLoaded(
    `var target = document.getElementById(${JSON.stringify(id)}); if (target) target.scrollIntoView();`,
  );

export const openScript = (url: string) => `location.href = ${JSON.stringify(url)};`;

/** Reports the page's height to `useContentHeight`. */
export const POST_HEIGHT_SCRIPT = whenLoaded(`
  var root = document.documentElement, body = document.body;
  var height = Math.max(root.clientHeight, root.scrollHeight, body.clientHeight, body.scrollHeight);
  window.ReactNativeWebView.postMessage(String(height));
`);

/** Lays the sliders of a campaign page into its flow, so that the measured height covers them. */
export const EVENT_PAGE_SCRIPT = [
  viewportScript(),
  styling('body', { overflowY: 'scroll', overflowX: 'hidden' }),
  styling('.bx-viewport', { overflowX: 'hidden', overflowY: 'visible' }),
  styling('.tt__section.tt__slider, .bx-pager.bx-default-pager', { position: 'relative' }),
  POST_HEIGHT_SCRIPT,
  viewportScript(1),
].join('\n');
