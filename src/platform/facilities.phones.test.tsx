/*
 * Runs the platform facilities against a simulated phone: tests set a condition or failure on
 * `phone`, call the facility or mount what uses it, and read from `phone.records` what reached the
 * native side. Expectations that differ between the systems branch on `device.os`, so the same
 * tests hold for both.
 */
import { phone } from '@test/sdk/phone';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { useKeyboardHeight } from '@/components/hooks/useKeyboardHeight';
import { usePushNotification } from '@/features/home/messages/usePushNotification';
import { analytics } from './analytics';
import { crashReporter } from './crashReporter';
import { device } from './device';
import { files } from './files';
import { imagePicker } from './imagePicker';
import { links } from './links';
import { location } from './location';
import { push } from './push';
import { scriptUpdates } from './scriptUpdates';
import { isNewerVersion } from './storeVersion';
import type { UpdateStatus } from './types';
import { WebView } from './WebView';

// The simulated phone is shared by the tests, so one that sets `hasFirebase` or `downloadStatus`
// would otherwise change those after it.
beforeEach(phone.reset);
// Left faked, the timers would keep the push test's `setImmediate` from ever firing.
afterEach(() => jest.useRealTimers());

test('without Firebase, push and analytics are skipped', async () => {
  phone.hasFirebase = false;
  analytics.logEvent('home_banner');
  // The subscription must still return a function, because callers unsubscribe without knowing
  // whether Firebase is there.
  push.onNotificationOpened(() => {})();
  await push.subscribeToTopic('all');

  expect(
    await Promise.all([push.requestPermission(), push.getToken(), push.getInitialNotification()]),
  ).toEqual([false, '', null]);
  expect([...phone.records.analytics, ...phone.records.topics]).toEqual([]);
});

test.each<[typeof phone.update, UpdateStatus[]]>([
  ['none', ['upToDate']],
  ['available', ['downloading', 'installing', 'installed']],
  ['rolledBack', ['ignored']],
  ['checkFails', ['error']],
  ['downloadFails', ['downloading', 'error']],
])('an update check that meets "%s" reports %j', async (update, expected) => {
  phone.update = update;
  const statuses: UpdateStatus[] = [];
  await scriptUpdates.sync({ onStatus: (status) => statuses.push(status), onProgress() {} });
  // "checking" comes first in each case, so the table lists only what follows it.
  expect(statuses).toEqual(['checking', ...expected]);
});

test('a position that never arrives fails after 15 seconds', async () => {
  jest.useFakeTimers();
  phone.position = 'pending';
  const position = location.getCurrentPosition();
  // The position is awaited only after the clock has moved; awaiting it first would hang, since
  // faked time does not pass by itself.
  jest.advanceTimersByTime(15_000);
  await expect(position).rejects.toThrow('timed out');
});

test('a push token that never arrives is given up, so that signing out goes on', async () => {
  jest.useFakeTimers();
  // This promise never settles, so the empty token below can come only from the time limit.
  phone.pushToken = new Promise(() => {});
  const token = push.getToken();
  jest.advanceTimersByTime(5000);
  expect(await token).toBe('');
});

test("the keyboard's height includes Android's navigation bar", () => {
  const { result } = renderHook(useKeyboardHeight);
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
  // Android's 300 leaves out the navigation bar, so the bar's 48 is added to make 348; the height
  // from iOS is used as it is.
  expect(result.current).toBe(device.os === 'android' ? 348 : 300);
  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(result.current).toBe(0);
});

test("a transaction's kind is among the attributes, which are all that the sampler sees", () => {
  crashReporter.startNavigation({ name: 'BERANDA', op: 'navigation' });
  // Without this attribute `tracesSampler` would pass an undefined `op` to `sampleTrace`, which
  // could then not tell navigations from other transactions.
  expect(phone.records.crashReports).toMatchObject([
    { content: { attributes: { 'sentry.op': 'navigation' } } },
  ]);
});

test("a request that the native SDK recorded does not leave with a report, nor does its link's ticket", () => {
  crashReporter.init({
    dsn: 'dsn',
    environment: '',
    release: '',
    tracedOrigins: [],
    sampleTrace: () => 1,
    keepBreadcrumb: () => true,
  });
  // The record holds the options that the SDK was given, so its hooks can be taken out and called
  // directly.
  const options = phone.records.crashReports[0]?.content as Record<string, (event: object) => unknown>;
  // Both breadcrumbs have the type `http`. Only the category tells them apart, so a filter on the
  // type would lose the app's own.
  const own = { type: 'http', category: 'graphql' };
  const native = {
    type: 'http',
    category: 'http',
    data: { url: 'https://shop.example/a.pdf', 'http.query': 't=1' },
  };

  expect(options.enableNetworkBreadcrumbs).toBe(false);
  // Errors and transactions leave through separate hooks, and both carry breadcrumbs.
  for (const send of [options.beforeSend, options.beforeSendTransaction]) {
    expect(send?.({ breadcrumbs: [native, own] })).toEqual({ breadcrumbs: [own] });
  }
});

