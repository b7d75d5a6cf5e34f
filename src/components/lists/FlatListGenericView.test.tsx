import { act, render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { FlatListGenericView, flatlistGenerateKey } from './FlatListGenericView';

const rows = [
  { key: flatlistGenerateKey('History'), isSticky: false, data: 'Belanja' },
  { key: flatlistGenerateKey('Unknown', 1), isSticky: false, data: 'Tersembunyi' },
];
const renderers = [{ id: 'History', onRender: (text: string) => <AppText>{text}</AppText> }];

beforeEach(() => jest.useFakeTimers());

test('rows are drawn by their kind, and a pull spins until the reload has ended', () => {
  const onRefresh = jest.fn();
  const list = (isLoading: boolean) => (
    <FlatListGenericView
      data={rows}
      registerMediator={renderers}
      isLoading={isLoading}
      onRefresh={onRefresh}
    />
  );
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;
  render(list(false));
  expect(screen.getByText('Belanja')).toBeOnTheScreen();
  expect(screen.queryByText('Tersembunyi')).toBeNull();

  act(() => control().onRefresh());
  screen.rerender(list(true));
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(control().refreshing).toBe(true);
  screen.rerender(list(false));
  expect(control().refreshing).toBe(false);
});
