/*
 * Draws the kitchen appliances and the cooking pot as layered shapes in the shared 400 square.
 * Food, steam and flames are laid over or behind the housings purely by their place in the list.
 * Dials, readouts and feet come from the materials module, so these products match the others,
 * while rows of buttons, marks and flames are computed from an index.
 */
import { circle, ellipse, line, path, rect, repeat, ring } from '../svg';
import { BLACK, type Drawing, dial, feet, GLASS, GREY, INK, readout, SEAM, SHINE, STEEL } from './materials';

/**
 * The bowl follows the rice to cover its flat underside, and the pale glare comes after both so
 * that they appear behind glass. The keys start at x = 289, 312 and 335, ending at 353, in line
 * with the readout above.
 */
export const microwave: Drawing = (p) => [
  feet(76, 324),
  rect(34, 144, 332, 198, 16, p.face),
  rect(48, 158, 228, 170, 10, BLACK),
  rect(66, 180, 168, 126, 8, '#6b4a1f'),
  ellipse(150, 292, 66, 8, '#ffe3a880'),
  path('M108 258q42-36 84 0z', '#ffb347'),
  path('M102 256h96q-6 34-48 34t-48-34z', '#fff6e5'),
  path('M48 168q0-10 10-10h120L92 328H58q-10 0-10-10z', '#ffffff14'),
  rect(250, 178, 11, 130, 5, STEEL),
  readout(288, 164, 66, 30, '1:30'),
  repeat(2, (y) => repeat(3, (x) => rect(289 + x * 23, 208 + y * 20, 18, 12, 4, SEAM))),
  dial(321, 290, 24),
];

/**
 * The lid ends at y = 188 and the pot starts at 190; the steel band from 182 to 195 hides that
 * join. The carrying handle comes before the lid, which covers its ends.
 */
export const riceCooker: Drawing = (p) => [
  feet(136, 264),
  repeat(2, (i) => line(`M${262 + i * 20} 108q-10-12 0-24t0-22`, '#8d96a559', 5)),
  line('M152 136v-16q0-14 14-14h62q14 0 14 14v16', p.dark, 11),
  path('M82 188q4-62 118-62t118 62z', p.round),
  path('M80 190H320v96q0 56-60 56H140q-60 0-60-56z', p.round),
  rect(77, 182, 246, 13, 6, STEEL),
  rect(178, 172, 44, 30, 8, BLACK),
  rect(142, 222, 116, 94, 22, BLACK),
  readout(164, 236, 72, 32, '0:25'),
  ['#ff6b6b', '#cfd5de', '#ffd43b'].map((colour, i) => circle(170 + i * 30, 290, 8, colour)),
];

/**
 * The chips start at y = 284 and lean left for even indexes and right for odd ones, with heights
 * cycling through 30, 36 and 42. Index 1 gives a line from x = 157 that goes 6 right and 36 up.
 * The minus sign in the path also separates the two numbers. The drawer handle comes later and
 * covers the middle chips.
 */
export const airFryer: Drawing = (p) => [
  feet(146, 254),
  path('M168 78h64q62 0 68 64l8 146q2 54-52 54H144q-54 0-52-54l8-146q6-64 68-64z', p.round),
  rect(140, 102, 120, 78, 26, BLACK),
  readout(162, 114, 76, 34, '180°'),
  repeat(4, (i) => ring(167 + i * 22, 162, 5, '#cfd5de', 1.5)),
  line('M98 200q102 16 204 0', p.dark, 3),
  rect(128, 228, 144, 66, 14, '#4a3012'),
  repeat(9, (i) => line(`M${143 + i * 14} 284l${i % 2 ? 6 : -4}-${30 + (i % 3) * 6}`, '#ffc247', 7)),
  rect(182, 216, 36, 102, 14, BLACK),
  rect(194, 226, 12, 80, 6, STEEL),
];

/**
 * The drink is painted over the jug, and the shine and the level marks over the drink. The collar
 * and base follow, hiding the jug's lower edge at y = 232.
 */
export const blender: Drawing = (p) => [
  feet(156, 244),
  line('M256 94h28q16 0 14 18l-8 58q-2 16-18 18h-26', p.base, 13),
  path('M124 70H264l-20 162h-88L138 92z', GLASS),
  path('M146 124q27-12 54 0t54 0l-13 106h-82z', '#ff6f7de6'),
  line('M156 92l13 122', '#ffffffb3', 5),
  repeat(4, (i) => line(`M218 ${112 + i * 26}h14`, '#ffffff', 2.5)),
  rect(182, 42, 36, 20, 6, BLACK),
  rect(132, 56, 136, 18, 7, p.round),
  rect(150, 226, 100, 20, 5, BLACK),
  path('M152 244h96q10 0 12 12l14 70q2 16-14 16H140q-16 0-14-16l14-70q2-12 12-12z', p.round),
  dial(200, 294, 24),
];

