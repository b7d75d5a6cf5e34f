/*
 * Draws the audio, gaming, printing, network and charging products in the 400 square, each as a
 * list of shapes painted in order, so later shapes cover earlier ones. Two helpers serve several
 * drawings: one reflects shapes across the middle, the other builds a loudspeaker cone from its
 * radius. Colours come from the paint passed in and from the shared materials.
 */
import { circle, ellipse, line, moved, path, rect, repeat, ring, type Shapes, text } from '../svg';
import { BLACK, type Drawing, feet, GREY, INK, LED, readout, SEAM, SHINE, STEEL } from './materials';

/**
 * Returns the shapes along with a copy in which x becomes 400 - x. A pad from 68 to 130 is
 * repeated from 270 to 332. Lettering would come out backwards, so keep text outside.
 */
const mirrored = (...shapes: Shapes[]) => [shapes, moved('translate(400 0) scale(-1 1)', shapes)];

/**
 * Every part but the 3-unit rim scales with r. For r = 58 the black disc is about 44 wide from the
 * centre and the cap about 16.
 */
const cone = (x: number, y: number, r: number) => [
  circle(x, y, r, STEEL),
  circle(x, y, r - 3, INK),
  circle(x, y, r * 0.76, BLACK),
  ring(x, y, r * 0.78, '#596174', 2),
  circle(x, y, r * 0.28, STEEL),
];

/**
 * The bands come first so that the ear cups cover their lower ends. The tilt sits inside mirrored,
 * which makes the other cup lean the opposite way.
 */
export const headphones: Drawing = (p) => [
  line('M94 236V180a106 108 0 0 1 212 0v56', GREY, 9),
  line('M116 138a92 88 0 0 1 168 0', INK, 20),
  line('M94 176a106 108 0 0 1 212 0', p.base, 23),
  line('M110 118a102 104 0 0 1 90-54', SHINE, 4),
  mirrored(
    moved(
      'rotate(-9 116 280)',
      rect(112, 204, 48, 144, 24, BLACK),
      rect(68, 214, 62, 124, 30, p.face),
      line('M124 226v100', p.dark, 4),
      line('M81 246v46', SHINE, 4),
    ),
  ),
];

export const earbuds: Drawing = (p) => [
  mirrored(
    moved(
      'rotate(14 140 110)',
      ellipse(170, 104, 19, 16, BLACK),
      rect(114, 96, 24, 102, 12, p.round),
      ellipse(138, 98, 32, 30, p.face),
      ellipse(128, 94, 6, 10, INK),
      rect(115, 184, 22, 6, 2, STEEL),
    ),
  ),
  rect(96, 216, 208, 134, 58, p.face),
  line('M100 260H300', p.dark, 2.5),
  rect(172, 254, 56, 12, 6, SEAM),
  line('M122 242q12-14 36-15', SHINE, 5),
  circle(200, 296, 4.5, '#51e08a'),
];

/**
 * Index 0 is the only falsy one, so the first of the four lamps is lit and the others are dim.
 */
export const speaker: Drawing = (p) => [
  feet(146, 254),
  line('M156 74V62q0-12 12-12h64q12 0 12 12v12', INK, 9),
  rect(110, 70, 180, 272, 30, p.face),
  rect(122, 104, 156, 226, 20, BLACK),
  repeat(4, (i) => circle(164 + i * 24, 87, 5, i ? SEAM : LED)),
  cone(200, 150, 32),
  ring(200, 256, 63, LED, 3),
  cone(200, 256, 58),
];

/**
 * The grille is 38 by 4 dots, running from x = 44 to 340 and y = 304 to 328. The readout comes
 * last to cover the dots behind it.
 */
export const soundbar: Drawing = (p) => [
  rect(224, 130, 134, 200, 14, p.face),
  cone(291, 204, 50),
  rect(22, 286, 340, 64, 20, p.dark),
  rect(22, 282, 340, 62, 20, p.face),
  rect(32, 296, 320, 40, 13, BLACK),
  repeat(38, (x) => repeat(4, (y) => circle(44 + x * 8, 304 + y * 8, 1.4, '#6a7386'))),
  readout(166, 304, 52, 24, 'HDMI'),
];

