// The objects that illustrations are composed of, each in a box of 100 by 100.
import { glyph } from './glyphs';
import { circle, faded, group, ink, line, place, rect, ring, shape, text } from './svg';

/**
 * Read once as the module loads: constants such as `parcel` keep these colours baked into their
 * markup, while functions such as `bag` also take some at each call.
 */
const {
  white,
  navy,
  deep,
  ocean,
  blue,
  sky,
  ice,
  mist,
  pale,
  flame,
  orange,
  apricot,
  sand,
  yellow,
  lemon,
  red,
  leaf,
} = ink;

/**
 * Each side bends towards a control point near the centre, such as (56, 44), which makes the
 * points thin. The tips touch all four edges of the box, so placed at size 20 it is 20 wide.
 */
export const sparkle = (color: string) =>
  shape('M50 0Q56 44 100 50Q56 56 50 100Q44 56 0 50Q44 44 50 0Z', color);

export const star = (color: string) => glyph('star', color, { fill: color });

export const bolt = (color: string) => shape('M60 3 15 58h29l-6 39 47-57H55Z', color);

/**
 * The handle comes first because its ends at y 32 must disappear behind the body, which starts at
 * y 28. The letter is a T made of two strokes.
 */
export const bag = (body: string, letter: string, handle: string = orange) =>
  group(
    line('M35 32v-8a15 15 0 0 1 30 0v8', handle, 7),
    shape('M23 28h54a8 8 0 0 1 8 7l5 48a11 11 0 0 1-11 12H21a11 11 0 0 1-11-12l5-48a8 8 0 0 1 8-7Z', body),
    line('M35 49h30M50 49v28', letter, 10),
  );

/**
 * The three faces meet at (50, 48). The white tape follows their edges: at x 24 the top's left
 * edge lies at 28 - 16 × 20 / 42 = 20.4, where the tape starts, and at x 77 it folds down the
 * right face. Moving a corner means working these points out again.
 */
export const parcel = group(
  shape('M50 8 92 28 50 48 8 28Z', sand),
  shape('M8 28 50 48v46L8 74Z', apricot),
  shape('M92 28 50 48v46l42-20Z', orange),
  shape('M24 20.4 35 15.1 77 35.100v17l-11 5.300v-17Z', white),
  line('M16 66l13 6M16 58l8 4', white, 2.5),
);

/**
 * The four flaps hinge on the edges of the opening and come last, since the two front ones hang
 * over the side faces.
 */
export const openBox = group(
  shape('M50 24 86 40 50 56 14 40Z', flame),
  shape('M14 40 50 56v40L14 79Z', apricot),
  shape('M86 40 50 56v40l36-17Z', orange),
  shape(
    'M14 40 50 24 38 12 2 28ZM86 40 50 24 62 12 98 28ZM14 40 50 56 38 70 2 54ZM86 40 50 56 62 70 98 54Z',
    sand,
  ),
);

/**
 * The frame is drawn over the basket and follows its left edge: at y 64 it passes x 30.6, beside
 * the basket's corner at 31.
 */
export const cart = group(
  shape('M22 26h68a4 4 0 0 1 4 5l-7 27a8 8 0 0 1-8 6H31Z', blue),
  line('M43 37l2 16M58 37v16M74 37l-3 16', mist, 4),
  line('M6 14h9a5 5 0 0 1 5 4l12 52a7 7 0 0 0 7 5h43', deep, 5),
  circle(41, 88, 7, orange),
  circle(76, 88, 7, orange),
);

/**
 * `content` must be a prop in the usual box of 100. At size 34 around (50, 44) it fills x 33 to 67
 * and y 27 to 61, clear of the notch above and the bars below.
 */
export const phone = (content: string) =>
  group(
    rect(23, 2, 54, 96, deep, 10),
    rect(27, 6, 46, 88, white, 7),
    rect(41, 9, 18, 4, deep, 2),
    place(content, 50, 44, 34),
    rect(35, 68, 30, 4, mist, 2),
    rect(35, 78, 30, 8, blue, 4),
  );

/**
 * The glare has its corners on the top and bottom edges of the screen, y 25 and 67, so it needs no
 * clipping. If the screen is resized, they have to move along.
 */
