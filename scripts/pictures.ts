// Renders the drawings in assets/sources to picture files and writes the tables that name them.
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { banners } from '../assets/sources/banners';
import { brand, launcherPictures } from '../assets/sources/brand';
import { icons } from '../assets/sources/icons';
import { illustrations } from '../assets/sources/illustrations';
import { marks } from '../assets/sources/marks';
import type { Picture } from '../assets/sources/svg';

const FOLDER = 'assets/images';
const PIXELS_PER_POINT = 3;
const MIN_PIXELS = 72;
const FRAME_MS = 50;
const GENERATED = '// Written by `npm run pictures` from assets/sources. Do not edit.';

const fontFiles = ['500Medium', '700Bold', '700Bold_Italic'].map(
  (face) => `node_modules/@expo-google-fonts/poppins/${face}/Poppins_${face}.ttf`,
);

function drawFrame(
  { width, height, viewBox = `0 0 ${width} ${height}` }: Picture,
  frame: string,
  scale: number,
) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="${viewBox}">${frame}</svg>`;
  return new Resvg(svg, { font: { fontFiles, loadSystemFonts: false } }).render().asPng();
}

// Small icons get extra pixels, since some views draw them larger than their natural size.
const scaleOf = ({ width, height }: Picture) =>
  Math.max(PIXELS_PER_POINT, Math.ceil(MIN_PIXELS / Math.max(width, height)));

const formatOf = (picture: Picture) => picture.format ?? (picture.frames.length > 1 ? 'gif' : 'png');

function encode(picture: Picture, scale: number) {
  const frames = picture.frames.map((frame) => drawFrame(picture, frame, scale));
  switch (formatOf(picture)) {
    case 'gif':
      return sharp(frames, { join: { animated: true } }).gif({
        delay: frames.map(() => FRAME_MS),
        loop: 0,
        colours: 64,
        dither: 0,
      });
    case 'jpg':
      return sharp(frames[0]).jpeg({ quality: 90 });
    case 'png':
      return sharp(frames[0]).png({ palette: true, compressionLevel: 9 });
  }
}

// Android's resource names ignore case, so two keys that differ only in it would overwrite each other.
function assertDistinct(keys: string[]) {
  const names = keys.map((key) => key.toLowerCase());
  const repeated = names.filter((name, index) => names.indexOf(name) !== index);
  if (repeated.length > 0) throw new Error(`Picture keys are not distinct: ${repeated.join(', ')}`);
}

function writeTables(pictures: { key: string; file: string; picture: Picture }[]) {
  const sources = pictures.map(({ key, file }) => `  ${key}: require('../../${FOLDER}/${file}'),`);
  writeFileSync(
    'src/theme/Images.ts',
    `${GENERATED}
import type { ImageRequireSource } from 'react-native';

const pictures = {
${sources.join('\n')}
};

export type ImageKey = keyof typeof pictures;

/** A file's pixel size is not its size on screen, so a view always gives one; see \`ImageSizes\`. */
export const Images: Readonly<Record<ImageKey, ImageRequireSource>> = pictures;
`,
  );
  const sizes = pictures.map(
    ({ key, picture }) => `  ${key}: { width: ${picture.width}, height: ${picture.height} },`,
  );
  writeFileSync(
    'src/theme/ImageSizes.ts',
    `${GENERATED}

/** The natural size of each picture of \`Images\` in layout points, usable as a style. */
export const ImageSizes = {
${sizes.join('\n')}
} as const;
`,
  );
}

async function main() {
  const pictures = [brand, illustrations, banners, marks, icons]
    .flatMap((set) => Object.entries<Picture>(set))
    .map(([key, picture]) => ({ key, picture, file: `${key}.${formatOf(picture)}` }));
  assertDistinct(pictures.map(({ key }) => key));

  mkdirSync(FOLDER, { recursive: true });
  await Promise.all([
    ...pictures.map(({ picture, file }) => encode(picture, scaleOf(picture)).toFile(`${FOLDER}/${file}`)),
    ...Object.entries(launcherPictures).map(([name, picture]) =>
      encode(picture, 1).toFile(`assets/${name}.png`),
    ),
  ]);
  writeTables(pictures);

  const stale = readdirSync(FOLDER).filter((name) => !pictures.some(({ file }) => file === name));
  for (const name of stale) rmSync(`${FOLDER}/${name}`);
}

main().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
