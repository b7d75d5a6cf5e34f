/*
 * Plays the web view's part against the shop screens: the tests call shouldLoad and
 * onNavigationStateChange by hand, in the order in which a platform would, while the sandbox
 * refuses or holds the translation of a link. They check that passFlag, the pending first page and
 * the wanted link stay in step, by the route that ends up in front.
 */
import { app, currentRoute, renderHookWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { navigator } from '@/navigation/navigator';
import { device } from '@/platform/device';
import { useEventListScreen } from './useEventListScreen';
import { useWebViewScreen } from './useWebViewScreen';

const PAGE = 'https://www.torvakstore.com/help';
const LINK = 'https://www.torvakstore.com/best-buy';

const sandbox = setUpSandbox();
afterEach(() => jest.restoreAllMocks());

test.each(['android', 'ios'] as const)(
  'on %s a link can be pressed again after a lost translation, and going back gives it up',
  async (os) => {
    jest.replaceProperty(device, 'os', os);
    const { result } = renderHookWithApp(useWebViewScreen, { route: ['WebViewScreen', { url: PAGE }] });
    // Kept from the first render. Its goBack still works later, since it uses only refs and state
    // setters.
    const { page } = result.current;
    // Ends the first page's load. While that is pending, a target would close this screen before
    // opening its own.
    act(() =>
      page.webViewProps.onNavigationStateChange({ url: PAGE, title: '', loading: false, canGoBack: false }),
    );
    // Only calls that have got a status count as answered, which leaves out one that is still
    // held.
    const answers = () => sandbox.calls('POST */deeplink').filter(({ status }) => status);
    function loads(url: string) {
      let isAllowed: boolean | undefined;
      act(() => {
        isAllowed = result.current.shouldLoad(url);
      });
      return isAllowed;
    }
    // Only iOS asks about a page that no link was pressed for.
    const expectPageToLoad = () => os === 'android' || expect(loads(PAGE)).toBe(true);

    expectPageToLoad();
    sandbox.faults.add({ call: 'POST */deeplink', mode: 'refuse', times: 1 });
    expect(loads(LINK)).toBe(false);
    await waitFor(() => expect(answers()).toHaveLength(1));
    await waitFor(() => expect(result.current.page.isTranslating).toBe(false));

    const release = sandbox.faults.add({ call: 'POST */deeplink', mode: 'hold' });
    // Refused only if the lost translation has raised passFlag again; with the flag lowered, the
    // link would load in place.
    expect(loads(LINK)).toBe(false);
    expect(result.current.page.isTranslating).toBe(true);
    // Going back while the answer is held means that the link is no longer wanted, so the answer
    // must open nothing.
    act(page.goBack);
    expectPageToLoad();
    release();
    await waitFor(() => expect(answers()).toHaveLength(2));
    // Gives the late answer time to open a screen, which the next line shows it has not done.
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    expect(currentRoute()?.routeName).toBe('WebViewScreen');

    expect(loads(LINK)).toBe(false);
    await waitFor(() => expect(currentRoute()?.routeName).toBe('ProductListScreen2'));
  },
);

test('a short link whose target was lost, or came while another screen was in front, is asked about again', async () => {
  const url = 'https://torvak.link/best-buy';
  const { result } = renderHookWithApp(useWebViewScreen, { route: ['WebViewScreen', { url }] });
  function beRedirected() {
    act(() => void result.current.shouldLoad(LINK));
    // Android ends the refused load like any other.
    const end = { url: LINK, title: '', loading: false, canGoBack: false };
    // The address equals the one just refused, so this end is ignored and the first page stays
    // pending. The next steps depend on that.
    act(() => result.current.page.webViewProps.onNavigationStateChange(end));
  }
  sandbox.faults.add({ call: 'POST */deeplink', mode: 'refuse', message: 'Sibuk', times: 1 });
  beRedirected();
  // With no page behind it, the message becomes a failure with a retry and not an alert.
  await waitFor(() => expect(result.current.page.failure?.message).toBe('Sibuk'));
  act(() => result.current.page.failure?.onRetry());

  const release = sandbox.faults.add({ call: 'POST */deeplink', mode: 'hold' });
  beRedirected();
  act(() => navigator.navigate('CustomerServiceScreen'));
  release();
  await waitFor(() => expect(result.current.page.isTranslating).toBe(false));
  act(() => navigator.goBack());
  // The retry made the first new attempt, and coming back to an answered link without a page made
  // the second.
  expect(result.current.page.attempt).toBe(2);

  beRedirected();
  await waitFor(() => expect(currentRoute()?.routeName).toBe('ProductListScreen2'));
  // openTarget goes back before it jumps, so the list takes the place of the empty page instead of
  // lying on top of it.
  expect(app.state.nav.routes).toHaveLength(2);
});

test('on iOS a first page that only looks like the choice of a branch group is not translated, which would reload it for ever', () => {
  // Must come before the render, because passFlag takes its first value from the platform.
  jest.replaceProperty(device, 'os', 'ios');
  const url = 'https://www.torvakstore.com/r/l/denpasar';
  const { result } = renderHookWithApp(useWebViewScreen, { route: ['WebViewScreen', { url }] });
  let isAllowed: boolean | undefined;
  act(() => {
    isAllowed = result.current.shouldLoad(url);
  });
  expect([isAllowed, result.current.page.isTranslating]).toEqual([true, false]);
});

test('each link of a campaign page becomes a screen, not only every other one', async () => {
  const url = 'https://www.torvakstore.com/hut-torvak';
  const { result } = renderHookWithApp(useEventListScreen, { route: ['EventListScreen', { url }] });
  const end = { url, title: '', loading: false, canGoBack: false };
  act(() => result.current.page.webViewProps.onNavigationStateChange(end));

  // The second round is the point: the first press lowers passFlag, and unless openTarget raises
  // it, the second would load in place.
  for (const _visit of [1, 2]) {
    act(() => void result.current.shouldLoad(LINK));
    await waitFor(() => expect(currentRoute()?.routeName).toBe('ProductListScreen2'));
    act(() => navigator.goBack());
  }
});

test('a page that is tried again can be left before it answers', () => {
  const { result } = renderHookWithApp(useWebViewScreen, { route: ['WebViewScreen', { url: PAGE }] });
  const { webViewProps } = result.current.page;
  const secondPage = { url: `${PAGE}#2`, title: '', loading: false, canGoBack: true };
  act(() => webViewProps.onNavigationStateChange(secondPage));
  act(() => webViewProps.onError('net::ERR_INTERNET_DISCONNECTED'));
  act(() => result.current.page.failure?.onRetry());
  expect(result.current.page.isLoading).toBe(true);

  // The retry has cleared canGoBack, which the second page had set, so this leaves the screen
  // instead of asking a new web view for history it lacks.
  act(() => void result.current.goBack());
  expect(currentRoute()?.routeName).toBe('BERANDA');
});