/**
 * The thick handle starts inside the body's outline, so the body must be drawn after it. The blue
 * level fills 72 of the gauge's 120 units, stopping 4 above its lower end.
 */
export const kettle: Drawing = (p) => [
  line('M250 124h42q30 0 32 32l2 78q0 36-42 46', INK, 20),
  path('M132 122l-58-4q-8 2-2 10l50 62z', p.base),
  rect(174, 84, 36, 20, 8, BLACK),
  path('M132 118q60-38 120 0z', STEEL),
  path('M130 116H254q28 110 34 190q0 18-18 18H114q-18 0-18-18q6-80 34-190z', p.round),
  rect(226, 164, 20, 120, 10, INK),
  rect(230, 208, 12, 72, 6, '#58b9f5'),
  rect(97, 314, 190, 12, 5, STEEL),
  rect(88, 326, 208, 24, 11, BLACK),
  circle(192, 338, 4, '#ff8a3d'),
];

/**
 * The stream runs down to y = 260, past the cup's rim at 256, and the cup is drawn later to hide
 * the end. The cup's ring-shaped handle is likewise half covered by the cup, whose foot goes
 * behind the tray at 312.
 */
export const coffeeMaker: Drawing = (p) => [
  rect(112, 140, 176, 190, 8, p.dark),
  rect(130, 150, 140, 170, 6, BLACK),
  line('M284 160l24 22v80', '#b4bcc8', 7),
  rect(170, 158, 60, 34, 6, STEEL),
  line('M168 184H92', INK, 15),
  path('M186 192h28l-6 16h-16z', GREY),
  line('M200 210v50', '#a9672f', 4),
  ring(238, 280, 14, '#e8ecf2', 7),
  path('M164 256h72v22q0 36-36 36t-36-36z', '#f7f8fb'),
  ellipse(200, 257, 34, 5, '#8a5024'),
  rect(96, 68, 208, 94, 20, p.face),
  rect(112, 60, 176, 10, 4, STEEL),
  circle(200, 114, 27, STEEL),
  circle(200, 114, 21, '#fffaf0'),
  line('M200 116l10-14', '#e03131', 3),
  [138, 262].map((x) => dial(x, 114, 14)),
  rect(96, 316, 208, 34, 10, p.face),
  rect(116, 312, 168, 8, 3, STEEL),
];

/**
 * Each burner has seven flames, 9 wide and 9.5 apart, centred on x. Their feet follow the front
 * curve of the burner: the middle one stands at y = 248 and the outer ones at 242. The knobs reuse
 * the burners' x positions.
 */
export const stove: Drawing = (p) => [
  feet(66, 334),
  path('M62 206H338l38 88H24z', BLACK),
  path('M150 206h60l-50 88H84z', '#ffffff12'),
  [120, 280].map((x) => [
    ellipse(x, 254, 58, 23, STEEL),
    ellipse(x, 250, 36, 14, INK),
    line(`M${x - 58} 256v-18h20M${x + 58} 256v-18h-20M${x} 276v-16`, '#0b0d14', 6),
    repeat(7, (i) =>
      path(`M${x - 33 + i * 9.5} ${248 - Math.abs(i - 3) * 2}q-3-16 4-36q9 20 5 36z`, '#3db5ffe6'),
    ),
  ]),
  rect(22, 290, 356, 52, 9, p.face),
  [120, 280].map((x) => dial(x, 315, 16)),
  rect(178, 311, 44, 8, 4, SEAM),
];

/**
 * It has no feet, since the pot itself reaches y = 350. The rim from 192 to 205 covers the gap
 * between lid and pot.
 */
export const cookware: Drawing = (p) => [
  line('M84 222H52q-10 0-10 10t10 12h32M316 222h32q10 0 10 10t-10 12h-32', p.dark, 11),
  rect(192, 128, 16, 24, 3, GREY),
  ellipse(200, 126, 27, 11, STEEL),
  path('M78 196q22-50 122-50t122 50z', p.round),
  path('M78 202H322v94q0 54-56 54H134q-56 0-56-54z', p.round),
  rect(70, 192, 260, 13, 6, STEEL),
  line('M104 228v62q0 24 16 34M122 178q24-16 56-19', SHINE, 6),
];
