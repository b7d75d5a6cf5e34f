/*
 * Draws brand logos, badges and a partner logo as SVG text, choosing colours and shapes by name
 * and sizing most lettering to fit.
 */
import { circle, gradient, mix, moved, path, pick, rect, sizeToFit, svg, text } from '../svg';

const COLOURS = [
  '#0b57c2',
  '#d6293e',
  '#0a8a5f',
  '#e8650a',
  '#5f3dc4',
  '#0b8396',
  '#c2255c',
  '#26324d',
] as const;

const MARK = 'url(#mark)';
/**
 * Each shape is centred on the origin, so one translation places both it and the initial.
 */
const MARKS = [
  circle(0, 0, 68, MARK),
  rect(-62, -62, 124, 124, 32, MARK),
  path('M0-72L63-36V36L0 72L-63 36V-36Z', MARK),
  moved('rotate(45)', rect(-56, -56, 112, 112, 20, MARK)),
  path('M-62-62H6q56 0 56 56V62H-6q-56 0-56-56z', MARK),
] as const;

export function drawBrandLogo(name: string): string {
  const colour = pick(COLOURS, name);
  // Destructuring takes the first whole character, or an empty string for an empty name.
  const [initial = ''] = name.toUpperCase();
  return svg(320, 320, [
    gradient('mark', 'diagonal', [mix(colour, '#ffffff', 0.3), colour]),
    rect(0, 0, 320, 320, 0, '#ffffff'),
    moved('translate(160 122)', pick(MARKS, `mark ${name}`), text(0, 27, 76, '#ffffff', initial)),
    text(160, 254, sizeToFit(name, 240, 52), mix(colour, '#000000', 0.25), name),
  ]);
}

export function drawBadge(name: string): string {
  // The size also sets the baseline: 64 puts it 22.4 below the middle.
  const size = sizeToFit(name, 244, 64);
  return svg(300, 120, [
    rect(0, 0, 300, 120, 18, pick(COLOURS, name)),
    path('M236 0h46q18 0 18 18v84q0 18-18 18h-86z', '#ffffff1f'),
    text(150, 60 + size * 0.35, size, '#ffffff', name),
  ]);
}

export const drawPartnerLogo = () => svg(400, 52, [text(200, 46, 56, '#26324d', 'KORDAVI')]);
