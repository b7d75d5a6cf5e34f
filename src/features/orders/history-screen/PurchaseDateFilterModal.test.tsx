import { pass } from '@test/timers';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PurchaseDateFilterModal } from './PurchaseDateFilterModal';

const workerId = process.env.JEST_WORKER_ID;
afterEach(() => {
  process.env.JEST_WORKER_ID = workerId;
});

test('a busy phone that hears of two taps at once applies the option tapped first, unless it lacks dates', () => {
  jest.useFakeTimers();
  // Presses are only held back outside the test runner.
  delete process.env.JEST_WORKER_ID;
  const apply = jest.fn();
  render(
    <PurchaseDateFilterModal isVisible resetState={false} toggleModal={() => {}} onPressApply={apply} />,
  );
  for (const name of ['7 Hari Terakhir', 'Pilih Tanggal']) {
    fireEvent.press(screen.getByRole('radio', { name }));
    fireEvent.press(screen.getByText('Terapkan'));
    pass(250);
  }
  expect(apply.mock.calls).toEqual([[expect.any(String), expect.any(String), '7 Hari Terakhir']]);
});