export const laptop = group(
  rect(14, 20, 72, 52, deep, 6),
  rect(19, 25, 62, 42, sky, 2),
  faded(0.35, shape('M19 67 58 25h14L33 67Z', white)),
  shape('M2 72h96v2a7 7 0 0 1-7 7H9a7 7 0 0 1-7-7Z', ice),
);

export const headphones = group(
  line('M18 62V48a32 32 0 0 1 64 0v14', deep, 8),
  rect(8, 54, 24, 36, flame, 11),
  rect(68, 54, 24, 36, flame, 11),
  rect(26, 52, 9, 40, deep, 4),
  rect(65, 52, 9, 40, deep, 4),
);

/**
 * The flap comes last and reaches down to about y 58, which hides the peak of the lower fold at y
 * 44.
 */
export const envelope = group(
  rect(6, 20, 88, 62, blue, 8),
  shape('M8 79 50 44l42 35a8 8 0 0 1-6 3H14a8 8 0 0 1-6-3Z', ocean),
  shape('M8 23a8 8 0 0 1 6-3h72a8 8 0 0 1 6 3L55 56a8 8 0 0 1-10 0Z', sky),
);

/**
 * Only the glass is see-through. The ring is drawn after the handle, so that it covers the
 * handle's round end.
 */
export const magnifier = group(
  line('M64 64 88 88', orange, 12),
  faded(0.85, circle(42, 42, 30, white)),
  ring(42, 42, 30, deep, 8),
  line('M26 40a17 17 0 0 1 14-14', ice, 5),
);

/**
 * The tip is at (50, 98), not at the centre that `place` positions. Placed at y 40 with size 50,
 * the pin points at 40 + 48 × 0.5 = 64.
 */
export const pin = (color: string) =>
  group(
    shape('M50 98C30 76 15 58 15 38a35 35 0 0 1 70 0c0 20-15 38-35 60Z', color),
    circle(50, 38, 14, white),
  );

export const map = group(
  shape('M4 28 35 18v58L4 86Z', ice),
  shape('M35 18l30 10v58L35 76Z', sky),
  shape('M65 28 96 18v58L65 86Z', ice),
  shape('M72 66l18-6v12l-18 6ZM10 34l16-5v12l-16 5Z', leaf),
  line('M12 70c14-22 26 0 40-8s18-20 36-22', white, 3, '1 6'),
);

/**
 * Five stripes of 18 run from x 5 to 95. Even ones are orange, so both outer stripes match.
 */
const awning = [0, 1, 2, 3, 4].map((stripe) =>
  shape(`M${5 + stripe * 18} 28h18v14a9 9 0 0 1-18 0Z`, stripe % 2 ? sand : orange),
);

export const store = group(
  rect(11, 36, 78, 54, white),
  line('M11 40v50M89 40v50', ice, 1.5),
  rect(14, 10, 72, 20, blue, 4),
  text('torvak', 50, 24, 12, white),
  ...awning,
  rect(19, 58, 34, 22, ice, 2),
  line('M27 74l9-10M36 74l6-7', white, 2),
  rect(61, 58, 20, 32, ocean, 2),
  circle(65, 75, 1.5, white),
  rect(4, 88, 92, 5, deep, 2.5),
);

/**
 * Wheels come last to overlap the body. `flatMap` with the spread gives `group` plain strings,
 * tyre before hub, because a later shape paints over an earlier one.
 */
export const truck = group(
  rect(4, 22, 58, 50, blue, 6),
  shape('M64 36h15a6 6 0 0 1 5 3l11 15v13a5 5 0 0 1-5 5H64Z', orange),
  shape('M70 42h8l9 12H70Z', white),
  place(bag(white, blue, yellow), 33, 44, 30),
  ...[24, 77].flatMap((x) => [circle(x, 73, 10, deep), circle(x, 73, 4, white)]),
);

export const wallet = group(
  shape('M16 32 68 10l10 24Z', leaf),
  shape('M30 32 80 18l4 16Z', yellow),
  rect(6, 28, 84, 60, blue, 11),
  rect(62, 47, 34, 22, deep, 9),
  circle(74, 58, 4.5, yellow),
);

