import { advance, statusOf } from '@sandbox/shop/orders/lifecycle';
import { orderByCode } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { currentRoute, renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, configure, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigator } from '@/navigation/navigator';
import { device } from '@/platform/device';
import { PurchaseHistoryDetailScreen } from './PurchaseHistoryDetailScreen';

configure({ asyncUtilTimeout: 10_000 });
const sandbox = setUpSandbox();
afterEach(() => jest.restoreAllMocks());

async function openOrder(id: string) {
  await signIn();
  renderWithApp(<PurchaseHistoryDetailScreen />, {
    route: ['PurchaseHistoryDetailScreen', { id }],
  });
  await screen.findByText(id);
}

const MARKS = {
  paid: 'Lunas',
  transfer: 'Total Pembayaran Bank Transfer',
  received: 'Pembayaran yang Telah Diterima',
  deposit: 'Menu Deposit',
  codBill: 'Total Tagihan',
  shipping: 'Detail Pengiriman',
  codCall: 'Konfirmasi Pesanan',
  pickup: 'Lokasi Pengambilan',
  qr: 'Scan Kode QR Pickup',
  handOvers: 'Pickup history',
  cancel: 'Batalkan Pesanan',
  confirm: 'Konfirmasi Pembayaran',
};

const shownMarks = () =>
  Object.entries(MARKS)
    .filter(([, text]) => screen.queryByText(text))
    .map(([mark]) => mark)
    .join(' ');

test('one screen follows its `id` and shows what each kind of order calls for', async () => {
  const expected: [keyof typeof SAMPLE_ORDERS, string][] = [
    ['unpaidTransfer', 'transfer shipping cancel confirm'],
    ['depositPending', 'deposit pickup cancel'],
    ['depositAndTransfer', 'transfer received shipping cancel confirm'],
    ['codOpen', 'codBill shipping codCall cancel'],
    ['codCompleted', 'paid shipping'],
    ['codCancelled', 'shipping'],
    ['pickupReady', 'paid pickup qr handOvers'],
    ['pickupOnline', 'paid pickup qr'],
    ['direct', 'paid'],
  ];
  await openOrder(SAMPLE_ORDERS.service);

  for (const [sample, marks] of expected) {
    act(() => navigator.navigate('PurchaseHistoryDetailScreen', { id: SAMPLE_ORDERS[sample] }));
    await screen.findByText(SAMPLE_ORDERS[sample]);
    expect([sample, shownMarks()]).toEqual([sample, marks]);
  }
}, 60_000);

test('a deposit counts as received once it is confirmed, and cash once the courier has it', async () => {
  const cod = orderByCode(sandbox.shop, SAMPLE_ORDERS.codOpen);
  advance(cod, sandbox.shop.now());
  await openOrder(cod.code);
  expect(shownMarks()).toBe('codBill shipping codCall');

  Object.assign(orderByCode(sandbox.shop, SAMPLE_ORDERS.depositAndTransfer).deposit ?? {}, {
    isConfirmed: false,
  });
  act(() => navigator.navigate('PurchaseHistoryDetailScreen', { id: SAMPLE_ORDERS.depositAndTransfer }));
  await screen.findByText(SAMPLE_ORDERS.depositAndTransfer);
  expect(shownMarks()).toBe('transfer deposit shipping cancel confirm');

  // The courier has the money, but the shop has not.
  orderByCode(sandbox.shop, SAMPLE_ORDERS.codCompleted).paidAt = undefined;
  act(() => navigator.navigate('PurchaseHistoryDetailScreen', { id: SAMPLE_ORDERS.codCompleted }));
  await screen.findByText('Lunas');
  expect(screen.queryByText('Rp0')).toBeNull();
});

test('an order without items or address still shows its titles', async () => {
  Object.assign(orderByCode(sandbox.shop, SAMPLE_ORDERS.completed), { lines: [], delivery: undefined });
  await openOrder(SAMPLE_ORDERS.completed);

  expect(screen.getByText('Detail Produk')).toBeTruthy();
  expect(screen.getByText('Alamat Pengiriman')).toBeTruthy();
});

test('a cancellation that succeeds after "Tidak" does not reopen the sheet', async () => {
  const onSuccessDelete = jest.fn();
  await openOrder(SAMPLE_ORDERS.codOpen);
  // Alone in the stack the screen cannot go back, so a reopened sheet would show.
  act(() => navigator.reset('PurchaseHistoryDetailScreen', { id: SAMPLE_ORDERS.codOpen, onSuccessDelete }));
  fireEvent.press(await screen.findByText('Batalkan Pesanan'));

  const release = sandbox.faults.add({ call: 'CancelOrderByCode', mode: 'hold' });
  const [, confirm] = screen.getAllByRole('button', { name: 'Batalkan Pesanan' });
  if (confirm) fireEvent.press(confirm);
  fireEvent.press(screen.getByText('Tidak'));
  release();

  await waitFor(() => expect(onSuccessDelete).toHaveBeenCalledWith(true));
  expect(statusOf(orderByCode(sandbox.shop, SAMPLE_ORDERS.codOpen))).toBe('cancelled');
  expect(screen.queryByText('Tidak')).toBeNull();
});

test('a late cancellation leaves the screen open that the customer has gone on to, and is told on return', async () => {
  await openOrder(SAMPLE_ORDERS.codOpen);
  const release = sandbox.faults.add({ call: 'CancelOrderByCode', mode: 'hold' });
  fireEvent.press(await screen.findByText('Batalkan Pesanan'));
  fireEvent.press(screen.getAllByRole('button', { name: 'Batalkan Pesanan' })[1] as never);
  fireEvent.press(screen.getByText('Tidak'));
  act(() => navigator.push('CustomerServiceScreen'));
  release();

  await screen.findByText('Cancelled', { includeHiddenElements: true });
  expect(currentRoute()?.routeName).toBe('CustomerServiceScreen');
  act(() => navigator.goBack());
  await screen.findByText('Pesanan berhasil dibatalkan');
});

test('on iOS an address without a file name ends "Downloading ..." with an error', async () => {
  jest.replaceProperty(device, 'os', 'ios');
  await openOrder(SAMPLE_ORDERS.completed);
  sandbox.faults.add({
    call: '*invoice-download*',
    mode: 'answer',
    body: { data: { url: 'https://shop.test/' } },
  });

  fireEvent.press(screen.getByLabelText('Unduh'));
  expect(screen.getByText('Downloading ...')).toBeTruthy();

  await screen.findByText(/Terjadi kesalahan/);
  expect(screen.queryByText('Downloading ...')).toBeNull();
  expect(phone.records.downloads).toEqual([]);
});
