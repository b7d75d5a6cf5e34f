/*
 * Draws a promotional banner as SVG text: a gradient ground, products on a round stage, and a
 * title, subtitle and button. The picture's proportions decide whether words and goods sit side by
 * side or one above the other, and each part then fits itself into the box it is handed. Lettering
 * is sized from estimated widths, so wrapping, shrinking and centring happen before any text is
 * drawn. No state is kept between calls.
 */
import type { Palette } from '../palettes';
import type { ProductKind } from '../productKinds';
import { placeProduct } from '../products/drawProduct';
import { MATERIALS } from '../products/materials';
import {
  circle,
  ellipse,
  gradient,
  mix,
  moved,
  path,
  rect,
  repeat,
  ring,
  type Shapes,
  sizeToFit,
  svg,
  text,
  textWidth,
} from '../svg';

interface PromotionScene {
  title: string;
  subtitle: string;
  action: string;
  palette: Palette;
  kinds: ProductKind[];
  width: number;
  height: number;
}

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Words beside the goods in a wide picture, and above them in a tall one. */
export function drawPromotion(scene: PromotionScene): string {
  const { width, height, palette } = scene;
  // Turns fractions of the picture into pixels: at 1280 by 500, part(0.06, 0.12, 0.45, 0.76)
  // starts at 76.8, 60 and measures 576 by 380.
  const part = (x: number, y: number, w: number, h: number): Box => ({
    x: x * width,
    y: y * height,
    width: w * width,
    height: h * height,
  });
  // 1280 by 500 counts as wide because 1280 exceeds 625; a square does not, and gets the stacked
  // layout.
  const isWide = width > height * 1.25;
  const [words, stage] = isWide
    ? [part(0.06, 0.12, 0.45, 0.76), part(0.53, 0.08, 0.44, 0.84)]
    : [part(0.09, 0.08, 0.82, 0.32), part(0.04, 0.41, 0.92, 0.5)];
  return svg(width, height, [
    MATERIALS,
    gradient('ground', 'diagonal', [palette.from, palette.to]),
    rect(0, 0, width, height, 0, 'url(#ground)'),
    moved(`scale(${width / 100} ${height / 100})`, path('M0 84Q26 70 52 88T100 74V100H0Z', '#ffffff14')),
    ring(0, 0, Math.min(width, height) * 0.3, '#ffffff12', Math.min(width, height) * 0.1),
    drawGoods(scene, scene.title ? stage : part(0.05, 0.08, 0.9, 0.84)),
    scene.title && drawWords(scene, words, isWide ? 'start' : 'middle'),
  ]);
}

const SPARKLE = 'M0-14Q2-2 14 0Q2 2 0 14Q-2 2-14 0Q-2-2 0-14Z';

/** Laid out on a stage of 560 by 440, which is then fitted into the box. */
function drawGoods({ kinds: [first, second, third], palette }: PromotionScene, box: Box): Shapes {
  // Without a first kind the stage goes too, circles and shadows included, leaving the ground and
  // the words.
  if (!first) return '';
  // The smaller ratio wins so that neither side overflows: a box of 563.2 by 420 allows 1.006
  // across but 0.955 down, so 0.955 is used.
  const scale = Math.min(box.width / 560, box.height / 440);
  // Exactly two kinds. The first then shifts 55 left to balance the second; with three it stays in
  // the centre.
  const isPair = second && !third;
  return moved(
    `translate(${box.x + box.width / 2} ${box.y + box.height / 2}) scale(${scale})`,
    circle(0, 0, 250, '#ffffff14'),
    circle(0, 0, 196, '#ffffff24'),
    [
      moved('translate(-215 -130) scale(1.3)', path(SPARKLE, palette.accent)),
      moved('translate(225 -150)', path(SPARKLE, '#ffffff')),
    ],
    repeat(3, (i) => circle(180 + i * 34, -196 + i * i * 28, 5 - i, palette.accent)),
    ellipse(0, 184, 272, 36, mix(palette.to, palette.from, 0.6)),
    ellipse(0, 170, 272, 36, mix(palette.to, '#ffffff', 0.5)),
    placeProduct(first, palette.goods, isPair ? -55 : 0, 166, second ? 400 : 440),
    second ? placeProduct(second, mix(palette.accent, palette.to, 0.15), 160, 186, 240) : '',
    third ? placeProduct(third, '#394152', -165, 186, 230) : '',
  );
}