/**
 * The sticks are mirrored, but the cross and the coloured buttons differ, so they are placed by
 * hand around x = 112 and x = 288, which are equally far from the middle.
 */
export const gamepad: Drawing = (p) => [
  mirrored(rect(90, 130, 66, 30, 12, BLACK)),
  path(
    'M122 144H278q48 0 62 54l24 104q8 42-26 48q-20 2-36-22l-24-34H122l-24 34q-16 24-36 22q-34-6-26-48l24-104q14-54 62-54z',
    p.face,
  ),
  rect(160, 154, 80, 46, 10, BLACK),
  line('M170 207h60', LED, 3),
  line('M112 182v44M90 204h44', INK, 15),
  circle(288, 182, 10, '#ffd43b'),
  circle(310, 204, 10, '#ff6b6b'),
  circle(288, 226, 10, '#51cf66'),
  circle(266, 204, 10, '#4dabf7'),
  mirrored(circle(156, 256, 27, SEAM), circle(156, 256, 20, BLACK), ring(156, 256, 13, '#596174', 2)),
  line('M74 200q8-36 36-44', SHINE, 4),
];

/**
 * Each ink bar starts 6 lower and is 6 shorter than the one before, so all three end at y = 316.
 */
export const printer: Drawing = (p) => [
  feet(90, 310),
  rect(112, 120, 176, 70, 6, BLACK),
  rect(128, 84, 144, 106, 2, '#e8ecf2'),
  rect(48, 176, 304, 166, 18, p.face),
  path('M48 206v-12q0-18 18-18H334q18 0 18 18v12z', BLACK),
  readout(68, 220, 66, 26, 'Siap'),
  repeat(3, (i) => circle(154 + i * 20, 233, 6, i ? SEAM : '#51e08a')),
  rect(284, 252, 56, 72, 6, INK),
  ['#22b8cf', '#f06595', '#ffd43b'].map((colour, i) =>
    rect(291 + i * 15, 264 + i * 6, 11, 52 - i * 6, 3, colour),
  ),
  rect(76, 270, 192, 46, 7, INK),
  path('M100 286H244l16 62H84z', '#f4f6fa'),
  path('M112 296h56l1 38h-66z', '#4dabf7'),
  line('M182 300h48M183 314h50M184 328h36', GREY, 4),
];

/**
 * The aerials are drawn before the top plate, which hides their lower ends. The vents fan out from
 * the middle: their slant runs from -6 at index 0 through 0 at index 4 to 6 at index 8.
 */
export const router: Drawing = (p) => [
  feet(100, 300, 36),
  mirrored(
    moved('rotate(-12 86 280)', rect(78, 110, 16, 176, 8, p.round)),
    moved('rotate(-4 136 280)', rect(128, 104, 16, 180, 8, p.round)),
  ),
  line('M186 190q14-12 28 0M174 174q26-24 52 0M162 158q38-36 76 0', '#19b0ff', 6),
  circle(200, 204, 5, '#19b0ff'),
  path('M82 262H318l36 38H46z', p.base),
  repeat(9, (i) => line(`M${136 + i * 16} 271l${(i - 4) * 1.5} 18`, SEAM, 4)),
  rect(44, 296, 312, 46, 14, p.face),
  rect(120, 310, 160, 18, 9, INK),
  repeat(6, (i) => circle(140 + i * 24, 319, 3.5, '#51e08a')),
];

/**
 * The lettering is centred on x = 193, the middle of the body from 110 to 276, not on 200. The
 * body follows the plug to cover its tip.
 */
export const powerbank: Drawing = (p) => [
  line('M232 76V58q0-20 30-20q56 0 56 90v130', INK, 6),
  rect(308, 254, 20, 40, 6, BLACK),
  rect(312, 294, 12, 16, 3, STEEL),
  rect(221, 58, 22, 26, 4, BLACK),
  rect(110, 80, 166, 270, 28, p.round),
  path('M110 156v-48q0-28 28-28H248q28 0 28 28v48z', BLACK),
  text(193, 132, 34, LED, '100%', { weight: 500 }),
  path('M202 190l-36 54h24l-8 42l38-58h-25z', '#ffc713'),
  text(193, 324, 15, '#ffffffd9', '20000 mAh'),
];
