/*
 * Composes product pictures and icons from a kind, a colour and, for pictures, one of three views.
 * The kind selects a drawing function, the colour becomes a paint, and placeProduct scales the
 * result onto the scene. Both exported picture functions put MATERIALS in front of the scene,
 * since the drawings refer to those gradients by id.
 */
import type { ProductKind } from '../productKinds';
import { circle, ellipse, gradient, line, mix, moved, path, rect, repeat, type Shapes, svg } from '../svg';
import type { ProductView } from '../urls';
import * as gadgets from './gadgets';
import * as household from './household';
import * as kitchen from './kitchen';
import { type Drawing, MATERIALS, mixPaint, SHADOW } from './materials';
import * as screens from './screens';

/**
 * The Record type makes the compiler reject a product kind that has no drawing.
 */
const DRAWINGS: Record<ProductKind, Drawing> = {
  smartphone: screens.smartphone,
  tablet: screens.tablet,
  laptop: screens.laptop,
  monitor: screens.monitor,
  television: screens.television,
  smartwatch: screens.smartwatch,
  camera: screens.camera,
  headphones: gadgets.headphones,
  earbuds: gadgets.earbuds,
  speaker: gadgets.speaker,
  soundbar: gadgets.soundbar,
  gamepad: gadgets.gamepad,
  printer: gadgets.printer,
  router: gadgets.router,
  powerbank: gadgets.powerbank,
  refrigerator: household.refrigerator,
  'washing-machine': household.washingMachine,
  'air-conditioner': household.airConditioner,
  'air-purifier': household.airPurifier,
  fan: household.fan,
  'water-dispenser': household.waterDispenser,
  'vacuum-cleaner': household.vacuumCleaner,
  iron: household.iron,
  'hair-dryer': household.hairDryer,
  microwave: kitchen.microwave,
  'rice-cooker': kitchen.riceCooker,
  'air-fryer': kitchen.airFryer,
  blender: kitchen.blender,
  kettle: kitchen.kettle,
  'coffee-maker': kitchen.coffeeMaker,
  stove: kitchen.stove,
  cookware: kitchen.cookware,
  lamp: household.lamp,
};

/** The product with its shadow, `size` wide, standing on (x, floor). The picture must hold `MATERIALS`. */
export function placeProduct(
  kind: ProductKind,
  colour: string,
  x: number,
  floor: number,
  size: number,
): Shapes {
  // The paint refers to its gradients by id, so they are emitted in the same group as the drawing
  // that uses them.
  const { paint, gradients } = mixPaint(colour);
  // The transforms apply from right to left: the point (200, 350) under the product moves to the
  // origin, the drawing is scaled, then it goes to (x, floor). With size 580 the scale is 1.45, so
  // the 400 square spans 290 either side of x.
  return moved(
    `translate(${x} ${floor}) scale(${size / 400}) translate(-200 -350)`,
    gradients,
    ellipse(200, 350, 175, 15, SHADOW),
    DRAWINGS[kind](paint),
  );
}

const VIEWS: Record<ProductView, (kind: ProductKind, colour: string) => Shapes> = {
  1: (kind, colour) => [
    gradient('studio', 'down', ['#fafbfd', '#edf0f5']),
    rect(0, 0, 600, 600, 0, 'url(#studio)'),
    placeProduct(kind, colour, 300, 520, 580),
  ],
  // Listed from back to front: window panes, table, plant, pot, product. The pot follows the
  // leaves to hide where they meet, and the leaves turn by -44, -22, 0, 22 and 44 degrees.
  2: (kind, colour) => [
    rect(0, 0, 600, 600, 0, mix(colour, '#f3e8d8', 0.86)),
    repeat(2, (x) =>
      repeat(2, (y) => moved('skewY(12)', rect(40 + x * 104, 30 + y * 134, 92, 122, 3, '#ffffff66'))),
    ),
    rect(0, 450, 600, 150, 0, '#d9b285'),
    rect(0, 560, 600, 40, 0, '#b98d5e'),
    line('M0 482H600M0 522H600', '#00000010', 2),
    repeat(5, (i) =>
      moved(
        `rotate(${i * 22 - 44} 535 410)`,
        path('M535 410q-30-80 0-150q30 70 0 150z', i % 2 ? '#3f9b63' : '#2c7d50'),
      ),
    ),
    path('M500 400h70l-9 72h-52z', '#fbf8f3'),
    placeProduct(kind, colour, 275, 515, 500),
  ],
  // At size 860 the product is wider than the 600 picture, so this view is a tilted close-up
  // cropped by the edges.
  3: (kind, colour) => [
    rect(0, 0, 600, 600, 0, mix(colour, '#c9d8ee', 0.78)),
    circle(300, 300, 260, '#ffffff66'),
    moved('rotate(-10 300 300)', placeProduct(kind, colour, 320, 630, 860)),
  ],
};

export const drawProductPicture = (kind: ProductKind, colour: string, view: ProductView) =>
  svg(600, 600, [MATERIALS, VIEWS[view](kind, colour)]);

export const drawProductIcon = (kind: ProductKind, colour: string) =>
  svg(256, 256, [MATERIALS, placeProduct(kind, colour, 128, 228, 260)]);
