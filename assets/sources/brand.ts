import { alone, glyph } from './glyphs';
import * as prop from './props';
import {
  circle,
  faded,
  gradient,
  group,
  ink,
  line,
  type Picture,
  picture,
  place,
  rect,
  resized,
  ring,
  text,
} from './svg';

const { white, navy, deep, ocean, blue, sky, mist, pale, flame, yellow, silver, cloud } = ink;

const mark = prop.bag(blue, white);
const markOnColor = prop.bag(white, blue, yellow);

const wordmark = (first: string, second: string) =>
  `<tspan fill="${first}">torvak</tspan><tspan fill="${second}">store</tspan>`;

const logo = (symbol: string, first: string, second: string) =>
  picture(
    300,
    75,
    place(symbol, 45, 35, 54),
    text(wordmark(first, second), 78, 52, 34, first, { anchor: 'start' }),
  );

const stackedLogo = group(place(mark, 50, 38, 52), text(wordmark(white, sky), 50, 82, 15, white));

const GOODS = [
  'headphones',
  'laptop',
  'camera',
  'smartphone',
  'watch',
  'gamepad-2',
  'lamp',
  'tv',
  'cooking-pot',
  'speaker',
  'bike',
];

/** Outlines of what the shop sells, strewn over an area. */
function goodsPattern(width: number, height: number, color: string) {
  const step = 64;
  const columns = Math.ceil(width / step) + 1;
  const rows = Math.ceil(height / step);
  const cells = Array.from({ length: columns * rows }, (_, cell) => {
    const row = Math.floor(cell / columns);
    const x = (cell % columns) * step + (row % 2) * (step / 2);
    const outline = glyph(GOODS[cell % GOODS.length] ?? 'tv', color, { weight: 1.4 });
    return place(outline, x, (row + 0.5) * step, 28, cell % 2 ? 14 : -14);
  });
  return group(...cells);
}

function animation(width: number, height: number, draw: (turn: number) => string): Picture {
  const count = 20;
  return { width, height, frames: Array.from({ length: count }, (_, frame) => draw(frame / count)) };
}

const swing = (turn: number) => Math.sin(turn * 2 * Math.PI);

export const brand = {
  torvakLogo: logo(mark, navy, blue),
  logo: resized(logo(mark, navy, blue), 160, 40),
  clearLogo: resized(logo(markOnColor, white, white), 160, 40),
  launch: alone(stackedLogo, 200),
  ignite: alone(group(rect(0, 0, 100, 100, navy, 22), place(prop.rocket, 50, 50, 72, 45)), 60),
  igniteClear: alone(place(prop.rocket, 50, 50, 100, 45), 60),
  placeholderTorvak: alone(
    group(rect(0, 0, 100, 100, cloud), place(prop.bag(silver, cloud, silver), 50, 50, 44)),
    100,
  ),
  // The middle stays free for the update's progress bar.
  splashImg: picture(
    375,
    812,
    rect(0, 0, 375, 812, navy),
    faded(0.08, goodsPattern(375, 812, sky)),
    place(stackedLogo, 187.5, 290, 220),
  ),
  background: picture(
    250,
    540,
    rect(0, 0, 250, 540, deep),
    faded(0.08, circle(230, 40, 130, white), circle(10, 500, 150, white)),
  ),
  tileBg: picture(128, 128, rect(0, 0, 128, 128, pale), goodsPattern(128, 128, mist)),
  profileBackground: picture(
    375,
    220,
    gradient(375, 220, blue, ocean),
    faded(0.13, goodsPattern(375, 220, white)),
  ),
  backgroundHeaderLogin: picture(
    349,
    256,
    `<linearGradient id="fall" x2="0" y2="1"><stop stop-color="white"/><stop offset="0.9" stop-color="black"/></linearGradient>`,
    `<mask id="fade">${rect(0, 0, 349, 256, 'url(#fall)')}</mask>`,
    `<g mask="url(#fade)">${rect(0, 0, 349, 256, mist)}${faded(0.5, goodsPattern(349, 192, sky))}</g>`,
  ),
  // A GIF has no soft edges, so both animations stand on a solid plate.
  torvakLoading: animation(50, 50, (turn) =>
    group(
      circle(25, 25, 25, white),
      ring(25, 25, 21, pale, 3),
      place(line('M50 8a42 42 0 0 1 42 42', blue, 6), 25, 25, 50, turn * 360),
      place(mark, 25, 24, 24, swing(turn) * 8),
    ),
  ),
  hutTorvakGif: animation(73, 90, (turn) =>
    group(
      circle(36.5, 38, 34, blue),
      place(prop.gift, 36.5, 35 - Math.abs(swing(turn)) * 3, 42, swing(turn) * 9),
      place(prop.sparkle(white), 12, 30, 8 + swing(turn) * 4),
      place(prop.sparkle(white), 61, 27, 8 - swing(turn) * 4),
      rect(3, 59, 67, 29, flame, 8),
      text('HUT', 36.5, 73, 13, yellow),
      text('TORVAK', 36.5, 84, 11, white),
    ),
  ),
};

/** What the operating system shows for the app, at sizes in pixels. */
export const launcherPictures = {
  icon: alone(group(gradient(100, 100, blue, ocean), place(markOnColor, 50, 48, 64)), 1024),
  // Launchers may cut away all but the middle 61 % of this one.
  'adaptive-icon': alone(group(gradient(100, 100, blue, ocean), place(markOnColor, 50, 49, 44)), 1024),
  splash: alone(place(stackedLogo, 50, 50, 72), 1024),
  'notification-icon': alone(
    `<mask id="bag">${prop.bag(white, 'black', white)}</mask><g mask="url(#bag)">${rect(0, 0, 100, 100, white)}</g>`,
    96,
  ),
};