test('an error page is not saved as a picture, and a local file is not downloaded', async () => {
  await expect(files.pictureAsDataUrl('file:///data/secret')).rejects.toThrow();
  phone.downloadStatus = 404;
  // A 404 is still an answered request, so `download` has to check the status itself, or the error
  // page would be stored under a PNG name.
  await expect(files.savePicture('https://shop.example/a.png')).rejects.toThrow('404');
  expect(phone.records.savedFiles).toEqual([]);
});

test("a PDF's name cannot lead out of its folder", async () => {
  await files.savePdf({ url: 'https://shop.example/a.pdf', fileName: '../a.pdf', description: '' });
  // Each slash becomes an underscore, which turns `../a.pdf` into the plain name `.._a.pdf`. On
  // iOS it ends the path, on Android it is the download's title.
  expect(phone.records.downloads[0]?.options).toMatchObject(
    device.os === 'ios' ? { path: '/documents/.._a.pdf' } : { addAndroidDownloads: { title: '.._a.pdf' } },
  );
});

test('no script, file or intent address is handed to the system', async () => {
  // URL parsers ignore capitals in a scheme, spaces before it and tabs inside it, so simply
  // comparing the start with `javascript:` would let the first three through.
  const unsafe = [
    'JavaScript:a()',
    ' javascript:a()',
    'java\tscript:a()',
    'data:text/html,a',
    'file:///a',
    'content://a',
    'intent://a#Intent;end',
    '../a',
    '',
  ];
  // `%zz` is no valid escape and makes `decodeURIComponent` throw, yet such a link must still
  // open.
  const safe = ['https://a.example/%zz', 'tel:021', 'whatsapp://send'];
  for (const url of [...unsafe, ...safe]) await links.open(url);
  expect(phone.records.openedLinks).toEqual(safe);
});

test('a web view runs no script address, as its source or from a link to a new window', () => {
  // This agrees to everything, so a refusal can come only from `WebView` itself.
  const decide = jest.fn(() => true);
  render(<WebView testID="page" source={{ uri: 'javascript:steal()' }} onShouldStartLoad={decide} />);
  expect(screen.getByTestId('page')).toHaveProp('source', { uri: 'about:blank' });

  // A link to a new window arrives as an event of its own, which the check of `source` does not
  // cover.
  fireEvent(screen.getByTestId('page'), 'openWindow', { nativeEvent: { targetUrl: 'javascript:steal()' } });
  expect(phone.records.webViewScripts).toEqual([]);
});

test("a web view decides on its pages, but not on a page's frames", () => {
  const decide = jest.fn(() => false);
  render(<WebView testID="page" source={{ uri: 'https://shop.example' }} onShouldStartLoad={decide} />);
  const loads = (url: string, isTopFrame?: boolean) =>
    screen.getByTestId('page').props.onShouldStartLoadWithRequest({ url, isTopFrame });

  // A frame may load web and `about:` pages, but must not start a phone call or open an app
  // through its scheme.
  const frames = ['https://maps.example/embed', 'about:blank', 'about:srcdoc', 'tel:021', 'torvak://cart'];
  expect(frames.map((url) => loads(url, false))).toEqual([true, true, true, false, false]);
  expect(decide).not.toHaveBeenCalled();

  // Android leaves the field out.
  expect(loads('https://other.example', device.os === 'ios' ? true : undefined)).toBe(false);
  expect(decide).toHaveBeenCalledWith('https://other.example');
});

test('a tapped push opens its page once, also when the home is made anew', async () => {
  const message = (messageId: string) => ({ messageId, data: { url: 'https://shop.example/promo' } });
  const open = jest.fn();
  const mountHome = async () => {
    const home = renderHook(() => usePushNotification(open));
    // Lets the pending promises settle, so that the launch push has been handled before the
    // openings are counted.
    await act(() => new Promise(setImmediate));
    return home;
  };

  phone.launchPush = message('first');
  const home = await mountHome();
  expect(open).toHaveBeenCalledTimes(1);

  phone.tapPush(message('second'));
  home.unmount();
  await mountHome();
  // `launchPush` is still set when the second home mounts. The count stays at two, one for the
  // launch and one for the tap, only if handled messages are remembered outside the hook's own
  // state.
  expect(open).toHaveBeenCalledTimes(2);
});

test("a camera's HEIC photo is picked as a JPEG", async () => {
  phone.pickedImage = { uri: 'file:///photo.heic', type: 'image/heic' };
  // Address and type have to agree: the picker answers `image/jpeg` for an address that ends in
  // .jpg or .jpeg, whatever type was reported.
  expect(await imagePicker.pick({ quality: 0.5 })).toEqual({
    uri: expect.stringMatching(/\.jpe?g$/),
    type: 'image/jpeg',
  });
});

// Parts compare as numbers: 10 is above 9, although "1.10.0" sorts before "1.9.9" as text. A
// missing part counts as 0, so "1.0" equals "1.0.0", and a store answer without numbers must not
// announce an update.
test.each([
  ['1.10.0', '1.9.9', true],
  ['1.0.1', '1.0', true],
  ['1.0', '1.0.0', false],
  ['1.9.0', '2.0.0', false],
  ['Varies', '1.0.0', false],
])('store version %s against installed %s is newer: %s', (store, installed, expected) => {
  expect(isNewerVersion(store, installed)).toBe(expected);
});
