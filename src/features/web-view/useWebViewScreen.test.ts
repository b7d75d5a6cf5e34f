import { currentRoute, renderHookWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { device } from '@/platform/device';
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
    const { page } = result.current;
    act(() =>
      page.webViewProps.onNavigationStateChange({ url: PAGE, title: '', loading: false, canGoBack: false }),
    );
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
    expect(loads(LINK)).toBe(false);
    expect(result.current.page.isTranslating).toBe(true);
    act(page.goBack);
    expectPageToLoad();
    release();
    await waitFor(() => expect(answers()).toHaveLength(2));
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    expect(currentRoute()?.routeName).toBe('WebViewScreen');

    expect(loads(LINK)).toBe(false);
    await waitFor(() => expect(currentRoute()?.routeName).toBe('ProductListScreen2'));
  },
);

test('a short link whose target was lost can be tried again', async () => {
  const url = 'https://torvak.link/best-buy';
  const { result } = renderHookWithApp(useWebViewScreen, { route: ['WebViewScreen', { url }] });
  sandbox.faults.add({ call: 'POST */deeplink', mode: 'refuse', times: 1 });
  act(() => void result.current.shouldLoad(LINK));
  await waitFor(() => expect(result.current.page.failure).toBeDefined());

  act(() => result.current.page.failure?.onRetry());
  act(() => void result.current.shouldLoad(LINK));
  await waitFor(() => expect(currentRoute()?.routeName).toBe('ProductListScreen2'));
});