/**
 * Greedy wrapping, with `width` in units of the letter size because textWidth measures at size 1.
 * A word too wide for a line still gets one to itself, and blank text gives no lines.
 */
function wrap(words: string, width: number): string[] {
  const lines: string[] = [];
  for (const word of words.split(/\s+/).filter(Boolean)) {
    // For the first word this reads "undefined ...", which the length check below keeps from being
    // used.
    const joined = `${lines.at(-1)} ${word}`;
    if (lines.length > 0 && textWidth(joined) <= width) lines[lines.length - 1] = joined;
    else lines.push(word);
  }
  return lines;
}

/** The largest lettering whose lines fit the given room. */
function fitLines(
  words: string,
  width: number,
  height: number,
  size: number,
): { lines: string[]; size: number } {
  const lines = wrap(words, width / size);
  // Wrapping cannot break a single long word, so line widths are tested as well as the total
  // height.
  const fits = lines.length * size * 1.2 <= height && lines.every((line) => textWidth(line) * size <= width);
  // Each retry is 6% smaller and wraps afresh, since smaller letters may need fewer lines: 100,
  // then 94, then 88.36.
  return fits ? { lines, size } : fitLines(words, width, height, size * 0.94);
}

function drawWords(
  { title, subtitle, action, palette }: PromotionScene,
  box: Box,
  anchor: 'start' | 'middle',
): Shapes {
  const unit = Math.min(box.height, box.width * 0.75);
  const heading = fitLines(title, box.width, box.height * (action ? 0.52 : 0.64), unit * 0.25);
  // Needs the heading's final size, because the subtitle starts at no more than 0.6 of it.
  const detail = fitLines(
    subtitle,
    box.width,
    box.height * (action ? 0.24 : 0.32),
    Math.min(Math.max(unit * 0.11, box.height * 0.1), heading.size * 0.6),
  );
  const headingHeight = heading.lines.length * heading.size * 1.14 + unit * 0.03;
  const detailHeight = detail.lines.length * detail.size * 1.25;
  const buttonHeight = action ? unit * 0.16 : 0;
  // Centres the whole block. The 1.3 covers the button and the gap of 0.3 of its height above it.
  const top = box.y + (box.height - headingHeight - detailHeight - buttonHeight * 1.3) / 2;
  const x = anchor === 'start' ? box.x : box.x + box.width / 2;

  // The label leaves one button height free, which buttonWidth adds back as room for the round
  // ends. With an empty action both heights and sizes come to 0.
  const labelSize = sizeToFit(action, box.width - buttonHeight, buttonHeight * 0.45);
  const buttonWidth = textWidth(action) * labelSize + buttonHeight;
  const buttonX = anchor === 'start' ? x : x - buttonWidth / 2;
  const buttonY = top + headingHeight + detailHeight + buttonHeight * 0.3;
  return [
    heading.lines.map((line, i) =>
      text(x, top + (i * 1.14 + 0.9) * heading.size, heading.size, palette.ink, line, { anchor }),
    ),
    detail.lines.map((line, i) =>
      text(x, top + headingHeight + (i * 1.25 + 0.95) * detail.size, detail.size, palette.ink, line, {
        anchor,
        weight: 500,
      }),
    ),
    action && [
      rect(buttonX, buttonY, buttonWidth, buttonHeight, buttonHeight / 2, palette.accent),
      text(
        buttonX + buttonWidth / 2,
        buttonY + buttonHeight / 2 + labelSize * 0.35,
        labelSize,
        '#1d2540',
        action,
      ),
    ],
  ];
}
