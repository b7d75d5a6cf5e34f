/*
 * Draws the larger household appliances, the smaller ones such as the iron and hair dryer, and the
 * lamp. Each function takes a paint and returns shapes from back to front, so joints, cords and
 * feet are hidden simply by listing them before the part that covers them. Most parts rest on y =
 * 350, and repeated details are computed from an index.
 */
import { circle, ellipse, line, moved, path, rect, repeat, ring, text } from '../svg';
import {
  BLACK,
  type Drawing,
  dial,
  feet,
  GREY,
  INK,
  LED,
  LENS,
  readout,
  SEAM,
  SHINE,
  STEEL,
} from './materials';

/**
 * The two doors leave a gap from y = 142 to 146, where the darker body behind them shows as the
 * dividing line. The slanting shine crosses both doors, so it has to follow them.
 */
export const refrigerator: Drawing = (p) => [
  feet(142, 258),
  rect(118, 38, 164, 304, 14, p.dark),
  rect(118, 36, 164, 106, 13, p.face),
  rect(118, 146, 164, 194, 13, p.face),
  path('M226 36h26L118 270v-46z', '#ffffff24'),
  rect(132, 78, 9, 52, 4.5, STEEL),
  rect(132, 160, 9, 88, 4.5, STEEL),
  readout(228, 56, 40, 22, '-18°'),
  rect(198, 176, 58, 72, 8, BLACK),
  rect(217, 192, 20, 14, 3, STEEL),
  rect(206, 236, 42, 5, 2, GREY),
];

/**
 * The drum is a stack of shrinking circles around (200, 226). The water's lower edge has a radius
 * of 57.5, which keeps it just inside the glass of radius 58. The bubbles rise to the right while
 * shrinking from 6 to 4.
 */
export const washingMachine: Drawing = (p) => [
  feet(116, 284),
  rect(84, 62, 232, 280, 16, p.face),
  line('M85 122H315', SEAM, 2),
  rect(100, 80, 62, 26, 5, SEAM),
  dial(200, 93, 17),
  readout(238, 80, 62, 26, '0:45'),
  circle(200, 230, 88, SEAM),
  circle(200, 226, 85, STEEL),
  circle(200, 226, 76, BLACK),
  circle(200, 226, 58, LENS),
  path('M143 234q28-20 57 0t57 0a57.5 57.5 0 0 1-114 0z', '#3db5ffb3'),
  line('M158 208a46 46 0 0 1 34-28', '#ffffff99', 5),
  repeat(3, (i) => ring(190 + i * 17, 258 - i * 17, 6 - i, '#ffffff99', 2)),
  rect(280, 314, 22, 18, 4, SEAM),
];

/**
 * The unit hangs high and has no feet; only the remote control reaches the floor line, ending at y
 * = 350. The air streams start at x = 84, 140, 196 and 252, which keeps them left of the remote at
 * 304.
 */
export const airConditioner: Drawing = (p) => [
  rect(24, 104, 352, 122, 22, p.face),
  line('M44 116H250', SHINE, 4),
  line('M25 186H375', SEAM, 2),
  readout(302, 136, 50, 28, '18°'),
  rect(48, 198, 304, 18, 7, INK),
  path('M52 208H348l6 14H46z', p.base),
  repeat(4, (i) => line(`M${84 + i * 56} 244q-14 20 0 38t-6 38`, '#66c2ff99', 6)),
  rect(304, 246, 42, 104, 10, p.face),
  readout(310, 254, 30, 24, '18'),
  circle(325, 294, 7, '#ff6b6b'),
  repeat(2, (y) => repeat(2, (x) => rect(312 + x * 15, 310 + y * 14, 11, 8, 3, SEAM))),
];

/**
 * The holes form an 11 by 11 grid from x = 145 to 255, centred on the body, and end at y = 326.
 */
export const airPurifier: Drawing = (p) => [
  repeat(3, (i) => line(`M${168 + i * 32} 70q-10-10 0-20t0-18`, '#66c2ff99', 5)),
  rect(128, 84, 144, 266, 26, p.round),
  ellipse(200, 98, 64, 11, INK),
  ellipse(200, 98, 34, 5, '#596174'),
  circle(200, 158, 29, INK),
  ring(200, 158, 23, '#51e08a', 3),
  text(200, 164, 17, '#ffffff', '012', { weight: 500 }),
  repeat(11, (x) => repeat(11, (y) => circle(145 + x * 11, 216 + y * 11, 2.3, '#00000059'))),
];

/**
 * Five blades at 72 degrees fill the circle. Each wire crosses the full diameter, so 18 of them at
 * 10 degrees cover only half a turn yet show as 36 spokes. The wires follow the blades to lie in
 * front, and the hub comes last to cover the crossing.
 */
export const fan: Drawing = (p) => [
  rect(193, 200, 14, 130, 3, STEEL),
  rect(186, 268, 28, 66, 7, p.round),
  path('M124 350q0-26 76-26t76 26z', p.round),
  repeat(3, (i) => rect(174 + i * 19, 334, 14, 7, 3, INK)),
  circle(200, 144, 106, '#d3e6f340'),
  repeat(5, (i) =>
    moved(`rotate(${i * 72} 200 144)`, path('M200 144q-50-46-24-86q34-20 58 10q4 36-34 76z', p.face)),
  ),
  repeat(18, (i) => moved(`rotate(${i * 10} 200 144)`, line('M200 38V250', '#8d96a580', 1))),
  ring(200, 144, 68, GREY, 1.5),
  ring(200, 144, 106, p.base, 7),
  circle(200, 144, 25, p.dark),
  circle(200, 144, 19, STEEL),
];

