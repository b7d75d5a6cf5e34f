import { NavigationContext } from '@react-navigation/native';
import { phone } from '@test/sdk/phone';
import { pass } from '@test/timers';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { type ContextType, createRef } from 'react';
import { Modal, View } from 'react-native';
import { AlertMessage, type AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { MessageDialog, type MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { LoadingModal } from '@/components/feedback/loaders';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { PopupHost } from './PopupHost';

const toast = createRef<AlertMessageHandle>();
const dialog = createRef<MessageDialogHandle>();
const pressBack = () => act(() => void phone.pressBack());

beforeEach(() => jest.useFakeTimers());

test('toasts show one after another, each for the full time', () => {
  render(<AlertMessage ref={toast} />);
  act(() => {
    for (const message of ['satu', 'dua', 'tiga']) toast.current?.showAlert({ message });
  });
  pass(2499);
  expect(screen.getByTestId('txtMessage')).toHaveTextContent('satu');
  act(() => toast.current?.hideAlert());
  pass(2499);
  expect(screen.getByTestId('txtMessage')).toHaveTextContent('dua');
  pass(1);
  expect(screen.getByTestId('txtMessage')).toHaveTextContent('tiga');
  pass(2500);
  expect(screen.queryByTestId('alertMessage')).toBeNull();
});

test.each([
  [false, 1],
  [true, 0],
])('a sheet with disableBackdropPress %s reports closing %i times, after its slide', (isLocked, times) => {
  const onClose = jest.fn();
  render(<BottomSheet title="Filter" disableBackdropPress={isLocked} onClose={onClose} />);
  fireEvent.press(screen.getByTestId('viewBtmSheetBackdrop'));
  pressBack();
  expect(onClose).not.toHaveBeenCalled();
  pass(1000);
  expect(onClose).toHaveBeenCalledTimes(times);
});

test("a screen's dialog, loader and toast share the modal of its open sheet, and outlive it", () => {
  const onClose = jest.fn();
  const page = (isBusy: boolean) => (
    <>
      {isBusy && <BottomSheet title="Filter" onClose={onClose} />}
      <LoadingModal visible={isBusy} />
      <MessageDialog ref={dialog} />
      <AlertMessage ref={toast} />
    </>
  );
  render(page(true));
  act(() => {
    dialog.current?.showAlert({ message: 'Gagal' });
    toast.current?.showAlert({ message: 'Stok habis' });
  });
  const onlyModal = () => within(screen.UNSAFE_getByType(Modal));
  for (const testID of ['loadingModal', 'messageDialog', 'alertMessage']) {
    expect(onlyModal().getByTestId(testID)).toBeTruthy();
  }

  pressBack();
  pass(1000);
  expect(onClose).not.toHaveBeenCalled();

  screen.rerender(page(false));
  fireEvent.press(onlyModal().getByText('Ok'));
  expect(screen.queryByText('Gagal')).toBeNull();
  expect(screen.getByText('Stok habis')).toBeOnTheScreen();
});

test('a covered screen presents nothing itself: the root shows its popups in one modal, and its sheet waits', () => {
  const covered = { isFocused: () => false, addListener: () => () => {} };
  const app = (isBusy: boolean) => (
    <>
      <NavigationContext value={covered as unknown as ContextType<typeof NavigationContext>}>
        <BottomSheet title="Filter" />
        <LoadingModal visible={isBusy} />
        <MessageDialog ref={dialog} />
      </NavigationContext>
      <View testID="root">
        <PopupHost />
      </View>
    </>
  );
  render(app(true));
  const modal = screen.UNSAFE_getByType(Modal).instance;
  act(() => dialog.current?.showAlert({ message: 'Gagal' }));
  screen.rerender(app(false));

  expect(within(screen.getByTestId('root')).getByText('Gagal')).toBeOnTheScreen();
  expect(screen.UNSAFE_getByType(Modal).instance === modal).toBe(true);
  expect(screen.queryByText('Filter')).toBeNull();
});
