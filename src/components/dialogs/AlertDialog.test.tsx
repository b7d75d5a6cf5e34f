/*
 * Checks where the OK button of `AlertDialog` leads after particular messages, and that one
 * message never opens it. Each case starts on `SavedCartScreen`, so that going back and staying
 * put can be told apart.
 */
import { currentRoute, renderWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { translate } from '@/i18n/translator';
import { AlertDialog, type AlertDialogHandle } from './AlertDialog';

setUpSandbox();

async function show(...alert: Parameters<AlertDialogHandle['showAlert']>) {
  const dialog = createRef<AlertDialogHandle>();
  renderWithApp(<AlertDialog ref={dialog} />, { route: ['SavedCartScreen'] });
  await act(async () => {});
  act(() => dialog.current?.showAlert(...alert));
}

// The last column counts calls of `onClose`: going back after a saved address still makes the
// call, while the way to the login screen replaces it.
test.each([
  ['address.add_success', 'BERANDA', 1],
  ['error.expired', 'LoginScreen', 0],
  ['error.no_internet', 'SavedCartScreen', 1],
] as const)('OK after %s leads to %s', async (key, routeName, callbacks) => {
  const onClose = jest.fn();
  // The type is `error` even for the success text, since the message alone decides where OK leads.
  await show(translate(key), 'error', onClose);
  fireEvent.press(screen.getByText('OK'));

  expect(screen.queryByText('OK')).toBeNull();
  expect(currentRoute()?.routeName).toBe(routeName);
  expect(onClose).toHaveBeenCalledTimes(callbacks);
});

test('"NotAuthenticated" is never shown', async () => {
  await show('NotAuthenticated', 'error');
  expect(screen.queryByText('OK')).toBeNull();
});
