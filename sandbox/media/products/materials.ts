/*
 * Supplies what the product drawings share: fixed colours, gradients, a paint mixed from the
 * product's colour, and small parts such as dials and lenses. A gradient is used through a url
 * with its id, so the picture must contain both MATERIALS and the gradients returned with the
 * paint. The parts take positions in the drawing's own 400 square.
 */
import {
  circle,
  element,
  glow,
  gradient,
  line,
  mix,
  moved,
  path,
  rect,
  ring,
  type Shapes,
  text,
} from '../svg';

/** The product's own colour: flat tones, and gradients for faces and for cylinders. */
interface Paint {
  base: string;
  light: string;
  dark: string;
  /**
   * A reference, not a colour value: it cannot be passed to mix, and it paints only where the
   * matching gradients are in the picture.
   */
  face: string;
  round: string;
}

/** Draws within a square of 400, standing on y = 350. */
export type Drawing = (paint: Paint) => Shapes;

export const INK = '#1b1f29';
export const GREY = '#8d96a5';
export const LED = '#5fe3ff';
/**
 * Partly transparent, like SEAM, so it tints whatever was drawn before it and suits any product
 * colour.
 */
export const SHINE = '#ffffff59';
export const SEAM = '#00000030';
export const BLACK = 'url(#black)';
export const STEEL = 'url(#steel)';
export const GLASS = 'url(#glass)';
export const LENS = 'url(#lens)';
export const SHADOW = 'url(#shadow)';

/**
 * The ids here must match the urls above. The sky gradient has no constant, because display names
 * it directly.
 */
export const MATERIALS = [
  gradient('black', 'diagonal', ['#454c5c', '#222733', '#11141b']),
  gradient('steel', 'across', ['#9aa3b1', '#f6f8fb', '#cfd5de', '#b4bcc8', '#8a93a2']),
  gradient('glass', 'across', ['#a9c6dbb3', '#f2f9ff99', '#d3e6f38c', '#9dbbd2b3']),
  gradient('lens', 'diagonal', ['#5a8fe0', '#1c2a5c', '#090c1c']),
  gradient('sky', 'down', ['#2b2d94', '#b548b8', '#ff9166', '#ffd98a']),
  glow('shadow', ['#1018284d', '#10182826', '#10182800']),
];

export function mixPaint(colour: string): { paint: Paint; gradients: Shapes } {
  // Pure white would melt into the backdrop, and pure black would hide its own shading.
  const base = mix(colour, '#7c8aa5', 0.12);
  const lighter = (share: number) => mix(base, '#ffffff', share);
  const darker = (share: number) => mix(base, '#141a2b', share);
  // Naming the gradients after the mixed colour keeps products of different colours in one picture
  // apart. A base of #1c7ed6 would give face1c7ed6 and round1c7ed6.
  const id = base.slice(1);
  return {
    paint: {
      base: darker(0.1),
      light: lighter(0.3),
      dark: darker(0.36),
      face: `url(#face${id})`,
      round: `url(#round${id})`,
    },
    gradients: [
      gradient(`face${id}`, 'diagonal', [mix(lighter(0.24), '#141a2b', 0.04), darker(0.07), darker(0.26)]),
      gradient(`round${id}`, 'across', [
        darker(0.2),
        lighter(0.26),
        darker(0.03),
        darker(0.14),
        darker(0.34),
      ]),
    ],
  };
}

/** A lit display showing hills at sunset. */
export function display(x: number, y: number, width: number, height: number, radius: number): Shapes {
  // The clip path needs an id of its own for each screen in a picture, so it is built from
  // position and size, as in display183_68_126_274. The radius is not part of it.
  const id = `display${[x, y, width, height].join('_')}`;
  // The hills are drawn on a 100 by 100 field and stretched to the screen, while the sun stays
  // outside that scaling to remain round. On a 126 by 274 screen its radius is 0.15 of the shorter
  // side, 18.9.
  return [
    element('clipPath', { id }, rect(x, y, width, height, radius, INK)),
    element('g', { 'clip-path': `url(#${id})` }, [
      rect(x, y, width, height, 0, 'url(#sky)'),
      circle(x + width * 0.66, y + height * 0.52, Math.min(width, height) * 0.15, '#fff3c9'),
      moved(
        `translate(${x} ${y}) scale(${width / 100} ${height / 100})`,
        path('M0 66Q18 44 38 62T72 64T100 56V100H0Z', '#8a3fa8'),
        path('M0 80Q24 62 50 76T100 70V100H0Z', '#4b2c91'),
        path('M0 88Q30 96 58 86T100 88V100H0Z', '#221a5e'),
        path('M0 0H58L22 100H0Z', '#ffffff14'),
      ),
    ]),
  ];
}

/**
 * The pointer stays off the centre: for r = 24 it runs from 18 to 6 above it.
 */
export const dial = (x: number, y: number, r: number): Shapes => [
  circle(x, y + 1.5, r + 2, SEAM),
  circle(x, y, r, STEEL),
  ring(x, y, r * 0.72, '#ffffff80', 1),
  line(`M${x} ${y - r * 0.75}v${r * 0.5}`, INK, 2.5),
];

/**
 * The lettering depends on the height alone: 30 gives a size of 18.6. Words are not fitted to the
 * width, so the caller must leave room.
 */
export const readout = (x: number, y: number, width: number, height: number, words: string): Shapes => [
  rect(x, y, width, height, 4, INK),
  text(x + width / 2, y + height * 0.73, height * 0.62, LED, words, { weight: 500 }),
];

export const lens = (x: number, y: number, r: number): Shapes => [
  circle(x, y, r, INK),
  ring(x, y, r, GREY, 1.5),
  circle(x, y, r * 0.66, LENS),
  circle(x, y, r * 0.28, '#070914'),
  circle(x - r * 0.25, y - r * 0.27, r * 0.14, '#ffffffb3'),
];

/**
 * Left and right are the centres of the feet. They end at y = 350 and should be listed first, so
 * that a body ending at 342 leaves 8 visible.
 */
export const feet = (left: number, right: number, width = 24): Shapes =>
  [left, right].map((x) => rect(x - width / 2, 336, width, 14, 4, INK));
