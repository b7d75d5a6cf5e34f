/*
 * Checks which YouTube links yield a video id and which yield undefined.
 */
import { getVideoIdFromUrl } from './videoLink';

// The id that begins with "v" must keep that letter. The one with ten characters is a character
// short and so is refused.
test.each([
  ['https://www.youtube.com/watch?v=aB3_dE6-gH9&t=4', 'aB3_dE6-gH9'],
  ['https://youtu.be/aB3_dE6-gH9?t=30', 'aB3_dE6-gH9'],
  ['https://youtu.be/vB3_dE6-gH9', 'vB3_dE6-gH9'],
  ['https://www.youtube.com/embed/aB3_dE6-gH9#top', 'aB3_dE6-gH9'],
  ['https://www.youtube.com/v/first/u/1/aB3_dE6-gH9', 'aB3_dE6-gH9'],
  ['https://www.youtube.com/watch?feature=share&v=aB3_dE6-gH9', undefined],
  ['https://youtu.be/aB3_dE6-gH', undefined],
  ['', undefined],
  [null, undefined],
])('%p holds the id %p', (link, id) => {
  expect(getVideoIdFromUrl(link)).toBe(id);
});
