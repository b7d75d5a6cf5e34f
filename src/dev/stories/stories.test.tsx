/*
 * Draws the states of each story and runs the validators they carry against the result. The states
 * are flattened into one list as the file loads, from which `draw` picks one by screen and title,
 * and which also yields one test per validator. The remaining tests pin what the validators cannot
 * vouch for: that a wrong one throws and logs, that amounts match literal figures, and that
 * loading and refreshing behave as stated.
 */
import { drawState, failureLog, settle } from '@test/storyRunner';
import { act, screen } from '@testing-library/react-native';
import { getTextValue } from '@/dev/testkit/readers';
import { ShippingMethodValidators } from './shipping-method/ShippingMethodValidators';
import { stories } from './stories';

// The first drawing of a screen also compiles it.
jest.setTimeout(120_000);

/**
 * Built at load, because `test.each` needs its table before any test runs.
 */
const states = stories.flatMap((story) => story.state.map((state) => ({ story, state })));

function draw(screenName: string, title: string) {
  const found = states.find(({ story, state }) => story.screen === screenName && state.title === title);
  if (!found) throw new Error(`${screenName} has no state "${title}"`);
  return drawState(found.story, found.state);
}

/**
 * A state without `test` adds no row. The validator comes last, so the three placeholders of the
 * test name use up the titles before it.
 */
const validations = states.flatMap(({ story, state }) =>
  (state.test ?? []).map((validator) => [story.screen, state.title, validator.title, validator] as const),
);

test.each(validations)('%s, %s: %s', async (screenName, title, _sentence, validator) => {
  const validation = await draw(screenName, title);
  try {
    validator.validate(validation);
  } catch (cause) {
    // The kit logs the component before it rethrows, so the last call names the one that failed,
    // while `cause` keeps the assertion's own message.
    throw new Error(`Not as expected: ${JSON.stringify(failureLog.mock.lastCall)}`, { cause });
  }
});

test('a validator fails on a state that it does not describe, and logs the component', async () => {
  const validation = await draw('ShippingMethodScreen', 'COD Disable');

  expect(() => ShippingMethodValidators.shippingTypeAllValidator.validate(validation)).toThrow();
  // The whole list of calls is matched, so a second logged component would fail this too.
  expect(failureLog.mock.calls).toMatchObject([['Test View', { id: 'viewDisableOverlay' }]]);
});

// Its validators work the amounts out by the screen's own rule, and would agree with a fault in it.
test.each([
  ['Area 1 - Semua stock mencukupi', 'Rp98.802.000'],
  ['Area 1 - Beberapa stock mencukupi', 'Rp49.401.000'],
  ['Area 1 - Semua stock tidak mencukupi', 'Rp0'],
])('the checkout detail of "%s" lists two of the three lines and totals %s', async (title, total) => {
  await draw('CheckoutDetailScreen', title);

  // Compares order and length as well, so a third line on the screen would fail it.
  expect(screen.getAllByTestId('txtSkuCode').map(getTextValue)).toEqual(['TVAA01BK', 'TVAA01RE']);
  expect(getTextValue(screen.getByTestId('txtTotal'))).toBe(total);
});

test('a "Loading" state holds its answer back', async () => {
  await draw('ShippingMethodScreen', 'Loading');
  // Moves the fake clock well on, so that an answer which was merely late would have arrived.
  await act(() => jest.advanceTimersByTimeAsync(5000));

  expect(screen.queryByTestId('txtShippingTitle')).toBeNull();
  expect(screen.getByTestId('viewShippingMethodPlaceholder', { includeHiddenElements: true })).toBeTruthy();
});

test('a refresh gets the same answer again', async () => {
  await draw('ShippingMethodScreen', 'All Type');
  act(() => screen.getByTestId('listShippingMethod').props.refreshControl.props.onRefresh());
  // The old answer must be gone first, or finding the shop below could mean that nothing was
  // fetched again.
  expect(screen.queryByText('Toko Cikupa')).toBeNull();
  await settle();

  expect(screen.getByText('Toko Cikupa')).toBeTruthy();
});

test.each([
  ['CheckoutDetailScreen', 'Area 2 - Case 8 - Beberapa stock tersedia - Bisa PO', 'Stok Sisa 5'],
  ['VideoShoppingScreen', 'All Video', 'Maaf, video tidak ditemukan.'],
])('%s, %s, has no validator and shows "%s"', async (screenName, title, text) => {
  await draw(screenName, title);
  expect(screen.getByText(text)).toBeTruthy();
});
