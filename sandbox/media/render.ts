/*
 * Turns SVG text into PNG bytes, looking first in a map of promises, then in a folder of files
 * named by the SVG's hash. Only a miss in both renders the drawing, which is then saved for later
 * runs.
 */
import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';

const CACHE_FOLDER = join(__dirname, '../../.build/media');
const MOST_IN_MEMORY = 600;

const FONT_FOLDER = join(__dirname, '../../node_modules/@expo-google-fonts/poppins');
const FONT_FILES = ['500Medium', '700Bold'].map((face) => join(FONT_FOLDER, face, `Poppins_${face}.ttf`));

/**
 * Holding promises rather than buffers lets requests that arrive during a render share it.
 */
const pictures = new Map<string, Promise<Buffer>>();

/** Cached by the drawing's content, so a changed drawing is never served stale. */
export function renderPng(svg: string): Promise<Buffer> {
  const key = createHash('sha256').update(svg).digest('hex');
  const known = pictures.get(key);
  if (known) return known;

  const file = join(CACHE_FOLDER, `${key}.png`);
  const picture = readFile(file).catch(() => renderToFile(svg, file));
  // The whole map is emptied at 600 entries; saved files remain readable.
  if (pictures.size >= MOST_IN_MEMORY) pictures.clear();
  pictures.set(key, picture);
  // A failure is forgotten, so the next request tries again.
  picture.catch(() => pictures.delete(key));
  return picture;
}

async function renderToFile(svg: string, file: string): Promise<Buffer> {
  const image = await renderAsync(svg, { font: { loadSystemFonts: false, fontFiles: FONT_FILES } });
  const png = image.asPng();
  // Several sandboxes share the folder: the file appears whole or not at all.
  const draft = `${file}.${randomUUID()}`;
  await mkdir(CACHE_FOLDER, { recursive: true });
  await writeFile(draft, png);
  await rename(draft, file);
  return png;
}
