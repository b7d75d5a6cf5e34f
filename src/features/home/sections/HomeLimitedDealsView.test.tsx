import { act, render, screen } from '@testing-library/react-native';
import { HomeLimitedDealsView } from './HomeLimitedDealsView';

const NOW = 1_800_000_000;

const parade = (start: number, end: number) => (
  <HomeLimitedDealsView
    data={{
      title: '',
      type: 'DISPLAY',
      link: null,
      items: [],
      countdown: { start: NOW + start, end: NOW + end },
    }}
    onPress={jest.fn()}
    onLinkPress={jest.fn()}
  />
);
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
const countDown = () => screen.queryByTestId('viewCountDown');

test('a parade shows only while it runs, and a later one shows after it, with its days in the hours', () => {
  jest.useFakeTimers({ now: NOW * 1000 });
  render(parade(2, 5));
  expect(countDown()).toBeNull();
  pass(2);
  expect(countDown()).toHaveTextContent('000003');
  pass(3);
  expect(countDown()).toBeNull();

  screen.rerender(parade(0, 30 * 3600 + 6));
  pass(1);
  expect(countDown()).toHaveTextContent('300000');
});
