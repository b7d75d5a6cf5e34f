import { currentRoute, renderHookWithApp } from '@test/renderWithApp';
import { phone } from '@test/sdk/phone';
import { act } from '@testing-library/react-native';
import { pressHomeTab, pressTab } from './tabPress';

afterEach(() => jest.restoreAllMocks());

test('a press within 500 ms of the last accepted one is ignored, except on the home tab', () => {
  renderHookWithApp(() => {});
  const home = { onTabFocus: jest.fn(), onTabTwice: jest.fn() };
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now');
  const tabAfter = (ms: number, press: () => void) => {
    clock.mockReturnValue(start + ms);
    act(press);
    return currentRoute()?.routeName;
  };

  expect(tabAfter(0, () => pressTab('KATEGORI'))).toBe('KATEGORI');
  expect(tabAfter(500, () => pressTab('AKUN'))).toBe('KATEGORI');
  expect(tabAfter(501, () => pressTab('KERANJANG'))).toBe('KERANJANG');
  expect(tabAfter(502, () => pressHomeTab(false, home))).toBe('BERANDA');
  expect(home.onTabTwice).not.toHaveBeenCalled();
  expect(tabAfter(503, () => pressHomeTab(true, home))).toBe('BERANDA');
  expect(home.onTabFocus).toHaveBeenCalledTimes(1);
  expect(home.onTabTwice).toHaveBeenCalledTimes(1);
  // The customer has set the clock back.
  expect(tabAfter(-3_600_000, () => pressTab('AKUN'))).toBe('AKUN');

  const logged = phone.records.analytics.filter(({ name }) => name === 'main_navigation');
  expect(logged.map(({ params }) => params)).toEqual([
    { name: 'KATEGORI' },
    { name: 'KERANJANG' },
    { name: 'AKUN' },
  ]);
});
