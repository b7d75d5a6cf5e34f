// Import this file ahead of the app's own, so that they all see its picture catalogue.
import { ApolloProvider } from '@apollo/client';
import { act, fireEvent, within } from '@testing-library/react-native';
import { STACK_SCREENS } from '@/app/routes/stackScreens';
import { DebugSettings } from '@/config/DebugSettings';
import { createMockClient, replay } from '@/dev/stories/mockClient';
import { destinationOf, type Story, type StoryState, type Validation } from '@/dev/stories/Story';
import { installTestRunner } from '@/dev/testkit/runner';
import { renderWithApp } from './renderWithApp';

// The preset loads every picture as the number 1, with which a check for the wrong one would pass.
jest.mock('@/theme/Images', () => {
  const names = Object.keys(jest.requireActual('@/theme/Images').Images);
  return { Images: Object.fromEntries(names.map((name, index) => [name, index + 1])) };
});

/** Enough for a chain of answers that come at once, and shorter than any toast or slide. */
const SETTLING_STEPS = 10;
const STEP_MS = 10;

/** The lines that the test's failed checks have logged, as `[label, details]`. */
export const failureLog = jest.fn();

DebugSettings.isMocking = true;

installTestRunner({
  assertSame: (actual, expected) => expect(actual).toBe(expected),
  // A press rises from the native view, which has the same test id, to whichever component handles it.
  press: (node) => fireEvent.press(within(node).getByTestId(String(node.props.testID))),
  // `fireEvent` would pass over an input that is not editable.
  changeText: ({ props }, text) => act(() => void (props.onChangeText as (text: string) => void)(text)),
  log: failureLog,
});

beforeEach(() => {
  failureLog.mockClear();
  // The "Loading" states hold their answers back for an hour.
  jest.useFakeTimers();
});

afterEach(() => jest.useRealTimers());

export async function settle(): Promise<void> {
  for (let step = 0; step < SETTLING_STEPS; step++) await act(() => jest.advanceTimersByTimeAsync(STEP_MS));
}

/** Draws a story's real screen in one of its states, and gives what a validator takes. */
export async function drawState(story: Story, state: StoryState): Promise<Validation<never>> {
  const client = createMockClient();
  replay(client, state.response);
  const route = destinationOf(story, state);
  const Screen = STACK_SCREENS[story.screen]();
  const { UNSAFE_root } = renderWithApp(
    <ApolloProvider client={client}>
      <Screen />
    </ApolloProvider>,
    { route },
  );
  await settle();

  // A story's own file has typed its parameters and answers.
  return {
    tree: UNSAFE_root,
    params: route[1] as never,
    getData: (document) =>
      state.response.find(({ request }) => request.query === document)?.result.data as never,
  };
}
