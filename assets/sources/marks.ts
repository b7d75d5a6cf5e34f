import { alone, filledIcon, glyph, icon, punchedDisc } from './glyphs';
import { star } from './props';
import { circle, cutOut, group, ink, line, picture, rect, ring, shape, text } from './svg';

const { white, navy, deep, ocean, blue, orange, yellow, green, red, dark, grey, silver, cloud } = ink;

const tick = line('M28 52l15 15 29-32', 'black', 10);
const dash = line('M28 50h44', 'black', 10);
const saltire = line('M35 35l30 30M65 35 35 65', 'black', 9);
const exclamation = group(line('M50 28v26', 'black', 10), circle(50, 72, 6, 'black'));
const letterI = group(circle(50, 29, 6, 'black'), line('M50 47v25', 'black', 10));

const tickedBox = (hole: string, color: string) => alone(cutOut(rect(2, 2, 96, 96, color, 16), hole), 20);
const emptyBox = (color: string, inside = '') =>
  alone(
    inside +
      line(
        'M20 6h60a14 14 0 0 1 14 14v60a14 14 0 0 1-14 14H20A14 14 0 0 1 6 80V20A14 14 0 0 1 20 6Z',
        color,
        8,
      ),
    20,
  );
const triangle = (color: string, size: number) =>
  alone(
    cutOut(
      shape('M42 11a9 9 0 0 1 16 0l39 68a9 9 0 0 1-8 13H11a9 9 0 0 1-8-13Z', color),
      group(line('M50 36v22', 'black', 9), circle(50, 75, 5.5, 'black')),
    ),
    size,
  );

// Other companies appear as plain lettered badges, never as their own logos.
const plate = (name: string, fill: string, width = 60) =>
  picture(width, 24, rect(0, 0, width, 24, fill, 5), text(name, width / 2, 16.3, 12, white));
const initial = (letter: string, fill: string) =>
  alone(group(circle(50, 50, 50, fill), text(letter, 50, 69, 54, white)), 40);

export const marks = {
  success: punchedDisc(tick, green, 60),
  alert: triangle(orange, 60),
  warning: triangle(orange, 24),
  errorExclamation: punchedDisc(exclamation, red),
  error: punchedDisc(saltire, red, 60),
  error2: icon('circle-x', red),
  error3: punchedDisc(saltire, red),
  errorDashed: punchedDisc(dash, red),
  infoError: punchedDisc(letterI, red),
  infoBlue: punchedDisc(letterI, blue),
  informationOrange: punchedDisc(letterI, orange, 18),
  additionalInformation: punchedDisc(letterI, grey),
  additionalInformationNew: icon('info', blue, 18),
  infoCircle: icon('info', dark),
  informationCircle: icon('info', blue, 12),
  blueInfoCircle: icon('info', blue, 16),
  info2: icon('info', blue),
  infoOutline: icon('info', grey, 16),
  infoGray: icon('info', grey),
  infoOrange: icon('info', orange, 16),
  infoDeposit: icon('info', ocean, 12),

  check: icon('check', green),
  checkIcon: icon('check', blue),
  checkCircleOutline: icon('circle-check', green),
  radioButtonChecked: alone(group(ring(50, 50, 44, blue, 9), circle(50, 50, 25, blue)), 20),
  radioButtonUnchecked: alone(ring(50, 50, 44, grey, 9), 20),
  checkBoxEnabled: tickedBox(tick, blue),
  checkBoxChecked: tickedBox(tick, blue),
  checkBoxInderteminate: tickedBox(dash, blue),
  checkboxDisabled: tickedBox(tick, silver),
  blueCheckbox: tickedBox(tick, ocean),
  cb_enabled: tickedBox(tick, orange),
  cb_disabled: emptyBox(grey),
  checkBoxUnchecked: emptyBox(grey),
  uncheckCart: emptyBox(silver),
  inactiveChecboxAddress: emptyBox(silver, rect(6, 6, 88, 88, cloud, 14)),

  activeStar: filledIcon('star', yellow, 32),
  halfStar: alone(group(star(cloud), cutOut(star(yellow), rect(50, 0, 50, 100, 'black'))), 32),
  disableStar: filledIcon('star', cloud, 32),
  outlineStar: alone(glyph('star', grey, { weight: 1.5 }), 32),

  scanBorder: picture(
    250,
    250,
    line(
      'M4 54V22A18 18 0 0 1 22 4h32M196 4h32a18 18 0 0 1 18 18v32M246 196v32a18 18 0 0 1-18 18h-32M54 246H22a18 18 0 0 1-18-18v-32',
      white,
      6,
    ),
  ),
  ellipse: alone(circle(50, 50, 48, white), 12),

  appleCircle: initial('A', dark),
  facebookCircle: initial('F', ocean),
  googleLogo: initial('G', red),
  facebookLogo: initial('F', deep),
  googlePlus: initial('G+', red),
  googleGray: initial('G', grey),
  buttonFB: plate('Facebook', ocean, 84),
  facebookButton: plate('Masuk dengan Facebook', ocean, 176),
  bcaLogo: plate('BCA', ocean),
  bcaNoBorder: picture(48, 20, text('BCA', 24, 17, 20, ocean)),
  mandiriLogo: plate('Mandiri', deep),
  mandiriNoBorder: picture(72, 20, text('Mandiri', 36, 16, 17, deep)),
  masterCardLogo: plate('Mastercard', navy, 88),
  masterCardLogoGray: plate('Mastercard', grey, 88),
  jneExpress: plate('JNE', deep),
  sicepat: plate('SiCepat', red),
  lekas: plate('Lekas', green),
  kurirTorvak: plate('Kurir Torvak', blue, 92),
  dealerLogo: picture(100, 13, text('KORDAVI', 50, 11.5, 14, dark)),
};
