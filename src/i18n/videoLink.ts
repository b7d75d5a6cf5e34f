const ID_LENGTH = 11;

// The greedy start picks the last marker. "v" is skipped only as "v=", as an id may begin with it.
const ID_AFTER_MARKER = /^.*(?:youtu\.be\/|v\/|\/u\/\w\/|embed\/|watch\?)\??(?:v?=)?([^#&?]*)/;

/** The id in a YouTube link of any form, if it holds one. */
export function getVideoIdFromUrl(link: string | null | undefined): string | undefined {
  const candidate = link?.match(ID_AFTER_MARKER)?.[1];
  return candidate?.length === ID_LENGTH ? candidate : undefined;
}