/**
 * The bottle's neck reaches y = 148 and the body starts at 140, so the body must come second to
 * seat it. Within each tap the coloured block follows the spout and hides its top.
 */
export const waterDispenser: Drawing = (p) => [
  path('M172 32h56q22 0 22 22v54q0 18-32 26v14h-36v-14q-32-8-32-26V54q0-22 22-22z', '#58b9f5d9'),
  line('M152 66h96M152 92h96', '#ffffff73', 4),
  line('M166 48v58', '#ffffff8c', 6),
  rect(136, 140, 128, 210, 14, p.face),
  rect(150, 170, 100, 86, 10, BLACK),
  ['#ff6b6b', '#4dabf7'].map((colour, i) => [
    circle(180 + i * 40, 156, 3.5, colour),
    rect(176 + i * 40, 190, 8, 20, 2, STEEL),
    rect(170 + i * 40, 178, 20, 18, 4, colour),
  ]),
  rect(156, 244, 88, 7, 3, STEEL),
  line('M137 270H263M152 290v32', SEAM, 3),
];

/**
 * The hose and tube come first so that the body and floor head cover their ends. The wheel has its
 * centre at 312 and a radius of 38, which puts it exactly on the floor line.
 */
export const vacuumCleaner: Drawing = (p) => [
  line('M238 250C190 230 300 70 210 56q-32-4-44 34', '#3a4150', 15),
  line('M162 104L92 328', '#b4bcc8', 10),
  line('M168 86l-14 44', p.base, 18),
  path('M36 350q0-24 26-26h62q24 2 24 26z', BLACK),
  rect(46, 334, 92, 5, 2, p.base),
  rect(200, 330, 22, 20, 10, INK),
  path('M182 316q0-92 100-92q84 0 84 84q0 30-28 30H204q-22 0-22-22z', p.face),
  path('M208 280q14-40 68-42v42z', BLACK),
  line('M290 236q34 2 52 26', SHINE, 5),
  circle(314, 312, 38, BLACK),
  circle(314, 312, 23, STEEL),
  circle(314, 312, 9, p.base),
];

/**
 * The dial reaches down to y = 271 while the body begins at 254, so drawing the body afterwards
 * leaves the dial looking half sunk.
 */
export const iron: Drawing = (p) => [
  line('M332 214q44-14 40-60t-30-50', INK, 6),
  line('M140 262q22-76 78-76h84q20 0 24 26l10 70', p.base, 32),
  line('M214 177h82', INK, 13),
  rect(172, 164, 28, 16, 6, STEEL),
  dial(244, 252, 19),
  path('M36 332q40-78 140-78H334q14 0 16 16l6 62z', p.face),
  path('M104 310q28-32 78-34H322l4 34z', '#8fd3ffb3'),
  line('M76 300q30-30 72-36', SHINE, 4),
  path('M28 336l10-8H358v12q0 10-10 10H40q-16-2-12-14z', STEEL),
];

/**
 * The handle is tilted on its own and listed before the barrel, which covers its upper end
 * whatever the angle leaves sticking up.
 */
export const hairDryer: Drawing = (p) => [
  line('M256 320q8 28 44 26t50-30', INK, 6),
  moved(
    'rotate(-10 230 180)',
    rect(206, 160, 52, 166, 22, p.round),
    repeat(2, (i) => rect(214, 220 + i * 36, 14, 26, 6, INK)),
  ),
  path('M52 86l58 18v72l-58 18z', BLACK),
  path('M104 98l152-22a64 64 0 0 1 0 128l-152-22z', p.face),
  rect(100, 96, 12, 88, 4, STEEL),
  line('M130 108l104-15', SHINE, 6),
  circle(260, 140, 44, STEEL),
  circle(260, 140, 39, BLACK),
  repeat(3, (i) => ring(260, 140, 10 + i * 10, '#6a7386', 2)),
  circle(260, 140, 4, LED),
];

/**
 * The beam is drawn outside the rotated head, with its upper corners already placed along the
 * tilted rim. Changing the -28 degrees therefore means moving the beam too. The bulb comes before
 * the shade, so only its lower part shows.
 */
export const lamp: Drawing = (p) => [
  path('M206 166l104-54l70 238H190z', '#ffd43b2b'),
  line('M124 330L84 206L200 82', GREY, 10),
  line('M138 326L102 210', '#b4bcc8', 4),
  circle(84, 206, 14, p.face),
  circle(84, 206, 5, STEEL),
  path('M62 350q0-28 66-28t66 28z', p.round),
  moved(
    'rotate(-28 240 110)',
    circle(240, 138, 24, '#ffe27a'),
    rect(220, 44, 40, 40, 10, p.round),
    path('M176 140q4-70 64-70t64 70z', p.round),
    rect(172, 136, 136, 7, 3.5, p.dark),
  ),
];
