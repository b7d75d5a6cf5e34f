import { appState } from './appState';

const BYTES = 512 * 1024;

/** The library is evaluated on first use. iOS shows the folder to the customer, but no name with a leading dot. */
function spareFile() {
  const { File, Paths }: typeof import('expo-file-system') = require('expo-file-system');
  return new File(Paths.document, '.spare');
}

/** Gives back the room that a file holds for a full disk, on which even a removal needs some. */
export function freeSpareRoom() {
  try {
    spareFile().delete();
  } catch {
    // There is none, and the disk has to do without.
  }
}

// Leaving the app is a moment at which this keeps nobody waiting.
appState.subscribe((status) => {
  if (status === 'active') return;
  try {
    const file = spareFile();
    if (!file.exists) file.write('x'.repeat(BYTES));
  } catch {
    // A part of the file would only fill the disk.
    freeSpareRoom();
  }
});
