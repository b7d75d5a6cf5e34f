/*
 * Tests the branch chooser sheet inside the app, against a sandboxed server and a simulated phone.
 * Most tests start from a saved group, `bandung`, and then read storage to see whether a choice by
 * hand or a detection has replaced it. The later ones hold a detection open while something else
 * happens, or deny it a position.
 */
import { app, renderWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { useBranchContext } from '@/core/branch/AppProvider';
import { navigator } from '@/navigation/navigator';
import { location } from '@/platform/location';
import { storage } from '@/platform/storage';
import type { Coordinates } from '@/platform/types';
import { BranchChooserSheet, type BranchChooserSheetHandle } from './BranchChooserSheet';

const sandbox = setUpSandbox();
afterEach(() => jest.restoreAllMocks());
const SURABAYA = { latitude: -7.26, longitude: 112.75 };

let chooseElsewhere = (_groupId: string) => {};

function OtherScreen() {
  // Hands the context's setter out of the tree, so that a test can change the group as another
  // screen would.
  chooseElsewhere = useBranchContext().setSelectedGroupId;
  return null;
}

async function openChooser() {
  // Saved before the render, so that the sheet starts from a known group and a change can be told
  // from none.
  await storage.setItem('branch_group_id', 'bandung');
  const sheet = createRef<BranchChooserSheetHandle>();
  const onApply = jest.fn();
  renderWithApp(
    <>
      <BranchChooserSheet ref={sheet} onApply={onApply} onClose={() => sheet.current?.close()} />
      <OtherScreen />
    </>,
  );
  act(() => sheet.current?.show());
  // Waits until the saved group shows as active; before that the groups may not have loaded.
  await screen.findByTestId('checkbox2Activebandung');
  return { onApply, reopen: () => act(() => sheet.current?.show()) };
}

/**
 * An array in `toMatchObject` must match in length, so this also proves that there was a single
 * report. Further fields in the body are ignored.
 */
const expectReport = (body: object) =>
  waitFor(() => expect(sandbox.calls('POST /v1.6/device-location')).toMatchObject([{ body }]));

test('a choice by hand is saved only by the apply button', async () => {
  const { onApply } = await openChooser();
  expect(screen.queryByText('Online')).toBeNull();
  fireEvent.press(screen.getByText('Jabodetabek'));
  // Pressing a group has only marked it; storage still holds the old one.
  expect(await storage.getItem('branch_group_id')).toBe('bandung');

  fireEvent.press(screen.getByTestId('btnApply'));
  // A choice by hand involves no position, and the report then carries zeros.
  await expectReport({ IDBranch: 12, latitude: 0, longitude: 0 });
  expect(await storage.getItem('branch_group_id')).toBe('jabodetabek');
  expect(onApply).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('modalChooseBranch')).toBeNull();
});

test('the detection selects the nearest group and keeps the position', async () => {
  phone.position = SURABAYA;
  const { onApply } = await openChooser();
  fireEvent.press(screen.getByText('Deteksi Toko Terdekat'));

  await expectReport(SURABAYA);
  expect(await storage.getItem('branch_group_id')).toBe('surabaya');
  expect(app.state.closestLocation.location).toEqual(SURABAYA);
  // The callback belongs to the apply button; a detection saves without it.
  expect(onApply).not.toHaveBeenCalled();
});

test('without the groups nothing is selected, and opening the sheet again asks for them', async () => {
  phone.position = SURABAYA;
  // `openChooser` is no use here: it waits for a group's checkbox, which cannot appear while the
  // groups are refused.
  await storage.setItem('branch_group_id', 'bandung');
  const restore = sandbox.faults.add({ call: 'Branches', mode: 'refuse' });
  const sheet = createRef<BranchChooserSheetHandle>();
  renderWithApp(<BranchChooserSheet ref={sheet} onClose={() => sheet.current?.close()} />);
  act(() => sheet.current?.show());
  fireEvent.press(screen.getByText('Deteksi Toko Terdekat'));
  await screen.findByText('Coba Lagi');
  expect(screen.getByTestId('btnApply')).toBeDisabled();
  expect(await storage.getItem('branch_group_id')).toBe('bandung');

  restore();
  act(() => sheet.current?.close());
  // Closing and showing again is what triggers the new request, now that the fault is lifted.
  act(() => sheet.current?.show());
  await screen.findByText('Surabaya');
  fireEvent.press(screen.getByText('Deteksi Toko Terdekat'));
  await waitFor(async () => expect(await storage.getItem('branch_group_id')).toBe('surabaya'));
});

test.each([
  ['a later choice by hand ends', () => fireEvent.press(screen.getByTestId('btnApply')), 'bandung'],
  ['a later choice elsewhere ends', () => act(() => chooseElsewhere('jabodetabek')), 'jabodetabek'],
  [
    'leaving the screen only holds up',
    () => act(() => navigator.navigate('CustomerServiceScreen')),
    'surabaya',
  ],
])('%s a detection that still runs', async (_, overtake, chosen) => {
  let find = (_position: Coordinates) => {};
  jest.spyOn(location, 'getCurrentPosition').mockReturnValue(
    new Promise((resolve) => {
      // The promise runs this at once, so `find` is already the resolver when the detection
      // begins.
      find = resolve;
    }),
  );
  const { reopen } = await openChooser();
  fireEvent.press(screen.getByText('Deteksi Toko Terdekat'));
  // Puts the sheet back on screen, since the first case has to press its apply button.
  reopen();
  overtake();
  // The position arrives only now, after the other action, which makes the order of the two
  // certain.
  await act(async () => find(SURABAYA));
  if (chosen === 'surabaya') {
    // With another screen on top the detection's result is held back: storage still says
    // `bandung`, and turns to `surabaya` after the pop.
    expect(await storage.getItem('branch_group_id')).toBe('bandung');
    act(() => navigator.pop());
  }
  await waitFor(async () => expect(await storage.getItem('branch_group_id')).toBe(chosen));
});

test.each([
  ['a blocked permission', { permissions: { location: 'blocked' } }],
  ['no position', { position: null }],
])('with %s the detection changes nothing', async (_, obstacle) => {
  Object.assign(phone, obstacle);
  await openChooser();
  fireEvent.press(screen.getByText('Deteksi Toko Terdekat'));
  // There is no change to wait for, so pending promises get one turn of the event loop before the
  // checks.
  await act(() => new Promise(setImmediate));

  expect(screen.queryByTestId('modalChooseBranch')).toBeNull();
  expect(await storage.getItem('branch_group_id')).toBe('bandung');
});
