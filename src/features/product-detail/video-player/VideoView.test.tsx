/*
 * Drives `VideoView` from the side of its web page: `post` plays the messages a page would send,
 * and `commands` reads back the scripts that the view injected. Time is faked, so polling and the
 * hiding of the controls move only when a test advances it. The first test needs no view and runs
 * the page's own script in a bare context.
 */
import { runInNewContext } from 'node:vm';
import { phone } from '@test/sdk/phone';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { formatTime } from '@/i18n/clock';
import { playerPage } from './playerPage';
import { VideoView } from './VideoView';
import { videoPictureUrl } from './videoRules';

const data = { videoId: 'abcdefghijk' };
/**
 * The scripts are joined by line breaks, so a pattern that checks their order needs the `s` flag.
 */
const commands = () => phone.records.webViewScripts.join('\n');

/**
 * Without a value, `JSON.stringify` drops `data`, which is the form `playerReady` has.
 */
function post(eventType: string, value?: number) {
  const nativeEvent = { data: JSON.stringify({ eventType, data: value }) };
  fireEvent(screen.getByTestId(/view(Full|Inline)Video/), 'message', { nativeEvent });
}

// The timers are faked before a test renders, so that those the view starts are fake ones.
beforeEach(() => {
  phone.reset();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

// The ids try quotes, a closing tag, a comment opening, a trailing backslash and path steps in
// turn.
test.each(["'+attack+'a", '"+attack+"a', '</script><b', '<!--<script', 'abcdefghij\\', '../../admin'])(
  'the id %s stays a plain value in the script and in a path',
  (videoId) => {
    const script = playerPage(videoId).match(/<script>(.*?)<\/script/s)?.[1];
    const Player = jest.fn();
    const document = {
      createElement: () => ({}),
      getElementsByTagName: () => [{ parentNode: { insertBefore() {} } }],
    };
    // The script loads the API as it runs, hence the stubbed `document`; the ready callback is
    // then called by hand.
    runInNewContext(`${script}; onYouTubeIframeAPIReady();`, { YT: { Player }, document });

    expect(script).not.toContain('<');
    expect(Player.mock.calls[0][1].videoId).toBe(videoId);
    // The id is the last segment but one, before the file name. An unescaped slash would split it.
    const segment = new URL(videoPictureUrl(videoId, 'default.jpg')).pathname.split('/').at(-2) ?? '';
    expect(decodeURIComponent(segment)).toBe(videoId);
  },
);

test('minutes are not carried into hours', () => {
  // 3725 seconds are 62 minutes and 5 seconds, and 61.9 is cut to 61, not rounded up.
  expect([0, 61.9, 3725].map(formatTime)).toEqual(['00:00', '01:01', '62:05']);
});

test('the full player carries on with sound, hides its controls, and offers a replay at the end', () => {
  render(<VideoView data={{ ...data, seekTo: 4 }} />);
  post('playerReady');
  expect(commands()).toMatch(/seekTo\(4, true\).*playVideo.*unMute/s);

  act(() => jest.advanceTimersByTime(3000));
  expect(screen.queryByLabelText('Jeda')).toBeNull();

  post('playerStateChange', 0);
  expect(commands()).toMatch(/seekTo\(0\.1, true\).*pauseVideo/s);
  expect(screen.getByLabelText('Putar ulang')).toBeTruthy();
});

test('an inactive player neither starts nor overwrites the shared state when its page becomes ready', () => {
  const onUpdateState = jest.fn();
  render(<VideoView data={data} isViewActive={false} onUpdateState={onUpdateState} />);
  post('playerReady');
  // This changes the playback state, which an active player would report.
  post('getCurrentTime', 0);
  expect(commands()).not.toContain('playVideo');
  expect(onUpdateState).not.toHaveBeenCalled();
});

test('a video without a duration has no controls and is not asked for its time', () => {
  render(<VideoView data={data} isSimpleMode />);
  post('playerReady');
  post('getDuration', 0);
  // Drops the commands sent so far. With polling on, the next second would bring eight more.
  phone.reset();
  act(() => jest.advanceTimersByTime(1000));
  expect(commands()).toBe('');
  expect(screen.queryByLabelText('Nyalakan suara')).toBeNull();
});
