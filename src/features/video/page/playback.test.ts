/*
 * Plays short event sequences through the playback reducer, starting from a loaded video, and
 * compares the time label and the pause flag at the end.
 */
import { INITIAL_PLAYBACK, type PlaybackEvent, playbackAfter, timeLabel } from './playback';

/**
 * 200 seconds read as 03:20, the second half of each expected label.
 */
const loaded = playbackAfter(INITIAL_PLAYBACK, { type: 'load', duration: 200 });
const start = { type: 'seekStart' } as const;
const endAt = (time: number) => ({ type: 'seekEnd', time }) as const;
const progress = (time: number) => ({ type: 'progress', time }) as const;

// In the finger's case no seekEnd follows, so the video is still held paused by the seek, and the
// progress to 50 is ignored in favour of 9.
test.each<[string, PlaybackEvent[], string, boolean]>([
  ['a seek plays on', [start, endAt(65.9)], '01:05 / 03:20', false],
  ['a paused video stays paused after a seek', [{ type: 'tap' }, start, endAt(30)], '00:30 / 03:20', true],
  ['a seek to the end pauses', [start, endAt(200)], '03:20 / 03:20', true],
  [
    'the finger wins over the player',
    [start, { type: 'seekMove', time: 9 }, progress(50)],
    '00:09 / 03:20',
    true,
  ],
  ['the loop does not bring the poster back', [progress(199), progress(0)], '03:19 / 03:20', false],
])('%s', (_name, events, label, isPaused) => {
  const state = events.reduce(playbackAfter, loaded);
  expect([timeLabel(state), state.isPaused]).toEqual([label, isPaused]);
});
