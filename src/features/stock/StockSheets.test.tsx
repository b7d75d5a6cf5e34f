/*
 * Exercises the stock and reminder sheets through the rendered app against a sandbox shop. The
 * tests open a sheet through its ref, act as a user would, then check the screen, the toast and
 * the reminders the shop has stored. Refused requests are planned in advance with sandbox.faults.
 */
import { stockReminders } from '@sandbox/shop/catalogue/reminders';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { StockFavouriteView } from './reminder-sheet/StockFavouriteView';
import { StockSheets, type StockSheetsHandle } from './StockSheets';

const sandbox = setUpSandbox();

/**
 * The toast is a plain stub, so its calls can be counted; its message never appears on the screen.
 */
function mountSheets() {
  const sheets = createRef<StockSheetsHandle>();
  const toast = { current: { showAlert: jest.fn(), hideAlert: jest.fn() } };
  renderWithApp(<StockSheets ref={sheets} toast={toast} />);
  return { sheets, toast: toast.current };
}

const send = () => fireEvent.press(screen.getByTestId('btnSendRemindMe'));
/**
 * Throws while no bell is rendered, which is what lets waitFor retry it until the stocks arrive.
 */
const firstBell = () => screen.getAllByLabelText(/^Ingatkan Saya /)[0];

async function tickFirstBranch() {
  const [branch] = await screen.findAllByRole('checkbox');
  if (branch) fireEvent.press(branch);
}

test("a member's bell leads to the reminder and back to the refreshed stock sheet", async () => {
  await signIn();
  const { sheets } = mountSheets();
  act(() => sheets.current?.showStockInfo(SAMPLE_SKUS.soldOut));
  const bell = await waitFor(firstBell);
  if (bell) fireEvent.press(bell);
  // Exactly one tick, without touching a checkbox: the branch whose bell was pressed comes
  // preselected.
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);

  send();
  await screen.findByText('Berhasil mendaftarkan email untuk diingatkan ketika stok tersedia.');
  // The bell turns disabled only once the sheet shows stocks that know of the new reminder, hence
  // the wait.
  await waitFor(() => expect(firstBell()).toBeDisabled());
  expect(stockReminders(sandbox.shop)).toHaveLength(1);
});

test("a guest's form survives a wrong address and a refusal, and a repeat is no error", async () => {
  const { sheets, toast } = mountSheets();
  act(() => sheets.current?.showReminder(SAMPLE_SKUS.soldOut));
  await tickFirstBranch();
  send();
  expect(screen.getByText('Email harus diisi')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Email'), 'tamu@');
  expect(screen.getByText('Format email salah')).toBeOnTheScreen();

  fireEvent.changeText(screen.getByLabelText('Email'), 'tamu@example.com');
  const refusal = { code: 'LEGACY_VALIDATION', message: 'Coba lagi nanti' };
  // Refuses one call only, so the first send fails and the second, with the form left as it was,
  // goes through.
  sandbox.faults.add({ call: 'AddProductSKUToRemindMe', mode: 'refuse', times: 1, ...refusal });
  send();
  await screen.findByText(refusal.message);
  fireEvent.press(screen.getByText('Ok'));
  send();
  await waitFor(() => expect(toast.showAlert).toHaveBeenCalledTimes(1));

  // Opening the sheet again starts a new form, so the branch and the address are entered once
  // more.
  act(() => sheets.current?.showReminder(SAMPLE_SKUS.soldOut));
  await tickFirstBranch();
  fireEvent.changeText(screen.getByLabelText('Email'), 'tamu@example.com');
  send();
  await screen.findByText('Email sudah terdaftar untuk diingatkan');
  // Still one reminder: the repeat was answered with its own wording and added nothing.
  expect(stockReminders(sandbox.shop)).toHaveLength(1);
});

test.each(['showStockInfo', 'showReminder'] as const)(
  '%s tells of a failed request and tries again',
  async (show) => {
    const message = 'Stok sedang dihitung';
    // With times set to 1, the first load fails and the retry succeeds. The group heading then
    // proves that the stocks have arrived.
    sandbox.faults.add({
      call: 'getCheckoutStockInfoBySKUId',
      mode: 'refuse',
      code: 'LEGACY_VALIDATION',
      message,
      times: 1,
    });
    const { sheets } = mountSheets();
    act(() => sheets.current?.[show](SAMPLE_SKUS.soldOut));
    await screen.findByText(message);
    fireEvent.press(screen.getByText('Coba Lagi'));
    await screen.findByText('Lokasi Jabodetabek');
    expect(screen.queryByText(message)).toBeNull();
  },
);

test('refreshed stocks leave the preselected branch ticked in its open group', () => {
  const group = (name: string) => ({
    name,
    items: [
      { stockBranchId: name, name, initial: '', text: '', type: 'SOLD_OUT' as const, isReminded: false },
    ],
  });
  // Builds new arrays on every call, so the rerender passes stocks that are equal in content but
  // not identical, as a refresh would.
  const sheet = () => (
    <StockFavouriteView
      skuId="A1"
      dataStocks={[group('Jakarta'), group('Bandung')]}
      selectedLocationId="Bandung"
      closeRemindMeModal={() => {}}
    />
  );
  renderWithApp(sheet());
  screen.rerender(sheet());
  expect(screen.getByRole('checkbox', { name: /Bandung/ })).toBeChecked();
});
