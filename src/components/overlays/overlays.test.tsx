/*
 * Tests that overlays of different owners get along: toasts queue, popups share one modal with a
 * sheet or the root, and a sheet leaves and returns with its screen's focus. Time is faked, so
 * slides and toast durations pass only when a test says so. The components are driven through
 * their handles, the back key and layout events.
 */
import { NavigationContext } from '@react-navigation/native';
import { phone } from '@test/sdk/phone';
import { pass } from '@test/timers';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { type ContextType, createRef } from 'react';
import { Modal, View } from 'react-native';
import { AlertMessage, type AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { MessageDialog, type MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { CrashBoundary } from '@/components/feedback/CrashBoundary';
import { LoadingModal } from '@/components/feedback/loaders';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { Popup } from './Popup';
import { PopupHost } from './PopupHost';

const toast = createRef<AlertMessageHandle>();
const dialog = createRef<MessageDialogHandle>();
const pressBack = () => act(() => void phone.pressBack());

function Broken(): never {
  throw new Error('broken');
}

beforeEach(() => jest.useFakeTimers());

test('toasts show one after another, each for the full time', () => {
  render(<AlertMessage ref={toast} />);
  act(() => {
    for (const message of ['satu', 'dua', 'tiga']) toast.current?.showAlert({ message });
  });
  pass(2499);
  expect(screen.getByTestId('txtMessage')).toHaveTextContent('satu');
  // Cuts the first toast short by a millisecond. The second must still get its own 2500: it shows
  // at 2499, and the third follows one later.
  act(() => toast.current?.hideAlert());
  pass(2499);
  expect(screen.getByTestId('txtMessage')).toHaveTextContent('dua');
  pass(1);
  expect(screen.getByTestId('txtMessage')).toHaveTextContent('tiga');
  pass(2500);
  expect(screen.queryByTestId('alertMessage')).toBeNull();
  // Each message is spoken once and in order, those that had to wait included.
  expect(phone.records.spoken).toEqual(['satu', 'dua', 'tiga']);
});

// Each case tries both ways out, the backdrop and the back key. An unlocked sheet must still
// report only once.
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
  // The query throws if there are two modals, so each use also proves that there is just one.
  const onlyModal = () => within(screen.UNSAFE_getByType(Modal));
  for (const testID of ['loadingModal', 'messageDialog', 'alertMessage']) {
    expect(onlyModal().getByTestId(testID)).toBeTruthy();
  }

  // The open popups take the back key, so the sheet below must stay.
  pressBack();
  pass(1000);
  expect(onClose).not.toHaveBeenCalled();

  // Removes the sheet that presented the modal. No host is mounted here, so the oldest popup left
  // has to present the rest.
  screen.rerender(page(false));
  fireEvent.press(onlyModal().getByText('Ok'));
  expect(screen.queryByText('Gagal')).toBeNull();
  // With the last popup gone there is no modal, and the toast is drawn in place.
  expect(screen.getByText('Stok habis')).toBeOnTheScreen();
});

test('a covered screen presents nothing itself: the root shows its popups in one modal, and its sheet waits', () => {
  // Stands for a screen that never has the focus and never reports a change.
  const covered = { isFocused: () => false, addListener: () => () => {} };
  const app = (isBusy: boolean) => (
    <>
      <NavigationContext value={covered as unknown as ContextType<typeof NavigationContext>}>
        <BottomSheet title="Filter" />
        <LoadingModal visible={isBusy} />
        <MessageDialog ref={dialog} isForEveryScreen />
      </NavigationContext>
      <View testID="root">
        <PopupHost />
      </View>
    </>
  );
  render(app(true));
  const modal = screen.UNSAFE_getByType(Modal).instance;
  // The dialog opens before the loader goes. In between, a popup is always registered, so the host
  // has no reason to drop its modal.
  act(() => dialog.current?.showAlert({ message: 'Gagal' }));
  screen.rerender(app(false));

  expect(within(screen.getByTestId('root')).getByText('Gagal')).toBeOnTheScreen();
  // Compared outside `toBe`, so a failure prints a boolean and not the whole instance.
  expect(screen.UNSAFE_getByType(Modal).instance === modal).toBe(true);
  expect(screen.queryByText('Filter')).toBeNull();
});

test('a sheet that is covered while it slides in leaves the back key alone, and comes back whole', () => {
  const listeners = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener(_event: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  // The value changes before the listeners run, since they may ask `isFocused` at once.
  const setFocused = (value: boolean) =>
    act(() => {
      isFocused = value;
      for (const listener of listeners) listener();
    });
  // Nothing is laid out in a test, so the sheet's height has to be sent by hand.
  const measure = () =>
    fireEvent(screen.getByText('Filter'), 'layout', { nativeEvent: { layout: { height: 300 } } });
  const onClose = jest.fn();
  render(
    <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
      <BottomSheet testID="sheet" title="Filter" onClose={onClose} />
    </NavigationContext>,
  );

  measure();
  // Stops partway through the slide, before the sheet has settled.
  pass(50);
  setFocused(false);
  expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
  pressBack();
  pass(1000);
  expect(onClose).not.toHaveBeenCalled();

  setFocused(true);
  // The content was mounted anew when the focus returned, so its earlier measurement is gone.
  measure();
  pass(1000);
  expect(screen.getByTestId('sheet')).toHaveStyle({ height: 300 });
  pressBack();
  pass(1000);
  // Exactly one call: the back press made while the sheet was covered was not saved up.
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('an exception in a popup costs its own screen, not the root that draws it', () => {
  // React logs the exception even though a boundary catches it.
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <>
      <CrashBoundary>
        <Popup>
          <Broken />
        </Popup>
      </CrashBoundary>
      <PopupHost />
    </>,
  );
  // The host's modal draws the popup, but its boundary hands the exception to the popup's `fail`.
  // `useOverlay` then throws it again inside the screen, where `CrashBoundary` catches it.
  expect(screen.getByTestId('viewCrash')).toBeOnTheScreen();
  // The failed popup has unregistered, which leaves the host nothing to present.
  expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
  logged.mockRestore();
});