export const bankCard = (color: string) =>
  group(
    rect(2, 20, 96, 60, color, 8),
    rect(12, 36, 17, 13, lemon, 3),
    line('M13 61h12M32 61h12M51 61h12M70 61h12', white, 4),
    faded(0.5, line('M13 71h26', white, 3), circle(82, 34, 6, white)),
  );

export const coin = group(
  circle(50, 50, 48, yellow),
  ring(50, 50, 37, lemon, 5),
  text('Rp', 50, 62, 36, white),
);

export const clipboard = group(
  rect(14, 10, 72, 86, blue, 8),
  rect(20, 17, 60, 73, white, 4),
  rect(35, 4, 30, 16, deep, 5),
  ...[36, 53, 70].flatMap((y) => [circle(31, y, 4, apricot), line(`M42 ${y}h28`, mist, 5)]),
);

/**
 * The six steps of the torn edge add up to -64 across and 0 down, which leads from (82, 96) to
 * (18, 96). A changed tooth must be made up for in another, or the left side slants.
 */
export const receipt = group(
  shape('M18 10a6 6 0 0 1 6-6h52a6 6 0 0 1 6 6v86l-11-7-10 7-11-7-11 7-10-7-11 7Z', white),
  shape('M18 10a6 6 0 0 1 6-6h52a6 6 0 0 1 6 6v16H18Z', blue),
  line('M29 40h42M29 53h28M29 66h36', ice, 5),
  line('M38 15h24', white, 4),
);

export const folder = group(
  shape('M6 24a7 7 0 0 1 7-7h24l9 10h41a7 7 0 0 1 7 7v40H6Z', ocean),
  rect(15, 32, 70, 30, white, 3),
  rect(6, 40, 88, 46, sky, 7),
  line('M38 63h24', white, 5),
);

export const padlock = group(
  line('M31 46V30a19 19 0 0 1 38 0v16', deep, 9),
  rect(16, 42, 68, 52, yellow, 11),
  circle(50, 63, 7, deep),
  line('M50 65v13', deep, 6),
);

/**
 * The wedge ends at (72, 68), which is 25 from the centre at (50, 56), the same as its radius. The
 * long hand points nearly the same way, so the two should be moved together.
 */
export const stopwatch = group(
  line('M42 6h16M50 6v12M79 21l5 5', deep, 7),
  circle(50, 56, 40, blue),
  circle(50, 56, 31, white),
  shape('M50 56V31a25 25 0 0 1 22 37Z', sand),
  line('M50 36v20l14 8', deep, 5),
  circle(50, 56, 5, orange),
);

export const hourglass = group(
  shape('M26 12h48c0 24-8 28-18 38 10 10 18 14 18 38H26c0-24 8-28 18-38-10-10-18-14-18-38Z', ice),
  shape('M34 28h32c-3 9-9 13-16 20-7-7-13-11-16-20ZM31 88c2-11 10-15 19-21 9 6 17 10 19 21Z', orange),
  line('M22 10h56M22 90h56', deep, 8),
);

/**
 * Only the lower cell of the middle column, at x 44, is orange, as the marked day.
 */
export const calendar = group(
  rect(8, 14, 84, 78, ice, 10),
  rect(11, 20, 78, 69, white, 7),
  shape('M8 24a10 10 0 0 1 10-10h64a10 10 0 0 1 10 10v14H8Z', blue),
  line('M30 8v14M70 8v14', deep, 6),
  ...[20, 44, 68].flatMap((x) => [
    rect(x, 48, 12, 11, mist, 3),
    rect(x, 68, 12, 11, x === 44 ? orange : mist, 3),
  ]),
);

/**
 * The hole is a white disc, not a real cut, so it stays white on any background. The tag is 56
 * wide and the sign is set at size 42, which leaves room for little more than one character.
 */
export const priceTag = (color: string, sign: string) =>
  group(
    shape('M50 2 78 26v62a8 8 0 0 1-8 8H30a8 8 0 0 1-8-8V26Z', color),
    circle(50, 22, 5, white),
    text(sign, 50, 76, 42, white),
  );

