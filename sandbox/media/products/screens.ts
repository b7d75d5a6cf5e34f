/*
 * Draws the products with a screen, and the camera, as shapes layered from back to front. Most
 * place a dark panel in a coloured case and put the shared sunset display on it, with lettering or
 * icons on top. The watch draws its own dial instead, and the camera is built around the shared
 * lens.
 */
import { circle, line, moved, path, rect, repeat, ring, text } from '../svg';
import { BLACK, type Drawing, display, GREY, INK, LED, lens, SEAM, SHINE, STEEL } from './materials';

/**
 * Two phones overlap: the back of one is drawn first, then a soft shadow, then the front of the
 * other. The clock is centred on x = 246, the middle of the display from 183 to 309.
 */
export const smartphone: Drawing = (p) => [
  rect(82, 48, 140, 288, 24, p.dark),
  rect(85, 51, 134, 282, 21, p.face),
  rect(95, 61, 66, 72, 17, SEAM),
  lens(113, 80, 13),
  lens(113, 114, 13),
  lens(143, 97, 12),
  circle(145, 73, 4, '#fff3c9'),
  rect(168, 66, 60, 270, 22, SEAM),
  rect(314, 130, 6, 44, 2, p.dark),
  rect(175, 60, 142, 290, 24, p.base),
  rect(178, 63, 136, 284, 21, INK),
  display(183, 68, 126, 274, 17),
  rect(229, 75, 34, 10, 5, INK),
  text(246, 135, 34, '#ffffff', '09:30', { weight: 500 }),
  rect(224, 332, 44, 3, 1.5, '#ffffffb3'),
];

/**
 * The rear tablet shows only as a strip on the left, and its lens must stay left of x = 86, where
 * the front one begins. Five icons 27 apart span 136 to 264, leaving 8 at each end of the dock.
 */
export const tablet: Drawing = (p) => [
  rect(58, 54, 226, 284, 20, p.base),
  lens(74, 74, 7),
  rect(86, 74, 228, 276, 20, p.base),
  rect(89, 77, 222, 270, 17, INK),
  display(98, 86, 204, 252, 9),
  rect(128, 302, 144, 28, 10, SHINE),
  ['#ff6b6b', '#ffd43b', '#51cf66', '#4dabf7', '#ffffff'].map((colour, i) =>
    rect(136 + i * 27, 306, 20, 20, 6, colour),
  ),
  moved('rotate(5 336 350)', rect(324, 130, 12, 200, 6, STEEL), path('M324 326h12l-6 24z', GREY)),
];

export const laptop: Drawing = (p) => [
  rect(62, 96, 276, 186, 12, p.base),
  rect(65, 99, 270, 180, 10, INK),
  display(72, 108, 256, 160, 3),
  path('M62 280H338L380 338H20Z', p.face),
  repeat(4, (row) =>
    repeat(13, (key) => {
      // Keys widen towards the viewer to follow the slanting sides of the deck: the pitch grows
      // from 19.4 in the back row to 21.95 in the front one.
      const pitch = 19.4 + row * 0.85;
      // Subtracting 6.5, half of 13 keys, centres each row on x = 200. The back row starts at 74.9
      // and the front row at about 58.3.
      return rect(200 + (key - 6.5) * pitch + 1, 285 + row * 8, pitch - 2.5, 6, 1.5, '#252a36');
    }),
  ),
  path('M160 320h80l4 14h-88z', SEAM),
  path('M20 338H380q0 12-16 12H36q-16 0-16-12z', p.dark),
  rect(172, 338, 56, 4, 2, SHINE),
];

/**
 * The dark panel stops at y = 260 while the case goes on to 280, which leaves a coloured chin with
 * the round mark at its middle.
 */
export const monitor: Drawing = (p) => [
  rect(182, 260, 36, 80, 4, p.round),
  path('M138 334H262l18 12q2 4-4 4H124q-6 0-4-4z', p.face),
  rect(40, 76, 320, 204, 9, p.face),
  path('M40 85q0-9 9-9H351q9 0 9 9V260H40Z', INK),
  display(46, 82, 308, 173, 3),
  circle(200, 270, 3.5, SHINE),
];

export const television: Drawing = (p) => [
  line('M92 316l-22 31M92 316l18 31M308 316l22 31M308 316l-18 31', p.dark, 6),
  rect(18, 104, 364, 216, 6, p.face),
  rect(21, 107, 358, 206, 4, INK),
  display(24, 110, 352, 200, 2),
  text(62, 146, 26, '#ffffff', '4K'),
  rect(188, 315, 24, 3, 1.5, SHINE),
];

/**
 * Both arcs start at the top and run clockwise, with the large-arc flag set because they pass half
 * a turn. The outer one ends after about 255 degrees, roughly 71 percent of its ring. The straps
 * come first so the case covers their inner ends.
 */
export const smartwatch: Drawing = (p) => [
  path(
    'M146 130l10-66q2-14 16-14h56q14 0 16 14l10 66zM146 270l10 66q2 14 16 14h56q14 0 16-14l10-66z',
    p.round,
  ),
  repeat(3, (i) => circle(200, 306 + i * 15, 3.5, p.dark)),
  rect(272, 158, 16, 32, 5, STEEL),
  rect(272, 206, 10, 38, 4, p.dark),
  rect(122, 108, 156, 184, 44, p.dark),
  rect(125, 111, 150, 178, 41, p.face),
  rect(132, 118, 136, 164, 35, '#0b0d14'),
  ring(200, 200, 54, '#232838', 8),
  line('M200 146a54 54 0 1 1-52 68', '#ff5d7d', 8),
  line('M200 158a42 42 0 1 1-24 76', LED, 6),
  text(200, 208, 22, '#ffffff', '09:30'),
  path('M132 153q0-35 35-35h60l-95 110z', '#ffffff12'),
];

/**
 * The lens is centred on x = 210, and all its circles share that centre, so they must be moved
 * together. The top parts precede the body, which covers their lower edges.
 */
export const camera: Drawing = (p) => [
  rect(78, 140, 44, 24, 5, STEEL),
  rect(284, 142, 44, 22, 4, BLACK),
  path('M150 164l18-46q3-6 10-6h64q7 0 10 6l18 46z', p.face),
  rect(186, 126, 48, 16, 4, INK),
  rect(48, 158, 304, 192, 24, p.face),
  rect(48, 202, 304, 124, 0, BLACK),
  rect(48, 190, 62, 148, 22, BLACK),
  line('M98 208v112', '#ffffff1f', 3),
  rect(298, 172, 34, 18, 4, '#fff3c9'),
  circle(128, 181, 5, '#ff5d5d'),
  circle(210, 254, 88, STEEL),
  circle(210, 254, 81, BLACK),
  ring(210, 254, 72, '#596174', 2),
  lens(210, 254, 62),
];
