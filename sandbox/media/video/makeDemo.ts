// Remakes demo.mp4, which is committed so that nobody else needs ffmpeg:
//   npx tsx sandbox/media/video/makeDemo.ts
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { PALETTES } from '../palettes';
import { placeProduct } from '../products/drawProduct';
import { MATERIALS } from '../products/materials';
import { renderPng } from '../render';
import { circle, rect, svg, text } from '../svg';
import { DEMO_VIDEO_SECONDS } from '../urls';

const FRAME_RATE = 15;
const SCENES = [
  { kind: 'headphones', title: 'Suara Jernih', palette: PALETTES.purple },
  { kind: 'air-fryer', title: 'Masak Praktis', palette: PALETTES.orange },
  { kind: 'smartwatch', title: 'Makin Aktif', palette: PALETTES.teal },
] as const;
/**
 * 12 seconds × 15 frames ÷ 3 scenes is 60 frames, or four seconds each. Keep it whole: Array.from
 * drops a fraction and the clip would come out short.
 */
const FRAMES_PER_SCENE = (DEMO_VIDEO_SECONDS * FRAME_RATE) / SCENES.length;

function drawFrame({ kind, title, palette }: (typeof SCENES)[number], frame: number): string {
  const seconds = frame / FRAME_RATE;
  // Falls from 1 to 0 over the first 0.6 seconds, cubed so that the slide slows as it ends. At 0.3
  // seconds it is 0.125, which puts the product 25 pixels right of centre.
  const stillToSlide = Math.max(0, 1 - seconds / 0.6) ** 3;
  // One rise and fall of 8 pixels takes two seconds, so a four-second scene ends where its hover
  // began.
  const hover = Math.round(Math.sin(seconds * Math.PI) * 8);
  return svg(360, 640, [
    MATERIALS,
    rect(0, 0, 360, 640, 0, palette.from),
    circle(180, 330, 150, palette.to),
    text(180, 120, 34, palette.ink, title),
    text(180, 150, 16, palette.accent, 'Produk Viral Torvak', { weight: 500 }),
    placeProduct(kind, palette.goods, 180 + stillToSlide * 200, 450 + hover, 320),
  ]);
}

async function makeDemo() {
  const drawings = SCENES.flatMap((scene) =>
    Array.from({ length: FRAMES_PER_SCENE }, (_, frame) => drawFrame(scene, frame)),
  );
  // Promise.all keeps the order of the drawings, whichever finishes first.
  const frames = await Promise.all(drawings.map(renderPng));
  const input = `-y -loglevel error -f image2pipe -framerate ${FRAME_RATE} -i -`;
  // A key frame every 30 frames, or two seconds, helps seeking; faststart puts the index first so
  // playback can begin before the download ends.
  const output = `-c:v libx264 -profile:v main -pix_fmt yuv420p -preset veryslow -crf 27 -g ${FRAME_RATE * 2} -movflags +faststart`;
  // The options are split on spaces, so the output path is added separately and may itself contain
  // spaces.
  execFileSync('ffmpeg', [...`${input} ${output}`.split(' '), join(__dirname, 'demo.mp4')], {
    input: Buffer.concat(frames),
  });
}

void makeDemo();