export const gift = group(
  line('M50 30C24 30 24 6 37 9c7 2 11 11 13 21C52 20 56 11 63 9c13-3 13 21-13 21', yellow, 6),
  rect(15, 44, 70, 50, flame, 6),
  rect(8, 30, 84, 20, orange, 5),
  rect(42, 30, 16, 64, yellow),
);

export const balloon = (color: string) =>
  group(
    line('M50 60c-7 14 7 22 0 38', mist, 1.5),
    shape('M50 2c32 0 30 46 3 58l3 6H44l3-6C20 48 18 2 50 2Z', color),
    faded(0.6, line('M36 24q2-10 10-12', white, 3)),
  );

export const megaphone = group(
  rect(24, 56, 15, 32, deep, 6),
  shape('M30 36 76 14v68L30 62Z', white),
  rect(6, 35, 30, 28, flame, 9),
  rect(71, 10, 11, 76, flame, 5.5),
  line('M90 34l6-4M91 48h7M90 62l6 4', yellow, 4),
);

export const rocket = group(
  shape('M40 72h20c0 12-5 20-10 27-5-7-10-15-10-27Z', yellow),
  shape('M35 46 18 66v14l20-10ZM65 46l17 20v14L62 70Z', orange),
  shape('M50 2c20 16 22 46 14 72H36C28 48 30 18 50 2Z', blue),
  circle(50, 36, 10, white),
  circle(50, 36, 6, deep),
);

/**
 * `content` goes in as it is, without `place`, so it must already be drawn around the bubble's
 * middle at (50, 44), as `dots` is. Any other prop has to be placed there first.
 */
export const bubble = (color: string, content: string) =>
  group(rect(4, 14, 92, 60, color, 14), shape('M22 70h24L24 92Z', color), content);

export const dots = (color: string) => group(...[30, 50, 70].map((x) => circle(x, 44, 6, color)));

export const cloud = shape('M26 80a22 22 0 0 1-3-44 28 28 0 0 1 54 2 21 21 0 0 1-2 42Z', sky);

/**
 * The stripes end on the slanted sides: at y 32 the left side is at 44 - 22 × 22 / 76 = 37.6,
 * which is where the first stripe starts.
 */
export const cone = group(
  shape('M44 10a6.5 6.5 0 0 1 12 0l22 76H22Z', orange),
  shape('M37.6 32h24.800l4 14H33.600ZM29.5 60h41l3.5 12H26Z', white),
  rect(10, 84, 80, 10, deep, 4),
);

export const door = group(
  rect(20, 6, 60, 86, deep, 5),
  rect(26, 12, 48, 80, pale),
  shape('M26 12 58 20v80L26 92Z', blue),
  circle(51, 58, 3, yellow),
);

export const bin = group(
  shape('M20 28h60l-5 60a8 8 0 0 1-8 7H33a8 8 0 0 1-8-7Z', red),
  line('M38 44l1 36M50 44v36M62 44l-1 36', white, 4),
  line('M16 24h68M39 22v-9h22v9', deep, 7),
);

/**
 * The order gives the head its depth: the hair circle lies behind the face, and the fringe lies
 * over it.
 */
export const person = (shirt: string) =>
  group(
    shape('M14 100c0-22 14-32 36-32s36 10 36 32Z', shirt),
    shape('M42 56h16v13a8 8 0 0 1-16 0Z', apricot),
    circle(50, 34, 24, navy),
    rect(31, 20, 38, 43, sand, 19),
    shape('M29 36c0-16 10-22 21-22s21 6 21 22c-8-1-15-5-19-11-5 7-14 10-23 11Z', navy),
    circle(42, 42, 2, navy),
    circle(58, 42, 2, navy),
    line('M44 51q6 6 12 0', flame, 2),
  );

/**
 * The band is an arc of radius 24 around (50, 34), the same circle as the head of `person`, so it
 * fits when both are drawn in one box, the headset on top.
 */
export const headset = group(
  line('M26 38v-4a24 24 0 0 1 48 0v4', orange, 3.5),
  rect(22, 34, 9, 16, orange, 4),
  rect(69, 34, 9, 16, orange, 4),
  line('M74 48q-1 10-13 11', deep, 2),
  circle(60, 59, 2.8, deep),
);
