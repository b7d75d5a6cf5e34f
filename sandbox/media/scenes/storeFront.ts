/*
 * Draws a branch as a 900 by 540 street scene, with goods in two lit windows, a door, a striped
 * awning and shrubs. The layout is fixed in pixels, and the branch name on the sign is the one
 * thing that varies. It starts at size 26 and shrinks when it would pass 600 across.
 */
import { placeProduct } from '../products/drawProduct';
import { MATERIALS } from '../products/materials';
import { circle, gradient, line, path, rect, repeat, sizeToFit, svg, text } from '../svg';

/**
 * Takes the centre line, so one drawing serves both sides; the pot comes last to cover the foot of
 * the trunk.
 */
const shrub = (x: number) => [
  rect(x - 5, 370, 10, 80, 3, '#7a5634'),
  circle(x, 340, 48, '#2c7d50'),
  circle(x - 12, 328, 30, '#3f9b63'),
  path(`M${x - 30} 436h60l-7 46h-46z`, '#55607a'),
];

export function drawStoreFront(branchName: string): string {
  // Order is depth: later shapes cover earlier ones, so goods must follow the windows. The
  // background towers vary without randomness: the first three start at 150, 217 and 154.
  return svg(900, 540, [
    MATERIALS,
    gradient('day', 'down', ['#8fd0ff', '#eaf7ff']),
    gradient('inside', 'down', ['#fff3d6', '#ffffff']),
    rect(0, 0, 900, 540, 0, 'url(#day)'),
    repeat(9, (i) => rect(i * 104 - 10, 150 + ((i * 67) % 130), 88, 340, 4, '#b9dcf5')),
    rect(0, 466, 900, 74, 0, '#cfd5de'),
    rect(0, 520, 900, 20, 0, '#6a7386'),
    rect(120, 70, 660, 400, 6, '#f4f6fa'),
    rect(106, 58, 688, 132, 10, '#0b63ce'),
    text(450, 128, 58, '#ffffff', 'TorvakStore'),
    text(450, 168, sizeToFit(branchName, 600, 26), '#ffdd71', branchName, { weight: 500 }),
    [144, 536].map((x) => [
      rect(x - 5, 225, 230, 230, 4, '#394152'),
      rect(x, 230, 220, 220, 0, 'url(#inside)'),
    ]),
    placeProduct('refrigerator', '#aab4c4', 196, 446, 230),
    placeProduct('washing-machine', '#e9edf3', 300, 446, 170),
    placeProduct('television', '#2f3542', 646, 356, 160),
    rect(544, 356, 204, 6, 2, '#b98d5e'),
    placeProduct('rice-cooker', '#e03131', 590, 446, 110),
    placeProduct('laptop', '#aab4c4', 694, 446, 110),
    rect(385, 225, 130, 245, 4, '#394152'),
    [391, 452].map((x) => rect(x, 231, 57, 233, 0, '#bfe3fa')),
    line('M438 330v50M462 330v50', '#394152', 5),
    repeat(16, (i) => path(`M${114 + i * 42} 190h42v34a21 18 0 0 1-42 0z`, i % 2 ? '#ffffff' : '#ff4d4d')),
    [60, 840].map(shrub),
  ]);
}
