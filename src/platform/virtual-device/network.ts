/** Makes the page's requests fail, as they do on a phone without a connection. */
export function cutNetworkWhile(isOffline: () => boolean) {
  const realFetch = window.fetch.bind(window);
  window.fetch = (input, init) =>
    isOffline() ? Promise.reject(new TypeError('Network request failed')) : realFetch(input, init);

  const realSend = XMLHttpRequest.prototype.send;
  XMLHttpRequest.prototype.send = function send(body) {
    if (isOffline()) setTimeout(() => this.dispatchEvent(new ProgressEvent('error')));
    else realSend.call(this, body);
  };
}
